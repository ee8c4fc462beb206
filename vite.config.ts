import { readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';

/** The physics library carries its program as text. On a website it is a file, which is smaller and starts sooner. */
const physicsAsFile: Plugin = {
  name: 'physics-as-file',
  apply: 'build',
  transform(code, id) {
    if (!id.endsWith('rapier3d-compat/dist/rapier.mjs')) return undefined;
    const source = readFileSync(id.replace('rapier.mjs', 'rapier_wasm3d_bg.wasm'));
    const file = this.emitFile({ type: 'asset', name: 'physics.wasm', source });
    const lean = code.replace(
      /\w+\.toByteArray\("[^"]{9999,}"\)\.buffer/,
      `program.read(import.meta.ROLLUP_FILE_URL_${file})`,
    );
    if (lean === code) this.error('The physics library has changed: where is its program now?');
    return { code: `${lean}\nexport const program = { size: ${source.length} };`, map: null };
  },
};

/** `?host=wx` in the address plays the game on a stand-in of that host. */
const hostBeside: Plugin = {
  name: 'host-beside',
  apply: 'serve',
  transformIndexHtml: {
    order: 'pre',
    handler: (_, { originalUrl = '' }) =>
      originalUrl.includes('host=')
        ? [{ tag: 'script', attrs: { type: 'module', src: '/standins/hosts/page.ts' } }]
        : [],
  },
};

export default defineConfig({
  plugins: [physicsAsFile, hostBeside],
  base: './',
  publicDir: 'build/content',
  build: {
    // The last system of an iPhone 7. It stumbles over class fields, so they become assignments.
    target: 'safari15.4',
    chunkSizeWarningLimit: 2000,
    rolldownOptions: { transform: { assumptions: { setPublicClassFields: true } } },
  },
  server: { host: true },
  // Named here, they are made ready once and for all servers alike: one that found another set would take them from
  // under the feet of those that run.
  optimizeDeps: {
    noDiscovery: true,
    include: [
      'pixi.js',
      'pixi.js/graphics',
      'pixi.js/sprite-nine-slice',
      'pixi.js/unsafe-eval',
      'three',
      '@dimforge/rapier3d-compat',
    ],
  },
});
