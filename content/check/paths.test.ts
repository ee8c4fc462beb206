import { expect, test } from 'vitest';
import { PrefabPath } from '../../src/core/PrefabPath';
import { lookups } from './lookups';
import { Packs } from './Packs';
import { pathsInCode, pathsInTable, type Wanted } from './wantedPaths';

const packs = new Packs('build/content');
const tables = import.meta.glob<object>(['../../src/**/tables/*.ts', '!**/*.test.ts'], { eager: true });
const layouts = import.meta.glob<Record<string, { loadList?: readonly string[] }>>('../../src/**/ui/*.ts', {
  eager: true,
});

const nameOf = (module: string) => module.replace('../../', '');

/** Each missing path once, with the first place that asks for it. */
function missing(wanted: Wanted[]): string[] {
  const places = new Map<string, string>();
  for (const { path, place } of wanted) if (!packs.has(path) && !places.has(path)) places.set(path, place);
  return [...places]
    .map(([path, place]) => `${path}  (${place})${path.includes('${') ? ': add it to templates.ts' : ''}`)
    .sort();
}

test('the packs hold every file that the code names', () => {
  expect(missing(pathsInCode())).toEqual([]);
});

test('the packs hold every file that the tables name', () => {
  const wanted = Object.entries(tables).flatMap(([module, values]) => pathsInTable(values, nameOf(module)));
  expect(wanted.length).toBeGreaterThan(1000);
  expect(missing(wanted)).toEqual([]);
});

test('the packs hold every picture of the layouts', () => {
  const wanted = Object.entries(layouts).flatMap(([module, values]) =>
    Object.values(values).flatMap(({ loadList = [] }) => loadList.map((path) => ({ path, place: nameOf(module) }))),
  );
  expect(missing(wanted)).toEqual([]);
});

test('models hold the nodes and clips that the code looks up', () => {
  const lacking = lookups.flatMap(({ models, nodes = [], clips = {} }) =>
    [...new Set(models)].flatMap((name) => {
      const model = packs.model(PrefabPath(name));
      if (!model) return [`${name}: no such model`];
      return [
        ...nodes.filter((node) => !model.hasNode(node)).map((node) => `${name}: no node ${node}`),
        ...Object.entries(clips).flatMap(([animator, names]) =>
          names
            .filter((clip) => !model.hasClip(animator, clip))
            .map((clip) => `${name}: no clip ${clip} at ${animator}`),
        ),
      ];
    }),
  );
  expect([...new Set(lacking)].sort()).toEqual([]);
});
