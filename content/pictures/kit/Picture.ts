/** Top, right, bottom, left: what keeps its size when a picture is stretched. */
export type Borders = [top: number, right: number, bottom: number, left: number];

/** A picture drawn from SVG elements. */
export interface Picture {
  width: number;
  height: number;
  art: string;
  borders?: Borders;
}

/** The pictures of a folder, by their file names without extension. */
export type Pictures = Record<string, Picture>;

/** One border is that of all four sides. */
export function picture(width: number, height: number, art: string, ...borders: Borders | [number] | []): Picture {
  if (borders.length === 1) return picture(width, height, art, borders[0], borders[0], borders[0], borders[0]);
  return { width, height, art, borders: borders.length === 4 ? borders : undefined };
}

/** Equal pictures one below the other: the states of a button. */
export function stacked(...states: Picture[]): Picture {
  const [{ width, height }] = states;
  const art = states.map((state, index) => `<g transform="translate(0 ${height * index})">${state.art}</g>`).join('');
  return { ...states[0], width, height: height * states.length, art };
}
