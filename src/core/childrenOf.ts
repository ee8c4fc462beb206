import type { Control } from '../engine';

export const childrenOf = (control: Control) =>
  Array.from({ length: control.numChildren }, (_, i) => control.getChildAt(i));
