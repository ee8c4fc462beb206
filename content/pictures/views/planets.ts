/*
 * Paints planets as small square pictures with a see-through background. Each world has its own
 * angle around the viewer, and paintPlanet turns the planet's place, the second direction for
 * PlanetPainter and the ray of each pixel by that same angle, so the three keep their relation.
 * Each pixel is painted twice to find how much of the background comes through.
 */
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import { PlanetPainter } from '../../scenes/sky/PlanetPainter';
import type { Planet, Tone } from '../../scenes/sky/SkyRecipe';
import { unit, type Vector } from '../../scenes/sky/vector';

const SIZE = 320;

/** A direction turned around the vertical, in degrees. */
const around = ([x, y, z]: Vector, angle: number): Vector => {
  // The height stays as it is; [0, 0, -1] turned by 90 becomes [1, 0, 0].
  const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  return [x * cos - z * sin, y, x * sin + z * cos];
};

const tone = (colour: string): Tone => {
  const [r, g, b] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
  return [r, g, b];
};

interface World {
  planet: Planet;
  /** Where it stands, in degrees around the viewer: each direction shows other lands. */
  side: number;
}

/**
 * `more` is spread last so that it can replace the defaults: ring() turns the radius of 10 into
 * 6.6.
 */
const world = (side: number, tones: string[], air: string, more: Partial<Planet> = {}): World => ({
  side,
  planet: {
    at: around([0, 0, -1], side),
    radius: 10,
    tones: tones.map(tone),
    air: tone(air),
    axis: [0.3, 1, 0.2],
    ...more,
  },
});
/**
 * Needs the same side as the world it is given to, or the ring's axis would be turned differently
 * from the planet's place.
 */
const ring = (side: number, colour: string): Partial<Planet> => ({
  radius: 6.6,
  bands: 5,
  ring: { from: 1.3, to: 1.85, tone: tone(colour), axis: around([0.34, 0.9, 0.36], side) },
});

/** The worlds of the star map. The pale one takes the colour that an area gives it. */
export const planets: Record<string, World> = {
  planet_pale: world(0, ['#8a94ac', '#b4bfd8', '#dbe3f4', '#ffffff'], '#ffffff'),
  planet_dark: world(45, ['#2c3244', '#434b62', '#5c6680', '#7c87a4'], '#7c87a4'),
  planet_home: world(90, ['#1a4fa8', '#2f8be0', '#46c08a', '#b8f0a0'], '#8fe0ff'),
  planet_blue: world(135, ['#28348a', '#4464d8', '#7a9cf4', '#c8dcff'], '#a8c4ff'),
  planet_rose: world(180, ['#8a2450', '#d85a84', '#f490a8', '#ffd4d8'], '#ffb0c4'),
  planet_teal: world(225, ['#0f5a6a', '#1f9c9c', '#4fd8c0', '#c4fff0'], '#8ff0e0'),
  planet_violet: world(270, ['#4a2090', '#8a4ad0', '#b884f0', '#ecd4ff'], '#c8a0ff', ring(270, '#f0d8ff')),
  planet_green: world(315, ['#2c6a38', '#5cac48', '#98d868', '#e0ffc0'], '#b8f090', ring(315, '#f4ffd8')),
};

/** Paints a planet on nothing: what shows through is known from what it looks like before black and before white. */
export function paintPlanet({ planet, side }: World): Canvas {
  const painter = new PlanetPainter(planet, unit(around([-0.7, 0.8, 0.6], side)));
  const reach = Math.tan((14.4 * Math.PI) / 180);
  const image = new ImageData(SIZE, SIZE);
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      // Takes the middle of the pixel, so x runs from -0.997 to 0.997; rows count downwards, hence
      // the reversed sign of `up`.
      const [across, up] = [((x + 0.5) / SIZE) * 2 - 1, 1 - ((y + 0.5) / SIZE) * 2];
      const direction = unit(around([across * reach, up * reach, -1], side));
      const dark = [0, 0, 0];
      const light = [1, 1, 1];
      painter.paint(direction, dark);
      painter.paint(direction, light);
      // If black has become 0.3 and white 0.7, then 0.4 of the background comes through and the
      // cover is 0.6. Green alone is compared.
      const cover = Math.min(1, Math.max(0, 1 - (light[1] - dark[1])));
      const at = (y * SIZE + x) * 4;
      // Image data holds colours that are not multiplied by alpha, so the cover is divided out:
      // 0.3 / 0.6 gives half brightness. Where nothing covers, the division by zero is avoided.
      for (let c = 0; c < 3; c++) image.data[at + c] = cover > 0 ? (dark[c] / cover) * 255 : 0;
      image.data[at + 3] = cover * 255;
    }
  }
  const canvas = createCanvas(SIZE, SIZE);
  canvas.getContext('2d').putImageData(image, 0, 0);
  return canvas;
}
