import { PageServer } from './pageServer';

/** Prints what a frame costs: a station of 3,000 blocks beside the same blocks drawn bare, and a full HUD. */

const ROWS: [label: string, frame: string, calls?: string][] = [
  ['3,000 blocks, one bare instanced mesh', 'bareMs', 'bareCalls'],
  ['3,000 blocks of the game', 'plainMs', 'plainCalls'],
  ['the same of 12 kinds', 'stillMs', 'calls'],
  ['  while 100 of them move', 'movingMs', 'calls'],
  ['  one block added and removed', 'changeMs'],
  ['HUD of 300 controls', 'hudStillMs'],
  ['  while 10 texts change', 'hudMs'],
];

/** Browsers round the clock of pages that aren't isolated. */
const EXACT_CLOCK = {
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
};

const pages = await PageServer.start();
try {
  const page = await pages.browser.newPage({ viewport: { width: 1334, height: 750 } });
  page.on('pageerror', (fault) => console.error(fault));
  await page.route('**/*', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), ...EXACT_CLOCK } });
  });
  await page.goto(`${pages.address}tests/pages/bench.html`);
  await page.waitForFunction('window.bench');
  const figures = await page.evaluate<Record<string, number>>('window.bench()');
  console.log(`${''.padEnd(40)} ms a frame  draw calls`);
  for (const [label, frame, calls] of ROWS) {
    const count = calls ? `${figures[calls]}` : '';
    console.log(`${label.padEnd(40)} ${figures[frame].toFixed(3).padStart(10)} ${count.padStart(11)}`);
  }
} finally {
  await pages.stop();
}
