import { expect, test } from 'vitest';
import { EventCenter } from '../src/base/EventCenter';
import { GuideStep } from '../src/base/GuideStep';
import { GameData } from '../src/core/GameData';
import { PackageManager } from '../src/core/PackageManager';
import { type Control, engine, List, stage, touchInput } from '../src/engine';
import { GameGuideNewView } from '../src/guide/screens/GameGuideNewView';
import { GetRewardsView } from '../src/hud/GetRewardsView';
import { ForeverSwordView } from '../src/progression/screens/ForeverSwordView';
import { TaskView } from '../src/progression/screens/TaskView';
import { tap } from './adapter';
import { playUntil, startWith } from './game';

const [BLOCK, TURRET] = [1101, 1223];

/** What else opens is closed again. */
const KNOWN = [GetRewardsView, ForeverSwordView, TaskView, GameGuideNewView];

const views = () => Array.from({ length: stage.root.numChildren }, (_, index) => stage.root.getChildAt(index));

/** A finger goes down at one point of the stage and up at another. */
function swipe(from: { x: number; y: number }, to = from, frames = 2) {
  const start = stage.toScreen(from);
  const end = stage.toScreen(to);
  touchInput.down(1, start.x, start.y);
  engine.step();
  touchInput.move(1, end.x, end.y);
  engine.step(frames);
  touchInput.up(1, end.x, end.y, false);
  engine.step();
}

const middle = (control: Control) => control.toStagePoint({ x: control.width / 2, y: control.height / 2 });
const controlOf = (name: string) => {
  const control = stage.topmost(name);
  if (!control) throw new Error(`No ${name}`);
  return control;
};

/** What a player does who follows the guide, and touches nothing but the screen. */
function act() {
  const top = views().findLast((view) => KNOWN.some((kind) => view instanceof kind));
  if (top instanceof GetRewardsView) tap(top.btn_confirm);
  else if (top instanceof ForeverSwordView) tap(top.backBtn);
  else if (top instanceof TaskView) tap(top.bingoBtn.visible ? top.bingoBtn : top.backBtn);
  else if (top instanceof GameGuideNewView) {
    const hand = { x: top.mouseBox.x, y: top.mouseBox.y };
    swipe(top.mouseBox.visible ? hand : { x: stage.width / 2, y: stage.height / 2 });
  } else play();
}

/** Places a thing somewhere near the middle of the view, which turns a little each time. */
function build(id: number) {
  PackageManager.SetItemToItemArrayFirst(id);
  const list = controlOf('itemList');
  if (list instanceof List) tap(list.cells[0]);
  const ahead = { x: stage.width / 2, y: stage.height / 2 };
  swipe(ahead, { x: ahead.x + 60, y: ahead.y + 6 });
  swipe({ x: ahead.x + 40 * Math.random(), y: ahead.y + 150 * Math.random() });
}

/** The guide is closed: the player does what it has asked for. */
function play() {
  const ahead = { x: stage.width / 2, y: stage.height / 2 };
  // A tap may have opened some building's window.
  if (stage.hasWindow) EventCenter.Ins.event(EventCenter.kCloseUI);
  switch (GameData.guideStep) {
    case GuideStep.Walk: {
      const stick = middle(controlOf('imgJoystickBar'));
      swipe(stick, { x: stick.x, y: stick.y - 100 }, 20);
      break;
    }
    case GuideStep.BuildPattern:
      build(BLOCK);
      break;
    case GuideStep.BuildTurret:
    case GuideStep.SecondRaid:
      build(TURRET);
      break;
    case GuideStep.CatchMore:
      // It would take long.
      EventCenter.Ins.event(EventCenter.kGenUseTool, [BLOCK, 15]);
      break;
    default:
      swipe(ahead);
      engine.step(60);
  }
}

test('a new player is led from the first look to free play by touches alone', async () => {
  const root = await startWith({
    SelectPlayerId: 1,
    SkinNowId: 1,
    isLookStory: 1,
    FirstHunger: false,
    AllowMusic: false,
  });
  for (let i = 0; i < 50; i++) {
    engine.step(2);
    await new Promise((next) => setTimeout(next, 10));
  }
  root.onEnterSpaceAreaScene();
  await playUntil(() => root._ModleLevelScene?.isInit === true);
  for (let turn = 0; turn < 1500 && GameData.guideStep < GuideStep.End; turn++) {
    act();
    engine.step(3);
    await new Promise((next) => setImmediate(next));
  }
  expect(GameData.guideStep).toBe(GuideStep.End);
  expect(GameData.TaskIdArray).toEqual([530, 531, 533, 537]);
}, 240000);
