import { spawnSync } from 'node:child_process';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';
import { settled } from './settled';

let game: StagePage;

beforeAll(async () => {
  const build = spawnSync(process.execPath, ['tools/build.mjs'], { encoding: 'utf8' });
  if (build.status !== 0) throw new Error(build.stdout + build.stderr);
  game = await StagePage.openSite({
    width: 667,
    height: 375,
    saved: { GameSave_vorlenia: JSON.stringify(settled) },
  });
}, 600_000);

afterAll(() => game.close());

/** What has come over the network so far. */
const traffic = () =>
  game.page.evaluate(() => {
    const files = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming);
    return { requests: files.length, megabytes: files.reduce((sum, file) => sum + file.transferSize, 0) / 1e6 };
  });

test('the website leads to the station, and a phone need not wait long for it', async () => {
  await game.see('startBtn');
  expect((await traffic()).megabytes).toBeLessThan(5);
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
  const { requests, megabytes } = await traffic();
  expect(requests).toBeLessThan(80);
  expect(megabytes).toBeLessThan(8);
  expect(game.errors).toEqual([]);
});

test('who has been at the station comes back to it without a network', async () => {
  await game.page.context().setOffline(true);
  await game.tap('settingBtn');
  await game.tap('Modle');
  await game.see('startBtn');
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
});
