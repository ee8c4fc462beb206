/** Dark writing on light faces. */
export const INK = '#3d4546';
export const NIGHT = '#10172e';
export const EDGE = '#b9d2ff';

/** A solid coloured thing with a lit top: face from top to bottom, its thick lower edge, its outline. */
export interface Paint {
  light: string;
  face: string;
  deep: string;
  rim: string;
}

export const ORANGE: Paint = { light: '#ffe08a', face: '#ffb02e', deep: '#e07a12', rim: '#8a4208' };
export const BLUE: Paint = { light: '#c4f1ff', face: '#5cc8f7', deep: '#2488cc', rim: '#114a80' };
export const WHITE: Paint = { light: '#ffffff', face: '#dfe9f5', deep: '#a3b6cf', rim: '#4b5f80' };
export const CREAM: Paint = { light: '#fffdf4', face: '#ffeec4', deep: '#eab45c', rim: '#9a6218' };
export const GREEN: Paint = { light: '#d3f98e', face: '#7fd63c', deep: '#459c24', rim: '#215c14' };
export const RED: Paint = { light: '#ffb3a1', face: '#f7543f', deep: '#bd2a26', rim: '#701418' };
export const PURPLE: Paint = { light: '#e6c4ff', face: '#a968f5', deep: '#7036c2', rim: '#3d1a78' };
export const GREY: Paint = { light: '#e3e7ee', face: '#b3bccb', deep: '#7f8a9e', rim: '#444e62' };
/** Thin lines of honour, in gradient shorthand. */
export const GOLD_LINE = 'v(#fff0b8,#ffb63a)';
