import { cutName } from '../base/cutText';
import type { Label } from '../engine';

/** Writes a player's name as far as there is room for it. */
export function showName(label: Label, name: string, room: number) {
  label.text = cutName(name);
  const letters = [...label.text];
  while (label.textWidth > room && letters.length > 1) {
    letters.pop();
    label.text = `${letters.join('')}...`;
  }
}
