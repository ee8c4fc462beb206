import type { Control, Label } from '../engine';

/** Greys a button and counts its seconds until it may be pressed again. */
export function showCooldown(button: Control, label: Label, text: string, left: number) {
  button.gray = left > 0;
  label.text = left > 0 ? `${text} ${Math.round(left / 1000)}S` : text;
}
