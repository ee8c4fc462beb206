import { PageServer } from './pageServer';

/** Prints what the parts of a frame cost, without the work of the graphics card. */

type Row = [label: string, ms: string, calls?: string];

const PAGES: Record<string, Row[]> = {
  bench: [
    ['3,000 blocks, one bare instanced mesh', 'bareMs', 'bareCalls'],
    ['3,000 blocks of the game', 'plainMs', 'plainCalls'],
    ['the same of 12 kinds', 'stillMs', 'calls'],
    ['  while 100 of them move', 'movingMs', 'calls'],
    ['  one block added and removed', 'changeMs'],
    ['HUD of 300 controls', 'hudStillMs'],
    ['  while 10 texts change', 'hudMs'],
    ['  while 500 particles fly', 'sparksMs'],
  ],
  station: [
    ['station of 3,000 buildings, all in sight', 'drawMs', 'drawCalls'],
    ['  update of its buildings', 'updateMs'],
    ['  the same while the player walks', 'walkMs'],
    ['  a block placed, and saved', 'placeMs'],
    ['  a block taken down, and saved', 'removeMs'],
    ['  loading it, once', 'loadMs'],
  ],
};

/** Browsers round the clock of pages that aren't isolated. */
const EXACT_CLOCK = {
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
};

const pages = await PageServer.start();
try {
  console.log(`${''.padEnd(40)}         ms  draw calls`);
  for (const [name, rows] of Object.entries(PAGES)) {
    const page = await pages.browser.newPage({ viewport: { width: 1334, height: 750 } });
    page.on('pageerror', (fault) => console.error(fault));
    await page.route('**/*', async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, headers: { ...response.headers(), ...EXACT_CLOCK } });
    });
    await page.goto(`${pages.address}tests/pages/page.html?${name}`);
    await page.waitForFunction('window.bench');
    const figures = await page.evaluate<Record<string, number>>('window.bench()');
    for (const [label, ms, calls] of rows) {
      const count = calls ? `${figures[calls]}` : '';
      console.log(`${label.padEnd(40)} ${figures[ms].toFixed(3).padStart(10)} ${count.padStart(11)}`);
    }
    await page.close();
  }
} finally {
  await pages.stop();
}
