import type { Canvas } from '@napi-rs/canvas';
import { drawSvg } from '../pipeline/pictures/drawSvg';
import type { Pictures } from './kit/Picture';

const AT_ONCE = 4;

/** Draws pictures, by their names. */
export async function draw(pictures: Pictures, builtDir: string): Promise<Map<string, Canvas>> {
  const names = Object.keys(pictures);
  const drawn = new Map<string, Canvas>();
  const queue = [...names];
  const work = async () => {
    for (let name = queue.shift(); name !== undefined; name = queue.shift()) {
      const { art, width, height } = pictures[name];
      drawn.set(name, await drawSvg(art, width, height, builtDir));
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  return new Map(
    names
      .flatMap((name) => [[name, drawn.get(name)] as const])
      .filter((entry): entry is [string, Canvas] => entry[1] !== undefined),
  );
}
