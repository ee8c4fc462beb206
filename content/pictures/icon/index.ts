import { basename } from 'node:path';
import { ItemTable } from '../../../src/core/tables/ItemTable';
import type { ItemConfigInfo } from '../../../src/core/tables/itemKinds';
import { SkinTable } from '../../../src/progression/skins/tables/SkinTable';
import { BuildingsCfgList } from '../../../src/station/tables/BuildingsCfgList';
import { WeaponTable } from '../../../src/world/tables/WeaponTable';
import { emoji, type IconLook, lifted, model, shining } from '../kit/icons';
import { type Pictures, picture } from '../kit/Picture';
import { items } from './items';
import { count } from './stuff';

const SIZE = 128;

/** Things that share a model, told apart by their colour. */
const looks: Record<number, IconLook> = {
  1103: { filter: 'light(.72)' },
  1104: { filter: 'light(1.25)' },
  1112: { filter: 'tint(#d8e4ff)' },
  1113: { filter: 'tint(#9aa8c8)' },
  1114: { filter: 'light(1.3)' },
  1122: { filter: 'tint(#b8e0ff)' },
  1123: { filter: 'tint(#7890b8)' },
  1124: { filter: 'tint(#d0fff0)' },
  1125: { filter: 'tint(#b8d8ff)' },
  1126: { filter: 'tint(#b8d8ff)' },
  1132: { filter: 'tint(#ffe0c8)' },
  1133: { filter: 'light(.7)' },
  1134: { filter: 'light(1.25)' },
  1135: { filter: 'tint(#ffd0a8)' },
  1136: { filter: 'tint(#ffd0a8)' },
  1231: { filter: 'hue(200)' },
  1232: { filter: 'hue(40)' },
};

/** What looks the same in the hand has a sign of its own beside it, above the place of the count. */
const signs: Record<number, string> = {
  2206: 'sparkles',
  2207: 'sparkles',
  2208: 'sparkles',
  2209: 'sparkles',
  2320: 'comet',
  2321: 'comet',
  2322: 'comet',
  2403: 'compass',
  2404: 'compass',
  2405: 'compass',
  2406: 'deer',
};

const buildings = new Map(BuildingsCfgList.map(({ Id, Mesh }) => [Id, Mesh]));
/** The game takes the first row of a number. */
const weapons = new Map(WeaponTable.toReversed().map(({ Id, ModelName }) => [Id, ModelName]));
const fragments = new Map(SkinTable.map(({ FragmentId, Model }): [number, string] => [FragmentId, basename(Model)]));

/** A thin light keeps dark things apart from the dark cells that they lie in. */
const icon = (art: string) => picture(SIZE, SIZE, lifted(`<g filter="drop(0,0,1.6,#dbe8ff,.85)">${art}</g>`));

/** A piece of a costume: who wears it, on a piece of a puzzle. */
const fragment = (name: string) =>
  emoji('puzzle-piece', 64, 64, 124, { filter: 'hue(220)' }) + model(`${name}_face`, 64, 62, 92);

function itemIcon({ Id, Name, WeaponId }: ItemConfigInfo): string | undefined {
  const wearer = fragments.get(Id);
  if (wearer) return fragment(wearer);
  const shape = weapons.get(WeaponId) ?? buildings.get(Id);
  if (!shape) return undefined;
  const pieces = /(\d+)块$/.exec(Name)?.[1];
  const beside = signs[Id] ? emoji(signs[Id], 104, 74, 44) : '';
  const own = model(shape, 64, 64, SIZE, looks[Id]);
  return (shape === 'Weapon11' ? shining(own) : own) + beside + (pieces ? count(Number(pieces)) : '');
}

const derived = ItemTable.flatMap((item): [string, string][] => {
  const number = /^subpkg\/icon\/(\w+)\.png$/.exec(item.Icon)?.[1];
  const art = number && !(number in items) && itemIcon(item);
  return art ? [[number, art]] : [];
});

/** Every number that a table or a screen names. What is held or built shows its own model. */
export const pictures: Pictures = {
  ...Object.fromEntries([...Object.entries(items), ...derived].map(([number, art]) => [number, icon(art)])),
  caijipao_posun: picture(340, 280, lifted(model('Caijipao_posun', 170, 140, 290), 5)),
};
