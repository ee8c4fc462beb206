import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { PrefabPath } from '../../src/base/PrefabPath';
import { SoundTable } from '../../src/core/tables/SoundTable';
import { templates } from './templates';

/** Something that the game will ask its packs for, and where it says so. */
export interface Wanted {
  path: string;
  place: string;
}

const PACK_PATH = /^(subpkg|Resources|GameLoading)\//;
/** Columns of the tables that name a prefab or a sound without its folder. */
const PREFAB_COLUMNS =
  /^(Model|Mesh|BadMesh|BulletMesh|ExplodeMesh|FireMesh|MuzzleEffect|ExplodeEffect|PublicPrefabs)$/;
const SOUND_COLUMNS =
  /^(SoundNames|SoundsArray|SoundArray|BulletSound|SoundTable|NoteTable|GunSoundTable|FloorStepTable|RuinStepTable)$/;

const soundPath = (name: string) => `subpkg/sounds/${SoundTable[name] ?? name}.mp3`;

/** What code may name outright: how it is written there, and the paths that it stands for. */
const MENTIONS: [RegExp, (name: string, module: string) => string[]][] = [
  [/(?<quote>['"`])(?<name>(?:subpkg|Resources|GameLoading)\/.*?)\k<quote>/g, expand],
  [
    /\b(?:PrefabPath|clonePrefab|openScene|LoaderCreate|Loaderclone|ObjectPool\.Ins\.\w+)\(\s*'(?<name>[^']+)'/g,
    (name) => [PrefabPath(name)],
  ],
  [
    /\[(?<name>[^\]]+)\]\.map\(PrefabPath\)/g,
    (names) => names.split(',').map((name) => PrefabPath(name.replace(/['\s]/g, ''))),
  ],
  // Effects have names like EPutDown, and are named in many ways.
  [/'(?<name>E[A-Z][a-z]\w+)'/g, (name) => [PrefabPath(name)]],
  [/\b(?:PlaySound|PlaySoundAt|StopSound|makeSound)\(\s*'(?<name>[^']+)'/g, (name) => [soundPath(name)]],
];

/** All that a path written in the code can become. */
function expand(written: string, module: string): string[] {
  const choice = /\$\{[^}]*\? '([^']*)' : '([^']*)'\}/.exec(written);
  if (choice) {
    const [whole, ...names] = choice;
    return names.flatMap((name) => expand(written.replace(whole, name), module));
  }
  const path = written.replace(/\$\{.*?\}/g, '*');
  return path.includes('*') ? (templates[`${module}: ${path}`] ?? [path]) : [path];
}

export function pathsInCode(): Wanted[] {
  return MENTIONS.flatMap(([form, pathsOf]) =>
    mentions(form).flatMap(({ name, place }) =>
      pathsOf(name, basename(place).replace(/\.ts:.*/, '')).map((path) => ({ path, place })),
    ),
  );
}

/** Nodes and clips that the code looks for by a name written on the spot. */
export const lookupsInCode = () => mentions(/\.(?:find|child|play|hasClip)\(\s*'(?<name>[^']+)'\s*\)/g);

/** Each place in the game's code that has this form, with what stands at its `name`. */
function mentions(form: RegExp): { name: string; place: string }[] {
  return readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !/\.test\.ts$|\btest[A-Z]\w*\.ts$/.test(file))
    .flatMap((file) => {
      const text = readFileSync(join('src', file), 'utf8');
      return [...text.matchAll(form)].map(({ groups, index }) => ({
        name: groups?.name ?? '',
        place: `src/${file}:${text.slice(0, index).split('\n').length}`,
      }));
    });
}

/** Goes through a table, whatever its shape, for paths and for columns that name prefabs or sounds. */
export function pathsInTable(value: unknown, place: string, column = ''): Wanted[] {
  if (typeof value === 'string') {
    if (PACK_PATH.test(value)) return [{ path: value, place }];
    if (value && PREFAB_COLUMNS.test(column)) return [{ path: PrefabPath(value), place }];
    if (value && SOUND_COLUMNS.test(column)) return [{ path: soundPath(value), place }];
    return [];
  }
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => {
    const isEntry = Array.isArray(value) || SOUND_COLUMNS.test(column);
    return pathsInTable(inner, `${place}${Array.isArray(value) ? `[${key}]` : `.${key}`}`, isEntry ? column : key);
  });
}
