import type { Figure } from '../tests/pages/measure';
import { compareHosts } from './compareHosts';
import { PageServer } from './pageServer';

/**
 * Prints what the parts of a frame cost, without the work of the graphics card; with the word "hosts", how long the
 * website and WeChat's package take instead.
 */

const PAGES = ['bench', 'station'];

/** Browsers round the clock of pages that aren't isolated. */
const EXACT_CLOCK = {
  'cross-origin-opener-policy': 'same-origin',
  'cross-origin-embedder-policy': 'require-corp',
};

if (process.argv[2] === 'hosts') {
  await compareHosts();
  process.exit();
}

const pages = await PageServer.start();
try {
  console.log(`${''.padEnd(42)}       ms  draw calls`);
  for (const name of PAGES) {
    const page = await pages.browser.newPage({ viewport: { width: 1334, height: 750 } });
    page.on('pageerror', (fault) => console.error(fault));
    await page.route('**/*', async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, headers: { ...response.headers(), ...EXACT_CLOCK } });
    });
    await page.goto(`${pages.address}tests/pages/page.html?${name}`);
    await page.waitForFunction('window.bench', undefined, { timeout: 120_000 });
    for (const [label, ms, calls] of await page.evaluate<Figure[]>('window.bench()')) {
      console.log(`${label.padEnd(42)} ${ms.toFixed(3).padStart(8)} ${`${calls ?? ''}`.padStart(11)}`);
    }
    await page.close();
  }
} finally {
  await pages.stop();
}
