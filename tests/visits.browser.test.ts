import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';
import { settled } from './settled';
import { soon } from './soon';

/** An entry and a leave each. */
const VISITS = 50;

const SCRIPT = `
import { GameRoot } from '/src/core/GameRoot.ts';
import { engine, spaceRenderer } from '/src/engine/index.ts';

const frames = async (isSo) => {
  for (let frame = 0; frame < 3 || !isSo(); frame++) await new Promise(requestAnimationFrame);
};
const levels = [];
window.visit = async (times) => {
  const root = GameRoot.Ins;
  for (let i = 0; i < times; i++) {
    root.MOUSE_DOWNTIME = Date.now();
    root.onEnterSpaceAreaScene();
    await frames(() => root._ModleLevelScene?.isInit);
    levels.push(new WeakRef(root._ModleLevelScene));
    // The last one is left during a pause, in which nothing is tidied up.
    if (i === times - 1) engine.pause();
    root.createModeUI();
    await frames(() => true);
  }
  const { geometries, textures } = spaceRenderer.webgl.info.memory;
  return { geometries, textures };
};
window.countLevels = () => levels.filter((level) => level.deref()).length;
window.goOn = () => engine.resume();`;

declare global {
  interface Window {
    visit(times: number): Promise<{ geometries: number; textures: number }>;
    countLevels(): number;
    goOn(): void;
  }
}

let game: StagePage;

beforeAll(async () => {
  game = await StagePage.open('', { width: 200, height: 112, saved: { GameSave_vorlenia: JSON.stringify(settled) } });
  await game.see('startBtn');
  await game.page.addScriptTag({ type: 'module', content: SCRIPT });
  await game.page.waitForFunction(() => 'visit' in window);
});

afterAll(() => game.close());

test('a hundred changes of scene leave no picture, shape or level behind', async () => {
  const session = await game.page.context().newCDPSession(game.page);
  const visit = async (times: number) => {
    const memory = await game.page.evaluate((count) => window.visit(count), times);
    // What is still being finished when the garbage is collected goes with a later collection.
    const levelsLeft = async () => {
      await session.send('HeapProfiler.collectGarbage');
      return game.page.evaluate(() => window.countLevels());
    };
    await soon(async () => expect(await levelsLeft()).toBe(0));
    await game.page.evaluate(() => window.goOn());
    return memory;
  };
  // Some things are made once, when they are first needed.
  const before = await visit(8);
  const after = await visit(VISITS);
  // Rare things that drift past are kept once they were seen.
  const few = VISITS / 5;
  expect(after.textures).toBeLessThan(before.textures + few);
  expect(after.geometries).toBeLessThan(before.geometries + few);
}, 600_000);
