import type { BrowserContextOptions } from 'playwright-core';
import type { Figure } from '../tests/pages/measure';
import { compareHosts } from './compareHosts';
import { PageServer } from './pageServer';

/**
 * Prints what the parts of a frame cost, without the work of the graphics card, how long windows take to open and how
 * much room their pictures need, and then what a phone's whole picture costs and how long the longest frames of ten
 * minutes of play take; with the word "hosts", how long the website and WeChat's package take instead.
 */

const DESK = { viewport: { width: 1334, height: 750 } };
const PHONE = { viewport: { width: 915, height: 412 }, deviceScaleFactor: 2 };
/**
 * The play is the same each time, but what the machine and the browser do besides falls elsewhere: of several times the
 * shortest counts.
 */
const PAGES = {
  bench: { screen: DESK, times: 1 },
  station: { screen: DESK, times: 1 },
  windows: { screen: PHONE, times: 1 },
  play: { screen: PHONE, times: 3 },
};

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
const session = await pages.browser.newBrowserCDPSession();
/** Of the process that draws, in ms. What else the machine is at doesn't count. */
async function graphicsTime() {
  const { processInfo } = await session.send('SystemInfo.getProcessInfo');
  return (processInfo.find(({ type }) => type === 'GPU')?.cpuTime ?? 0) * 1000;
}

async function measure(name: string, screen: BrowserContextOptions): Promise<Figure[]> {
  const page = await pages.browser.newPage(screen);
  page.on('pageerror', (fault) => console.error(fault));
  await page.exposeFunction('graphicsTime', graphicsTime);
  await page.route(`${pages.address}**`, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), ...EXACT_CLOCK } });
  });
  await page.goto(`${pages.address}tests/pages/page.html?${name}`);
  await page.waitForFunction('window.bench', undefined, { timeout: 120_000 });
  const figures = await page.evaluate<Figure[]>('window.bench()');
  await page.close();
  return figures;
}

try {
  console.log(`${''.padEnd(42)}       ms  draw calls  triangles`);
  for (const [name, { screen, times }] of Object.entries(PAGES)) {
    const shortest = new Map<string, Figure>();
    for (let time = 0; time < times; time++) {
      for (const figure of await measure(name, screen)) {
        const [label, ms] = figure;
        if (ms < (shortest.get(label)?.[1] ?? Infinity)) shortest.set(label, figure);
      }
    }
    for (const [label, ms, ...drawn] of shortest.values()) {
      const columns = drawn.map((count) => `${count}`.padStart(11));
      console.log(`${label.padEnd(42)} ${ms.toFixed(3).padStart(8)} ${columns.join('')}`);
    }
  }
} finally {
  await pages.stop();
}
