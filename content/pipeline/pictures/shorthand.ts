/**
 * Gradients and filters written where they are used: fill="v(#fff,#9cf@0.4,#036/0.5)" is a gradient downwards, with an
 * optional place (@) and opacity (/) of each colour; h() goes to the right, d() down and right, r() out from the middle.
 * filter="blur(4)", "drop(dx,dy,blur,colour,opacity)", "tint(colour)", "hue(degrees)", "fade(0 grey to 1)", "light(factor)".
 */
export function expandShorthand(svg: string, width: number, height: number): string {
  const defs = new Map<string, string>();
  const unmoved = unmovedTags(svg);
  const body = svg.replace(
    /(fill|stroke|filter|stop-color)="(v|h|d|r|blur|drop|tint|hue|fade|light)\(([^"]*)\)"/g,
    (_, attribute: string, kind: string, values: string, at: number) => {
      // Filters are slow: where it can be told, they work on no more than the picture.
      const isCut = attribute === 'filter' && unmoved.has(svg.lastIndexOf('<', at));
      const region = isCut ? `filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"` : AROUND;
      const key = `${kind}(${values})${isCut}`;
      const id = `k${[...defs.keys()].indexOf(key) + 1 || defs.size + 1}`;
      if (!defs.has(key)) defs.set(key, definition(id, kind, values.split(','), region));
      return `${attribute}="url(#${id})"`;
    },
  );
  return `<defs>${[...defs.values()].join('')}</defs>${body}`;
}

const AROUND = 'x="-60%" y="-60%" width="220%" height="220%"';

/** Where the tags begin whose coordinates are those of the picture. */
function unmovedTags(svg: string): Set<number> {
  const found = new Set<number>();
  const moved: boolean[] = [];
  for (const { 0: tag, index } of svg.matchAll(/<[^>]*>/g)) {
    if (tag.startsWith('</')) {
      moved.pop();
      continue;
    }
    const isMoved = moved.at(-1) === true || tag.includes('transform=');
    if (!isMoved) found.add(index);
    if (!tag.endsWith('/>')) moved.push(isMoved);
  }
  return found;
}

const DIRECTIONS: Record<string, string> = {
  v: 'x1="0" y1="0" x2="0" y2="1"',
  h: 'x1="0" y1="0" x2="1" y2="0"',
  d: 'x1="0" y1="0" x2="1" y2="1"',
};

function definition(id: string, kind: string, values: string[], region: string): string {
  if (kind === 'r') return `<radialGradient id="${id}" cx=".5" cy=".5" r=".5">${stops(values)}</radialGradient>`;
  if (kind in DIRECTIONS) return `<linearGradient id="${id}" ${DIRECTIONS[kind]}>${stops(values)}</linearGradient>`;
  return `<filter id="${id}" ${region} color-interpolation-filters="sRGB">` + `${effect(kind, values)}</filter>`;
}

function stops(colours: string[]): string {
  return colours
    .map((text, index) => {
      const [, colour, place, opacity] = /^([^@/]+)(?:@([\d.]+))?(?:\/([\d.]+))?$/.exec(text.trim()) ?? [];
      if (!colour) throw new Error(`Not a colour of a gradient: "${text}"`);
      const offset = place ?? index / Math.max(1, colours.length - 1);
      return `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity ?? 1}"/>`;
    })
    .join('');
}

function effect(kind: string, values: string[]): string {
  const [first = '', ...rest] = values;
  if (kind === 'blur') return `<feGaussianBlur stdDeviation="${first}"/>`;
  if (kind === 'drop') {
    const [dy, blur, colour, opacity] = rest;
    return `<feDropShadow dx="${first}" dy="${dy}" stdDeviation="${blur}" flood-color="${colour}" flood-opacity="${opacity}"/>`;
  }
  if (kind === 'hue') return `<feColorMatrix type="hueRotate" values="${first}"/>`;
  if (kind === 'fade') return `<feColorMatrix type="saturate" values="${first}"/>`;
  const [r, g, b] = kind === 'light' ? [Number(first), Number(first), Number(first)] : channels(first);
  return `<feColorMatrix type="matrix" values="${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 1 0"/>`;
}

/** 0 to 1 each, from "#rrggbb". */
function channels(colour: string): number[] {
  return [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
}
