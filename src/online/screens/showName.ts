import type { Label } from '../../engine';

const LONGEST = 40;

/** Writes a player's name as far as there is room for it. */
export function showName(label: Label, name: string, room: number) {
  label.text = name.slice(0, LONGEST);
  for (let length = label.text.length - 1; label.textWidth > room && length > 0; length--) {
    label.text = `${name.slice(0, length)}...`;
  }
}
