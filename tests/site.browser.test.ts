import { spawnSync } from 'node:child_process';
import { cpSync, readdirSync, renameSync, rmSync, statSync, truncateSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { hashedFiles } from '../tools/hashedFiles.mjs';
import { makeBuild, TRIALS } from '../tools/makeBuild';
import { StagePage } from './page';
import { settled } from './settled';

const size = { width: 667, height: 375 };
const phone = { ...size, saved: { GameSave_vorlenia: JSON.stringify(settled) } };
let game: StagePage;

beforeAll(async () => {
  makeBuild();
  game = await StagePage.openSite(phone);
}, 600_000);

afterAll(() => game.close());

/** What a page has asked for so far, and how many bytes of it came over the network. */
const filesOf = ({ page }: StagePage) =>
  page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name }) => name.startsWith(location.origin))
      .map(({ name, transferSize }) => ({ name, bytes: transferSize })),
  );

/** All letters are asked for when the first screen has what it needs. */
const isAllThere = () => performance.getEntriesByType('resource').some(({ name }) => name.includes('/font-'));
/** They come last, which takes minutes on a busy machine. */
const waitForAll = ({ page }: StagePage) => page.waitForFunction(isAllThere, undefined, { timeout: 240_000 });

const traffic = async () => {
  const files = await filesOf(game);
  return { requests: files.length, megabytes: files.reduce((sum, { bytes }) => sum + bytes, 0) / 1e6 };
};

test('the website leads to the station, and a phone need not wait long for it', async () => {
  await game.see('startBtn');
  await waitForAll(game);
  const files = await filesOf(game);
  const before = files.slice(
    0,
    files.findIndex(({ name }) => name.includes('/font-')),
  );
  expect(before.length).toBeGreaterThan(10);
  // Nobody's first tap is silent.
  expect(before.some(({ name }) => name.includes('/Button-'))).toBe(true);
  expect(before.reduce((sum, { bytes }) => sum + bytes, 0)).toBeLessThan(1.2e6);
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
  const { requests, megabytes } = await traffic();
  expect(requests).toBeLessThan(80);
  expect(megabytes).toBeLessThan(8);
  expect(game.errors).toEqual([]);
});

test('an iPhone with iOS 15 can read the program', () => {
  // These do no harm there.
  const harmless = '--ignore=TopLevelAwait,Float16Array,SymbolDispose';
  const phone = ['--browserslistQuery', 'ios_saf 15.4'];
  const check = [
    'node_modules/es-check/lib/cli/index.js',
    'checkBrowser',
    `${TRIALS}/dist/assets/*.js`,
    '--module',
    '--checkFeatures',
  ];
  const { stdout, stderr, status } = spawnSync(process.execPath, [...check, ...phone, harmless], { encoding: 'utf8' });
  expect(status, stdout + stderr).toBe(0);
});

