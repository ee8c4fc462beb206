import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startLevel } from '../../tests/level';
import { EventCenter } from '../base/EventCenter';
import { type Control, engine, loader, pictures, stage, touchInput, View } from '../engine';
import { AdapterTable } from '../game/tables/AdapterTable';
import { meetHost } from '../platform/GetSDK';
import { Screens } from './Screens';

const paid: unknown[] = [];

class Window extends View {
  constructor(readonly shown?: unknown) {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });
  }

  onLeave() {
    paid.push(this.shown);
    Screens.Close(this);
  }
}

meetHost(AdapterTable);
const bus = EventCenter.Ins;
const shown = () => stage.views.map((view: Control) => view instanceof Window && view.shown);

afterEach(() => vi.restoreAllMocks());
beforeEach(() => {
  for (const view of stage.views) view.destroy();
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

test.each([
  { held: 'a sword', isBiuBiu: false, frames: 90 },
  { held: 'the grab tool', isBiuBiu: true, frames: 36 },
])(
  'what comes by itself to a player with $held is not felt until it shows, nor tapped until it was seen',
  async ({ isBiuBiu, frames }) => {
    const scene = await startLevel();
    if (scene.mLevelUI) scene.mLevelUI.isBiuBiu = isBiuBiu;
    Screens.Table = { TaskView: { View: Window } };
    vi.spyOn(pictures, 'missing').mockReturnValue(['a.png']);
    let show = () => {};
    vi.spyOn(loader, 'load').mockImplementation((_, done) => {
      show = () => done?.(true);
    });
    const taps = { onView: 0, onWindow: 0 };
    vi.spyOn(scene, 'ShortDown').mockImplementation(() => void taps.onView++);
    const window = Screens.Bring('TaskView');
    window?.events.on('click', taps, () => taps.onWindow++);
    const tapMiddle = () => {
      touchInput.down(1, 667, 375);
      touchInput.up(1, 667, 375);
      return { ...taps };
    };
    const steer = () => {
      touchInput.down(2, 165, 560);
      touchInput.move(2, 165, 460);
      engine.step();
      const isWalking = scene.mPlayerEntity?.MoveDirection.length() === 1;
      touchInput.up(2, 165, 460);
      return isWalking;
    };
    engine.step(200);
    expect([tapMiddle(), Screens.areOpen]).toEqual([{ onView: 1, onWindow: 0 }, true]);

    show();
    engine.step(frames - 2);
    expect([tapMiddle(), steer()]).toEqual([{ onView: 1, onWindow: 0 }, true]);
    engine.step(2);
    expect([tapMiddle(), steer()]).toEqual([{ onView: 1, onWindow: 1 }, false]);
    scene.onUninit();
    vi.restoreAllMocks();
  },
);

test('what is about to come by itself comes at once to a player who calls for it', () => {
  Screens.Table = { TaskView: { View: Window } };
  vi.spyOn(loader, 'load').mockReturnValue();
  const missing = vi.spyOn(pictures, 'missing').mockReturnValue(['a.png']);
  const card = Screens.Bring('TaskView');
  expect([Screens.Bring('TaskView') === card, card?.visible]).toEqual([true, false]);
  missing.mockReturnValue([]);
  expect([Screens.Open('TaskView')?.visible, stage.views.length]).toEqual([true, 1]);
});
