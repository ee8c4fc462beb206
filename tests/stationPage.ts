import { type PageOptions, StagePage } from './page';
import type {} from './pages/stationTools';
import { settled } from './settled';

/** A small page with the game at the player's station. `tools` is a module of the test's own that runs there. */
export async function openStation(tools: string, options: PageOptions = {}): Promise<StagePage> {
  // So far out raids take their time.
  const save = { ...settled, FarId: 9004 };
  const saved = { GameSave_vorlenia: JSON.stringify(save) };
  const game = await StagePage.open('', { width: 400, height: 225, saved, ...options });
  await game.see('startBtn');
  await game.tap('mode1Btn');
  await game.tap('startBtn');
  await game.see('joyArea');
  await game.page.addScriptTag({ type: 'module', content: `import '/tests/pages/stationTools.ts';\n${tools}` });
  await game.page.waitForFunction(() => window.play !== undefined);
  await play(game, 20);
  return game;
}

/** Waits until so many frames of the game have passed, however long they take. */
export const play = (game: StagePage, frames: number) => game.page.evaluate((count) => window.play(count), frames);

/** Lets a test begin as the first one did, however the one before has ended. */
export const calm = (game: StagePage) => game.page.evaluate(() => window.calm());
