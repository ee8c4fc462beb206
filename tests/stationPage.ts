import { type PageOptions, StagePage } from './page';
import { settled } from './settled';

declare global {
  interface Window {
    play(frames: number): Promise<void>;
  }
}

const PLAY = `
import { timer } from '/src/engine/index.ts';
window.play = async (frames) => {
  for (const end = timer.frame + frames; timer.frame < end; ) await new Promise(requestAnimationFrame);
};`;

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
  await game.page.addScriptTag({ type: 'module', content: tools + PLAY });
  await game.page.waitForFunction(() => window.play !== undefined);
  await play(game, 20);
  return game;
}

/** Waits until so many frames of the game have passed, however long they take. */
export const play = (game: StagePage, frames: number) => game.page.evaluate((count) => window.play(count), frames);
