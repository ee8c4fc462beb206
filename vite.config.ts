import { defineConfig } from 'vite';

export default defineConfig({
  base: './',
  publicDir: 'build/content',
  build: { target: 'es2022', chunkSizeWarningLimit: 4000 },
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
