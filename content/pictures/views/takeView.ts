/*
 * Paints one view to a canvas. The view's build function first fills a Diorama, whose actors are
 * then posed into meshes; a place adds its own meshes and sky. The sky is painted first and the
 * meshes are laid over it with the same camera and size, so that both fit together.
 */
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import type { PosedMesh } from '../../pipeline/render/ModelView';
import { Painter } from '../../pipeline/render/Painter';
import type { SkyRecipe } from '../../scenes/sky/SkyRecipe';
import { RESOLUTION } from '../resolution';
import { BuiltModels } from './BuiltModels';
import { Diorama } from './Diorama';
import { paintBackdrop } from './paintBackdrop';
import type { View } from './View';

export async function takeView(view: View, builtDir: string): Promise<Canvas> {
  const { camera, sky, place, build } = view;
  // Rounded up, since a canvas needs whole pixels even if the scaled side is a fraction.
  const [width, height] = [view.width, view.height].map((side) => Math.ceil(side * RESOLUTION));
  const scene = new Diorama();
  build(scene);
  const models = new BuiltModels(builtDir);
  const meshes: PosedMesh[] = [];
  for (const actor of scene.actors) meshes.push(...(await models.pose(actor)));

  // The sky of a place, from the recipe of the same name, replaces the one in the view.
  let air = sky;
  if (place) {
    meshes.push(...(await models.read(place)).meshes());
    air = ((await import(`../../scenes/sky/recipes/${place}`)) as { sky: SkyRecipe }).sky;
  }

  // Without a sky the canvas stays transparent.
  const picture = air ? paintBackdrop(air, width, height, camera) : createCanvas(width, height);
  const { data } = new Painter(meshes, [], width, height, { camera }).paint();
  // putImageData overwrites pixels, transparent ones included, and would wipe out the sky;
  // drawImage blends, hence the detour over a second canvas.
  const front = createCanvas(width, height);
  front.getContext('2d').putImageData(new ImageData(data, width, height), 0, 0);
  picture.getContext('2d').drawImage(front, 0, 0);
  return picture;
}
