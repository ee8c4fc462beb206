import { lookAtAll } from './look/lookAtAll';
import { lookAtStation } from './look/lookAtStation';
import { PageServer } from './pageServer';

declare global {
  interface Window {
    /** Lets so many ms of the game pass at once, and be drawn: without a graphics card that takes long. */
    playOn(ms: number): Promise<void>;
  }
}

const [name, file = 'look.png', ...rest] = process.argv.slice(2);
if (!name) {
  console.log(`npm run look -- <name> [file.png] [code] [--before=code] [--size=1334x750] [--wait=500]

name    a layout (LampUI), a screen (ShopView), opened at the station, a prefab or a scene (Resources/Conventional/Man)
code    run in the page before the picture is taken, with the screen, model or scene as "view":  "view.OnEnter('hello')"
before  run before the screen is made; "use" gives any class:  "(await use('GameRoot')).Ins = {}"
wait    ms of the game's time until the picture is taken, once everything is loaded

npm run look -- all [folder] [names]

        every screen, or those whose names match, open in a running station, on sheets in build/look

npm run look -- station [file.webp]

        the station in play, as the README shows it`);
  process.exit(1);
}
if (name === 'all') {
  await lookAtAll(process.argv[3], process.argv[4]);
  process.exit();
}
if (name === 'station') {
  await lookAtStation(process.argv[3] ?? 'tools/look/station.webp');
  process.exit();
}
const option = (key: string) => rest.find((word) => word.startsWith(`--${key}=`))?.slice(key.length + 3);
const [width = 1334, height = 750] = (option('size') ?? '').split('x').filter(Boolean).map(Number);
const run = rest.find((word) => !word.startsWith('--')) ?? '';

const server = await PageServer.start();
try {
  const page = await server.browser.newPage({ viewport: { width, height } });
  page.on('console', (message) => {
    if (!/^(\[vite\]|Failed to load resource)/.test(message.text())) console.log(message.text());
  });
  const failed = new Promise<never>((_, fail) => page.on('pageerror', fail));
  const query = new URLSearchParams({ name, run, before: option('before') ?? '' });
  const shown = page
    .goto(`${server.address}tools/look/index.html?${query}`)
    .then(() => page.waitForFunction(() => document.title === 'ready', undefined, { timeout: 60000 }));
  await Promise.race([failed, shown]);
  // What the screen shows has yet to be loaded.
  await page.waitForLoadState('networkidle');
  // Some screens fade in.
  const usual = name.endsWith('View') ? 2500 : 500;
  await page.evaluate((ms) => window.playOn(ms), Number(option('wait') ?? usual));
  await page.screenshot({ path: file });
  console.log(`${name} is in ${file}`);
} catch (fault) {
  console.error(fault instanceof Error ? fault.message : fault);
  process.exitCode = 1;
} finally {
  await server.stop();
}
