import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { BROWSER_ARGS, findBrowser } from './browser.mjs';

/** Prints what a frame costs: a station of 3,000 blocks beside the same blocks drawn bare, and a full HUD. */

const ROWS: [label: string, key: string, unit: string][] = [
  ['3,000 blocks, one bare instanced mesh: frame', 'bareMs', 'ms'],
  ['                                       draw calls', 'bareCalls', ''],
  ['3,000 blocks of 12 kinds in the game:  frame', 'stillMs', 'ms'],
  ['                                       draw calls', 'calls', ''],
  ['  while 100 of them move:              frame', 'movingMs', 'ms'],
  ['  one block added and removed', 'changeMs', 'ms'],
  ['HUD of 300 controls:                   frame', 'hudStillMs', 'ms'],
  ['  while 10 texts change:               frame', 'hudMs', 'ms'],
];

const executablePath = findBrowser();
if (!executablePath) throw new Error('No Chromium found: install it, or set CHROMIUM to its path');
const server = await createServer({ logLevel: 'error', server: { hmr: false, watch: null } });
await server.listen();
const browser = await chromium.launch({ executablePath, args: [...BROWSER_ARGS, '--no-sandbox'] });
try {
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  page.on('pageerror', (fault) => console.error(fault));
  await page.goto(`${server.resolvedUrls?.local[0]}tests/pages/bench.html`);
  await page.waitForFunction('window.bench');
  const figures = await page.evaluate<Record<string, number>>('window.bench()');
  for (const [label, key, unit] of ROWS) {
    const value = figures[key];
    console.log(`${label.padEnd(52)} ${(unit ? value.toFixed(2) : `${value}`).padStart(8)} ${unit}`);
  }
} finally {
  await browser.close();
  await server.close();
}
