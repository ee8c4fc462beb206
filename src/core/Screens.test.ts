import { beforeEach, expect, test } from 'vitest';
import { EventCenter } from '../base/EventCenter';
import { type Control, stage, View } from '../engine';
import { AdapterTable } from '../game/tables/AdapterTable';
import { meetHost } from '../platform/GetSDK';
import { Screens } from './Screens';

const paid: unknown[] = [];

class Window extends View {
  constructor(readonly shown?: unknown) {
    super();
  }

  onLeave() {
    paid.push(this.shown);
    Screens.Close(this);
  }
}

meetHost(AdapterTable);
const bus = EventCenter.Ins;
const open = () => Array.from({ length: stage.root.numChildren }, (_, index) => stage.root.getChildAt(index));
const shown = () => open().map((view: Control) => view instanceof Window && view.shown);

beforeEach(() => {
  for (const view of open()) view.destroy();
  paid.length = 0;
  Screens.Table = {
    GameLevelView: { View: Window, stays: true },
    ProduceItemPopView: { View: Window, event: EventCenter.kShowItemInfoPop },
    GameBuildView: { View: Window, alone: true },
  };
});

test("a second tap opens nothing, other things lie on top, and all but the scene's own close at once", () => {
  const bars: string[] = [];
  bus.on(EventCenter.kHideHpAll, bars, () => bars.push('hidden'));
  bus.on(EventCenter.kShowHpAll, bars, () => bars.push('shown'));
  Screens.Listen();
  Screens.Open('GameLevelView');
  for (const id of [1, 2, 2]) bus.event(EventCenter.kShowItemInfoPop, [id]);
  expect(shown()).toEqual([undefined, 1, 2]);
  bus.event(EventCenter.kCloseUI);
  bus.event(EventCenter.kCloseUI);
  expect([shown(), paid, bars]).toEqual([[undefined], [1, 2], ['hidden', 'hidden', 'shown']]);
});

test('of some screens there is never more than one', () => {
  for (const id of [1, 2]) Screens.Open('GameBuildView', id);
  expect([shown(), paid]).toEqual([[2], [1]]);
});

test('what tells more about something in a screen makes room for the next, and goes with the screen', () => {
  Screens.Table = { GameBuildView: { View: Window }, ProduceItemPopView: { View: Window, isNote: true } };
  const menu = Screens.Open('GameBuildView', 0);
  for (const id of [1, 2]) Screens.Open('ProduceItemPopView', id);
  expect(shown()).toEqual([0, 2]);
  menu.onLeave();
  expect(shown()).toEqual([]);
});
