import { existsSync, readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { Plugin } from 'vite';

const PREFIX = '\0missing:';

/** Answers everything and does nothing. */
const NOTHING = `const nothing = new Proxy(function () {}, {
  get: (_, key) => (key === Symbol.toPrimitive ? () => '' : key === Symbol.iterator ? [][Symbol.iterator] : key === 'then' ? undefined : nothing),
  set: () => true,
  apply: () => nothing,
  construct: () => nothing,
});`;

/** Puts nothing in place of files that aren't written yet, so that a screen which needs them can be looked at. */
export function missingModules(): Plugin {
  return {
    name: 'missing-modules',
    enforce: 'pre',
    resolveId(source, importer) {
      if (!importer || !source.startsWith('.') || !importer.includes('/src/')) return undefined;
      const file = resolve(dirname(importer.split('?')[0]), source);
      if ([file, `${file}.ts`, `${file}/index.ts`].some((path) => existsSync(path))) return undefined;
      return `${PREFIX}${source}|${importer.split('?')[0]}`;
    },
    load(id) {
      if (!id.startsWith(PREFIX)) return undefined;
      const [source, importer] = id.slice(PREFIX.length).split('|');
      const named = new RegExp(`import\\s*\\{([^}]*)\\}\\s*from\\s*'${source.replaceAll('.', '\\.')}'`, 'g');
      const names = [...readFileSync(importer, 'utf8').matchAll(named)]
        .flatMap(([, list]) => list.split(','))
        .map((name) => name.trim().split(/\s+as\s+/)[0])
        .filter((name) => name && !name.startsWith('type '));
      console.log(`not written yet: ${source} (${names.join(', ')})`);
      return `${NOTHING}\n${names.map((name) => `export const ${name} = nothing;`).join('\n')}`;
    },
  };
}
