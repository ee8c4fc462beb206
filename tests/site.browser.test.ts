import { spawnSync } from 'node:child_process';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';

let game: StagePage;

beforeAll(async () => {
  const build = spawnSync(process.execPath, ['tools/build.mjs'], { encoding: 'utf8' });
  if (build.status !== 0) throw new Error(build.stdout + build.stderr);
  const save = { Version: 5, SelectPlayerId: 1, SkinNowId: 1, isLookStory: 1, guideStep: 95 };
  game = await StagePage.openSite({
    width: 667,
    height: 375,
    saved: { GameSave_vorlenia: JSON.stringify(save) },
  });
}, 600_000);

afterAll(() => game.close());

test('the website leads to the station', async () => {
  await game.see('startBtn');
  await game.tap('startBtn');
  await game.see('imgJoystickBar');
  expect(game.errors).toEqual([]);
});
