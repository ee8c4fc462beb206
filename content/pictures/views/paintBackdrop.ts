/*
 * Paints a sky for a given camera, in three layers from back to front. Gas is worked out on a
 * small canvas and stretched, stars are added as light, and planets are then painted pixel by
 * pixel over both. Gas and planets go from a pixel to a direction through `look`, while stars go
 * the opposite way, from a direction to a pixel. Both ways must use the same axes and `reach`, or
 * the layers drift apart.
 */
import { type Canvas, createCanvas, ImageData, type SKRSContext2D } from '@napi-rs/canvas';
import { paintGas } from '../../scenes/sky/gas';
import { PlanetPainter } from '../../scenes/sky/PlanetPainter';
import type { SkyRecipe } from '../../scenes/sky/SkyRecipe';
import { type Star, starsOf } from '../../scenes/sky/stars';
import { cross, dot, unit, type Vector } from '../../scenes/sky/vector';

export interface Camera {
  from: [number, number, number];
  to: [number, number, number];
  /** Height of what it sees, in degrees. */
  lens: number;
}

/** Gas is soft: it is worked out at every fourth pixel and blurred between. */
const GAS_STEP = 4;

/** A sky as a camera sees it, as sharp as the picture: the game's own skies are too coarse for large pictures. */
export function paintBackdrop(recipe: SkyRecipe, width: number, height: number, { from, to, lens }: Camera): Canvas {
  // Only the direction counts, as the sky is endlessly far away. The camera must not look straight
  // up or down, for then `right` has no length.
  const ahead = unit([to[0] - from[0], to[1] - from[1], to[2] - from[2]]);
  const right = unit(cross(ahead, [0, 1, 0]));
  const up = cross(right, ahead);
  // Half the lens in radians, hence 360: a lens of 40 gives tan 20°, about 0.364.
  const reach = Math.tan((lens * Math.PI) / 360);
  // The direction through a point of the picture. Both axes are divided by the height, so pixels
  // stay square: at 1334 by 750 and a lens of 40, the right edge lies about 0.647 across and the
  // top 0.364 above.
  const look = (x: number, y: number): Vector => {
    const [across, above] = [((x * 2 - width) / height) * reach, (1 - (y * 2) / height) * reach];
    return unit([0, 1, 2].map((c) => ahead[c] + right[c] * across + up[c] * above) as unknown as Vector);
  };

  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  const gas = createCanvas(Math.ceil(width / GAS_STEP), Math.ceil(height / GAS_STEP));
  const colors = new ImageData(gas.width, gas.height);
  for (let y = 0; y < gas.height; y++) {
    for (let x = 0; x < gas.width; x++) {
      // Half a step in, so that the sample is taken at the middle of its four by four pixels.
      const color = paintGas(recipe, look((x + 0.5) * GAS_STEP, (y + 0.5) * GAS_STEP));
      colors.data.set([...color.map((part) => part * 255), 255], (y * gas.width + x) * 4);
    }
  }
  gas.getContext('2d').putImageData(colors, 0, 0);
  context.imageSmoothingQuality = 'high';
  context.drawImage(gas, 0, 0, width, height);

  context.globalCompositeOperation = 'lighter';
  for (const star of starsOf(recipe)) {
    // Scaled by `reach`, so that the divisions below give 1 at the edge of the picture's height.
    const depth = dot(star.at, ahead) * reach;
    // Stars behind the camera would otherwise be mirrored into the picture.
    if (depth <= 0) continue;
    const x = width / 2 + (dot(star.at, right) / depth) * (height / 2);
    const y = height / 2 - (dot(star.at, up) / depth) * (height / 2);
    if (x > 0 && x < width && y > 0 && y < height) drawStar(context, x, y, star, height / 750);
  }

  context.globalCompositeOperation = 'source-over';

  // Read back only after the stars are drawn, so that planets can cover them.
  const picture = context.getImageData(0, 0, width, height);
  const planets = recipe.planets.map((planet) => new PlanetPainter(planet, unit(recipe.sun)));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4;
      const color = [0, 1, 2].map((c) => picture.data[at + c] / 255);
      // Changes `color` in place, so a later planet in the recipe is painted over an earlier one.
      for (const planet of planets) planet.paint(look(x + 0.5, y + 0.5), color);
      for (let c = 0; c < 3; c++) picture.data[at + c] = color[c] * 255;
    }
  }
  context.putImageData(picture, 0, 0);
  return canvas;
}

function drawStar(context: SKRSContext2D, x: number, y: number, { bright, width, tone }: Star, scale: number) {
  const color = tone.map((part) => Math.round(part * 255)).join();
  const radius = width * 1.3 * scale;
  const shine = context.createRadialGradient(x, y, 0, x, y, radius * 2);
  shine.addColorStop(0, `rgba(${color},${bright})`);
  shine.addColorStop(0.4, `rgba(${color},${bright * 0.6})`);
  shine.addColorStop(1, `rgba(${color},0)`);
  context.fillStyle = shine;
  // The square just holds the glow, which fades out at twice the radius.
  context.fillRect(x - radius * 2, y - radius * 2, radius * 4, radius * 4);
  if (width < 2) return;
  // The brightest ones twinkle with four rays.
  context.fillStyle = `rgba(${color},.55)`;
  // Two long, thin shapes, one lying and one standing, cross to make the rays.
  for (const [across, down] of [
    [radius * 5, radius * 0.32],
    [radius * 0.32, radius * 5],
  ]) {
    context.beginPath();
    context.moveTo(x - across, y);
    // With the centre as control point, the sides bend inwards and the tips become sharp.
    context.quadraticCurveTo(x, y, x, y - down);
    context.quadraticCurveTo(x, y, x + across, y);
    context.quadraticCurveTo(x, y, x, y + down);
    context.quadraticCurveTo(x, y, x - across, y);
    context.fill();
  }
}
