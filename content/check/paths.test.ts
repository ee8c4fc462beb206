import { expect, test } from 'vitest';
import { PrefabPath } from '../../src/base/PrefabPath';
import { lookups } from './lookups';
import { Packs } from './Packs';
import { lookupsInCode, pathsInCode, pathsInTable } from './wantedPaths';

const packs = new Packs('build/content');
const tables = import.meta.glob<object>(['../../src/**/tables/*.ts', '!**/*.test.ts'], { eager: true });
const layouts = import.meta.glob<Record<string, { loadList?: readonly string[] }>>('../../src/**/ui/*.ts', {
  eager: true,
});

const nameOf = (module: string) => module.replace('../../', '');

const loadLists = Object.entries(layouts).flatMap(([module, values]) =>
  Object.values(values).flatMap(({ loadList = [] }) => loadList.map((path) => ({ path, place: nameOf(module) }))),
);

test('the packs hold every file that code, layouts and tables name', () => {
  const inTables = Object.entries(tables).flatMap(([module, values]) => pathsInTable(values, nameOf(module)));
  expect(inTables.length).toBeGreaterThan(1000);

  const missing = new Map<string, string>();
  for (const { path, place } of [...inTables, ...loadLists, ...pathsInCode()]) {
    if (packs.has(path) || missing.has(path)) continue;
    missing.set(path, path.includes('*') ? `${place}: say in templates.ts what it can be` : place);
  }
  expect([...missing].map(([path, place]) => `${path}  (${place})`).sort()).toEqual([]);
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

test('all that the code looks up by name is in the list of lookups', () => {
  const known = new Set(
    lookups.flatMap(({ nodes = [], clips = {} }) => [...nodes, ...Object.keys(clips), ...Object.values(clips).flat()]),
  );
  const steps = new Set([...known].flatMap((path) => path.split('/')));
  const unknown = lookupsInCode().filter(({ name }) => !known.has(name) && !steps.has(name));
  expect(unknown.map(({ name, place }) => `${name}  (${place})`)).toEqual([]);
});
