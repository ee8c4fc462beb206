import { expect, test } from 'vitest';
import { Button, Control, stage } from '../src/engine';
import { loadSave } from './save';

const layouts = import.meta.glob<Record<string, unknown>>('../src/*/**/ui/*UI.ts', { eager: true });

/** As on WeChat, in pixels of the phone. */
const MENU = { width: 97, height: 52 };

const buttonsIn = (control: Control): Control[] =>
  control instanceof Button
    ? [control]
    : Array.from({ length: control.numChildren }, (_, i) => control.getChildAt(i)).flatMap(buttonsIn);

/** The buttons of all screens that reach into the upper right corner. */
async function buttonsInCorner(): Promise<string[]> {
  const found: string[] = [];
  for (const UI of Object.values(layouts).flatMap(Object.values)) {
    if (typeof UI !== 'function' || !(UI.prototype instanceof Control)) continue;
    const view: Control = Reflect.construct(UI, []);
    stage.addChild(view);
    // Buttons are as large as their pictures.
    await new Promise(setImmediate);
    const atMenu = buttonsIn(view).filter((button) => {
      const { x } = button.toStagePoint({ x: button.width, y: 0 });
      const { y } = button.toStagePoint({ x: 0, y: 0 });
      return x > stage.width - MENU.width / stage.scale && y < MENU.height / stage.scale;
    });
    found.push(...atMenu.map(({ name }) => `${UI.name}.${name}`));
    view.destroy();
  }
  return found;
}

test("the host's own menu covers no button of any screen, on short phones and long ones", async () => {
  loadSave();
  for (const [width, height] of [
    [667, 375],
    [720, 360],
    [812, 375],
    [1024, 768],
  ]) {
    stage.resize(width, height, 1, undefined, MENU);
    expect([width, await buttonsInCorner()]).toEqual([width, []]);
  }
  stage.resize(667, 375, 1);
  expect((await buttonsInCorner()).length).toBeGreaterThan(20);
  stage.resize(1334, 750, 1);
});