test('a browser that cannot play says so', async () => {
  const told = async (prepare: (page: Page) => Promise<unknown>) => {
    const page = await game.page.context().newPage();
    await prepare(page);
    await page.goto(game.page.url());
    await page.getByText('请更新浏览器').waitFor();
    await page.close();
  };
  const contentType = 'text/javascript';
  const unreadable = 'class New { static }; {';
  await told((page) => page.route('**/assets/index-*.js', (route) => route.fulfill({ contentType, body: unreadable })));
  // Without graphics.
  await told((page) => page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null'));
});

test('who has been at the station comes back to it without a network', async () => {
  await game.page.context().setOffline(true);
  await game.tap('settingBtn');
  await game.tap('Modle');
  await game.see('startBtn');
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
});

test('whatever changes has another address, and a second visit loads the page alone', async () => {
  await game.page.context().setOffline(false);
  const again = await game.openTab();
  await again.see('startBtn');
  expect((await filesOf(again)).filter(({ bytes }) => bytes > 0)).toEqual([]);
  const loaded = (await filesOf(game)).filter(({ bytes }) => bytes > 0).map(({ name }) => name);
  expect(loaded.filter((name) => !/-[\w-]{8}\.\w+$/.test(name))).toEqual([]);
  // What index.html asks for ahead is what the game asks for.
  expect(loaded.length).toBe(new Set(loaded).size);
  await again.page.close();
});

test('a program that was lost on its way comes when the network is back', async () => {
  const page = await game.page.context().newPage();
  await page.route('**/assets/index-*.js', (route) => route.abort('connectionreset'), { times: 1 });
  await page.goto(game.page.url());
  await page.getByText('正在重新连接').waitFor();
  await page.waitForFunction(() => window.testStage?.root.numChildren > 0);
  await page.close();
});

test.each([
  ['cut off', (file: string) => truncateSync(file, Math.floor(statSync(file).size / 2))],
  ['missing', (file: string) => rmSync(file)],
])('a program that was %s when a browser stored it is there the next time', async (_, damage) => {
  const assets = resolve(TRIALS, 'dist/assets');
  const kept = resolve(TRIALS, 'kept');
  cpSync(assets, kept, { recursive: true });
  for (const name of readdirSync(assets).filter((one) => one.startsWith('index-'))) damage(resolve(assets, name));
  const { page } = game;
  const context = await page.context().browser()?.newContext();
  context?.setDefaultTimeout(120_000);
  const visit = async () => {
    const tab = await context?.newPage();
    await tab?.goto(page.url());
    return tab;
  };
  const first = await visit();
  await first?.locator('p').waitFor();
  await first?.close();
  cpSync(kept, assets, { recursive: true });
  await (await visit())?.waitForFunction(() => window.testStage?.root.numChildren > 0);
  await context?.close();
});

test('a new player waits for the physics with the first scene, for no letters yet, and hears that the line is lost', async () => {
  const device = await game.openDevice(size);
  await device.see('bingoBtn');
  await waitForAll(device);
  const files = (await filesOf(device)).map(({ name }) => name.replace(/.*\//, ''));
  const place = (start: string) => files.findIndex((name) => name.startsWith(start));
  expect(place('physics-')).toBeGreaterThan(0);
  expect(place('physics-')).toBeLessThan(place('font-'));

  const told = (isLost: boolean) =>
    device.page.waitForFunction((wanted) => {
      const label = window.testStage.topmost('txtjd') ?? {};
      return String(Reflect.get(label, 'text')).startsWith('网络已断开') === wanted;
    }, isLost);
  await device.page.route('**/atlases-*', (route) => route.abort('internetdisconnected'));
  await device.reload(() => device.page.reload());
  await told(true);
  await device.page.unrouteAll();
  await told(false);
  await device.page.close();
});

test('who comes while a version is half uploaded, or half withdrawn, can play the next whole one', async () => {
  const [site, next, content] = ['dist', 'next', 'content'].map((name) => resolve(TRIALS, name));
  const upload = (...files: string[]) => {
    for (const file of files) cpSync(resolve(next, file), resolve(site, file), { recursive: true });
  };
  // Another version lies there, whose station this one can't read.
  rmSync(next, { recursive: true, force: true });
  renameSync(site, next);
  cpSync('build/content', content, { recursive: true });
  writeFileSync(resolve(content, 'Resources/Conventional/Mian.glb'), 'Another version');
  await build({ logLevel: 'warn', publicDir: content, build: { outDir: site }, plugins: [hashedFiles(content)] });

  upload('index.html', 'index.html.br', 'assets');
  const device = await game.openDevice(phone);
  await device.see('startBtn');
  await device.tap('startBtn');
  await device.see('Ent');
  expect(await device.read('title', 'text')).toBe('模式场景资源加载失败！');
  upload('.');
  await device.reload(() => device.page.reload());
  await device.see('startBtn');
  await device.tap('startBtn');
  await device.see('imgJoystickBar');
});
