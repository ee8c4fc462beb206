import '../../tests/save';
import { afterEach, expect, test, vi } from 'vitest';
import { EventCenter } from '../base/EventCenter';
import { ItemConfig } from '../core/ItemConfig';
import { ItemData } from '../core/ItemData';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { engine, stage } from '../engine';
import { GetItemTipView } from './GetItemTipView';
import { GetRewardsView } from './GetRewardsView';
import { ReceiveToasts } from './ReceiveToasts';

const [WOOD, STONE] = ItemConfig.ItemTables;

Screens.Table = { GetRewardsView: { View: GetRewardsView } };

afterEach(() => {
  while (stage.root.numChildren > 0) stage.root.getChildAt(0).destroy();
});

test('all rewards show at once up to five; more are scrolled through', () => {
  const widths = [1, 3, 5, 6].map((count) => {
    const rewards = Array.from({ length: count }, () => new ItemData(WOOD.Id, 1));
    return new GetRewardsView(rewards).listItems.width;
  });
  expect(widths).toEqual([140, 440, 740, 592]);
});

test('its things pop up within half a second, each a note higher; what is scrolled to later is just there', () => {
  const notes = vi.spyOn(SoundManager, 'PlayNote').mockImplementation(() => {});
  const rewards = Array.from({ length: 8 }, () => new ItemData(WOOD.Id, 1));
  const { listItems } = Screens.Open('GetRewardsView', rewards);
  const sizes = () => listItems.cells.slice(0, 4).map((cell) => cell.scaleX);
  expect(sizes()).toEqual([0, 0, 0, 0]);
  engine.step(31);
  expect([sizes(), notes.mock.calls]).toEqual([
    [1, 1, 1, 1],
    [[0], [1], [2], [3]],
  ]);
  listItems.scrollTo(7);
  engine.step();
  expect([sizes(), notes.mock.calls.length]).toEqual([[1, 1, 1, 1], 4]);
});

test('when it closes, it leads on once', () => {
  const leadOn = vi.fn(() => EventCenter.Ins.event(EventCenter.kCloseUI));
  Screens.Open('GetRewardsView', [new ItemData(WOOD.Id, 1)], leadOn);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  expect([leadOn.mock.calls.length, stage.root.numChildren]).toEqual([1, 0]);
});

test('what comes in together is told together, one item after the other', () => {
  const toasts = new ReceiveToasts();
  for (const [item, count] of [
    [WOOD, 2],
    [STONE, 1],
    [WOOD, 3],
  ] as const)
    toasts.add(new ItemData(item.Id, count));
  const shown: [string, number][] = [];
  for (let time = 0; time < 1000; time += 20) {
    toasts.onUpdate(20);
    const toast = stage.root.numChildren > 0 && stage.root.getChildAt(0);
    if (!(toast instanceof GetItemTipView)) continue;
    shown.push([toast.lab_numName.text, time]);
    toast.destroy();
  }
  expect(shown).toEqual([
    [`5 X ${WOOD.Name}`, 0],
    [`1 X ${STONE.Name}`, expect.closeTo(220, -2)],
  ]);
});
