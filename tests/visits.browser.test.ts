import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';

/** An entry and a leave each. */
const VISITS = 50;

const SCRIPT = `
import { GameRoot } from '/src/core/GameRoot.ts';
import { spaceRenderer } from '/src/engine/index.ts';

const frames = async (isSo) => {
  for (let frame = 0; frame < 3 || !isSo(); frame++) await new Promise(requestAnimationFrame);
};
window.visit = async (times) => {
  const root = GameRoot.Ins;
  for (let i = 0; i < times; i++) {
    root.onEnterSpaceAreaScene();
    await frames(() => root._ModleLevelScene?.isInit);
    root.createModeUI();
    await frames(() => true);
  }
  return { ...spaceRenderer.webgl.info.memory };
};`;

declare global {
  interface Window {
    visit(times: number): Promise<{ geometries: number; textures: number }>;
  }
}

let game: StagePage;

beforeAll(async () => {
  const save = { Version: 5, SelectPlayerId: 1, SkinNowId: 1, isLookStory: 1, guideStep: 95 };
  game = await StagePage.open('', { width: 200, height: 112, saved: { GameSave_vorlenia: JSON.stringify(save) } });
  await game.see('startBtn', 60000);
  await game.page.addScriptTag({ type: 'module', content: SCRIPT });
  await game.page.waitForFunction(() => 'visit' in window);
}, 90000);

afterAll(() => game.close());

test('a hundred changes of scene leave no picture, shape or memory behind', async () => {
  const session = await game.page.context().newCDPSession(game.page);
  const visit = async (times: number) => {
    const memory = await game.page.evaluate((count) => window.visit(count), times);
    // What is still being finished when the garbage is collected goes with the next collection.
    const sizes: number[] = [];
    for (let i = 0; i < 3; i++) {
      await session.send('HeapProfiler.collectGarbage');
      const { usedSize } = await session.send('Runtime.getHeapUsage');
      sizes.push(usedSize);
      await game.frames(10);
    }
    return { ...memory, megabytes: Math.min(...sizes) / 1e6 };
  };
  // Some things are made once, when they are first needed.
  const before = await visit(8);
  const after = await visit(VISITS);
  // Rare things that drift past are kept once they were seen.
  const few = VISITS / 5;
  expect(after.textures).toBeLessThan(before.textures + few);
  expect(after.geometries).toBeLessThan(before.geometries + few);
  expect(after.megabytes).toBeLessThan(before.megabytes + 3);
}, 400000);
