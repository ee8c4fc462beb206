import { Painter } from '../../pipeline/render/Painter';
import { toPng } from '../../pipeline/render/renderGlb';
import { turned } from './Actor';
import { BuiltModels } from './BuiltModels';

/** From where a weapon is known best; others are seen from their side. */
const bestSides: Record<string, number> = { Weapon03: 0, C4: 140, Baozha: 60 };
/** Long things lie across their picture. */
const long = ['Weapon01', 'Weapon02', 'Weapon03', 'Weapon09', 'Weapon10', 'Weapon11', 'Weapon12', 'Weapon15'];

export async function takeWeapon(name: string, size: number, builtDir: string): Promise<Buffer> {
  const yaw = bestSides[name] ?? 90;
  const view = await new BuiltModels(builtDir).weapon(name);
  if (long.includes(name)) view.roots[0].quaternion.copy(yaw === 0 ? turned(0, 0, 42) : turned(-42, 0, 0));
  return toPng(new Painter(view.meshes(), [], size, size, { view: { yaw, pitch: 10 }, margin: 0.02 }).paint());
}
