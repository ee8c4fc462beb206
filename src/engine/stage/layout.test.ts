import { expect, expectTypeOf, test } from 'vitest';
import { timer } from '../time';
import { type Button, defineLayout, keys, type Label, stage, touchInput } from '.';

const SampleUI = defineLayout('SampleUI', {
  type: 'View',
  props: { left: 0, right: 0, top: 0, bottom: 0, width: 1334, height: 750 },
  child: [
    {
      type: 'Image',
      props: { var: 'frame', skin: 'subpkg/GameUI/frame.png', right: 10, centerY: 0, width: 200, height: 100 },
    },
    { type: 'Button', props: { var: 'closeBtn', x: 5, y: 5, width: 40, height: 40, label: 'X' } },
    {
      type: 'List',
      props: { var: 'itemList', x: 100, y: 300, repeatX: 3, repeatY: 2, spaceX: 10, spaceY: 10 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 50, height: 50 },
          child: [{ type: 'Label', props: { name: 'countLabel', fontSize: 20 } }],
        },
      ],
    },
  ],
  animations: [{ name: 'fade', nodes: [{ target: 'frame', keyframes: { alpha: keys([0, 1], [10, 0]) } }] }],
});

test('a layout gives its controls, cells and timelines as typed fields', () => {
  const view = new SampleUI();
  expectTypeOf(view.closeBtn).toEqualTypeOf<Button>();
  view.itemList.renderHandler = (cell, index) => {
    expectTypeOf(cell.parts.countLabel).toEqualTypeOf<Label>();
    cell.parts.countLabel.text = String(index);
  };
  view.itemList.array = [1, 2, null, 4, 5];
  expect(view.itemList.cells.map((cell) => cell.parts.countLabel.text)).toEqual(['0', '1', '2', '3', '4']);
  expect(view.itemList.getCell(4)).toMatchObject({ x: 60, y: 60 });
  expect(SampleUI.loadList).toEqual(['subpkg/GameUI/frame.png']);
  stage.addChild(view);
  view.fade.play();
  for (let i = 0; i < 5; i++) timer.advance(1000 / 60);
  expect(view.frame.alpha).toBeCloseTo(0.5);
  view.destroy();
  expect(view.frame.destroyed && view.destroyed).toBe(true);
  // @ts-expect-error a misspelt control doesn't compile
  view.closeButton;
  // @ts-expect-error nor does a property that the control hasn't got
  defineLayout('WrongUI', { type: 'View', child: [{ type: 'Image', props: { text: 'x' } }] });
});

test('taps reach the button, and the stage as well', () => {
  const view = stage.addChild(new SampleUI());
  const heard: string[] = [];
  for (const name of ['over', 'down', 'up', 'click', 'out'] as const) {
    view.closeBtn.events.on(name, view, () => heard.push(name));
  }
  stage.events.on('down', heard, () => heard.push('stage down'));
  touchInput.down(1, 20, 20);
  touchInput.up(1, 20, 20);
  expect(heard).toEqual(['over', 'down', 'stage down', 'up', 'click', 'out']);
  stage.events.offAllCaller(heard);
  view.destroy();
});

test('a screen that takes a name of the drawing itself is told so', () => {
  class Wrong extends SampleUI {
    uid = 7;
    filters = 3;
    emit() {}
    override destroy() {
      super.destroy();
    }
  }
  expect(() => stage.addChild(new Wrong())).toThrow('Wrong needs other names for: uid, filters, emit');
});
