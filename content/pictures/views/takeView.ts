import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import { writeGlb } from '../../pipeline/gltf/GlbWriter';
import type { ModelNode } from '../../pipeline/gltf/ModelNode';
import { renderGlb } from '../../pipeline/render/renderGlb';
import type { Place } from '../../scenes/Place';
import type { SkyRecipe } from '../../scenes/sky/SkyRecipe';
import { Diorama } from './Diorama';
import { paintBackdrop } from './paintBackdrop';
import type { View } from './View';

type Models = Record<string, () => ModelNode>;

export async function takeView({ width, height, camera, sky, models, place, clip, build }: View): Promise<Canvas> {
  const makers: Models = {};
  for (const module of models) {
    const { prefabs, weapons }: { prefabs?: Models; weapons?: Models } = await import(`../../models/${module}`);
    Object.assign(makers, prefabs, weapons);
  }
  const scene = new Diorama(makers);
  build(scene);

  let air = sky;
  if (place) {
    const land = ((await import(`../../scenes/places/${place}`)) as { place: () => Place }).place();
    scene.root.add(...land.roots.filter(({ light }) => !light));
    air = ((await import(`../../scenes/sky/recipes/${land.sky}`)) as { sky: SkyRecipe }).sky;
  }

  const picture = air ? paintBackdrop(air, width, height, camera) : createCanvas(width, height);
  const seen = await renderGlb(writeGlb([scene.root]), {
    size: [width, height],
    camera,
    clip: clip?.[0],
    time: clip?.[1],
  });
  const front = createCanvas(width, height);
  front.getContext('2d').putImageData(new ImageData(seen.data, width, height), 0, 0);
  picture.getContext('2d').drawImage(front, 0, 0);
  return picture;
}
