import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { StagePage } from './page';
import { calm, openStation, play } from './stationPage';

declare global {
  interface Window {
    /** Lets something happen after which a window opens by itself. */
    happen: Record<string, () => void>;
    /** ms of play for which a button is seen before it takes its first tap. */
    watch(button: string): Promise<number>;
  }
}

const SCRIPT = `
import { EventCenter } from '/src/base/EventCenter.ts';
import { LevelScene } from '/src/core/LevelScene.ts';
import { PlayerAttribute } from '/src/core/PlayerAttribute.ts';
import { stage, timer } from '/src/engine/index.ts';
import { BonusRewardData } from '/src/progression/offers/BonusRewardData.ts';
import { CatchRewards } from '/src/world/floats/CatchRewards.ts';
import { FloatConfig } from '/src/world/floats/FloatConfig.ts';

const level = () => LevelScene.Ins;
window.happen = {
  raid: () => level().Raids.HelpEnemy(),
  'end of the raid': () => level().EnemyManager.Enemys.slice().forEach((raider) => raider.Hit(10000)),
  'a task is done': () => {
    for (let block = 0; block < 4; block++) EventCenter.Ins.event(EventCenter.kGenMakeBuilding, 1101);
  },
  death: () => PlayerAttribute.addHp(-1000),
  'a chest is caught': () => new CatchRewards(level()).give({ mFloatCfg: FloatConfig.intervalFloating[0] }),
  'energy for the gravity gun is full': () => {
    BonusRewardData.JetTrialTime = 600;
    level().mLevelUI.jetBox.visible = true;
    EventCenter.Ins.event(EventCenter.kGetJetTime);
  },
  hunger: () => {
    PlayerAttribute.addSatiety(100);
    PlayerAttribute.addSatiety(-90);
  },
  'the grab tool is taken': () => level().mLevelUI.hotBar.takeGrabTool(),
};
window.watch = (name) => new Promise((tell) => {
  const watcher = {};
  timer.everyFrame(watcher, () => {
    const button = stage.topmost(name);
    if (!button || stage.windowOf(button).alpha === 0) return;
    timer.clear(watcher);
    const seen = timer.now;
    button.events.on('click', watcher, () => tell(timer.now - seen));
  });
});
`;

let game: StagePage;

const happen = (...what: string[]) =>
  game.page.evaluate((names) => {
    for (const name of names) window.happen[name]();
  }, what);

beforeAll(async () => {
  game = await openStation(SCRIPT);
});

afterAll(() => game.close());
beforeEach(() => calm(game));

test.each([
  { what: 'a task is done', button: 'bingoBtn', hold: 600 },
  { what: 'a chest is caught', button: 'openBtn', hold: 600 },
  { what: 'energy for the gravity gun is full', button: 'trialBtn', hold: 600 },
  { what: 'death', button: 'useBtn', hold: 1500 },
])('whoever taps on as $what opens nothing with it for $hold ms', async ({ what, button, hold }) => {
  await happen('the grab tool is taken');
  if (hold === 1500) await happen('raid');
  const watched = game.page.evaluate((name) => window.watch(name), button);
  await happen(what);
  await game.see(button);
  let time = 0;
  void watched.then((ms) => {
    time = ms;
  });
  while (time === 0) await game.tap(button);
  expect(time).toBeGreaterThan(hold - 17);
});

test('the warning of hunger waits for the end of a raid, and until the backpack is closed', async () => {
  await happen('raid', 'hunger');
  await play(game, 30);
  expect(await game.read('des1Label', 'text')).toBeUndefined();
  await game.tap('packageBtn');
  await happen('end of the raid');
  await play(game, 30);
  expect(await game.read('des1Label', 'text')).toBeUndefined();
  // Its pictures may still be on their way.
  while (await game.read('backBtn', 'name')) await game.tap('backBtn');
  await game.see('des1Label');
  expect(game.errors).toEqual([]);
});
