/** Phones show the stage up to twice as large as it is laid out: so many pixels, in a row, stand for one of it. */
export const RESOLUTION = 1.5;
