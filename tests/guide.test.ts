import { expect, test } from 'vitest';
import { DeathType } from '../src/base/DeathType';
import { EventCenter } from '../src/base/EventCenter';
import { GuideStep } from '../src/base/GuideStep';
import { SceneType } from '../src/base/SceneType';
import { GameData } from '../src/core/GameData';
import { ItemData } from '../src/core/ItemData';
import { PackageManager } from '../src/core/PackageManager';
import { PlayerAttribute } from '../src/core/PlayerAttribute';
import { ItemId } from '../src/core/tables/ItemId';
import { type Control, engine, List, stage, timer, touchInput } from '../src/engine';
import type { Game } from '../src/game/Game';
import { GuideConfig } from '../src/guide/GuideConfig';
import { SubGuideManager } from '../src/guide/SubGuideManager';
import { SubGuideState } from '../src/guide/SubGuideState';
import { FirstGuideView } from '../src/guide/screens/FirstGuideView';
import { GameGuideNewView } from '../src/guide/screens/GameGuideNewView';
import { GetRewardsView } from '../src/hud/GetRewardsView';
import { ProduceItemPopView } from '../src/hud/ProduceItemPopView';
import { ProbeState } from '../src/progression/exploring/ProbeState';
import { SpaceAreaData } from '../src/progression/exploring/SpaceAreaData';
import { ForeverSwordView } from '../src/progression/offers/screens/ForeverSwordView';
import { TaskView } from '../src/progression/tasks/screens/TaskView';
import { TaskManager } from '../src/progression/tasks/TaskManager';
import { CmpProduce } from '../src/station/components/CmpProduce';
import { CmpRocket } from '../src/station/components/CmpRocket';
import { GameRepairView } from '../src/station/screens/GameRepairView';
import { ConfirmFireRocketView } from '../src/world/screens/ConfirmFireRocketView';
import { GameMapView } from '../src/world/screens/GameMapView';
import { GameTipView } from '../src/world/screens/GameTipView';
import { tap } from './adapter';
import { playUntil, startWith } from './game';
import { config } from './station';
import { act as doTask, fly, home } from './tasks';

/** What else opens is closed again. */
const KNOWN = [FirstGuideView, GetRewardsView, ProduceItemPopView, ForeverSwordView, TaskView, GameGuideNewView];

const find = (View: new (...args: never[]) => Control) => stage.views.find((view) => view instanceof View);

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

function fillPackage() {
  while (!PackageManager.GetPackageFull()) PackageManager.AddItem([new ItemData(ItemId.Axe, 1)]);
}

const middle = (control: Control) => control.toStagePoint({ x: control.width / 2, y: control.height / 2 });
const controlOf = (name: string) => {
  const control = stage.topmost(name);
  if (!control) throw new Error(`No ${name}`);
  return control;
};

/** What a player does who follows the guide, and touches nothing but the screen. */
async function act(root: Game) {
  const top = stage.views.findLast((view) => KNOWN.some((kind) => view instanceof kind));
  if (top instanceof GetRewardsView) tap(top.btn_confirm);
  // A tap may have met a thing in a reward.
  else if (top instanceof ProduceItemPopView) tap(top.btn_ok);
  else if (top instanceof ForeverSwordView) tap(top.backBtn);
  else if (top instanceof FirstGuideView) tap(top);
  else if (top instanceof TaskView) tap(top.bingoBtn.visible ? top.bingoBtn : top.backBtn);
  else if (top instanceof GameGuideNewView) {
    const hand = { x: top.mouseBox.x, y: top.mouseBox.y };
    swipe(top.mouseBox.visible ? hand : { x: stage.width / 2, y: stage.height / 2 });
  } else await play(root);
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
async function play(root: Game) {
  const ahead = { x: stage.width / 2, y: stage.height / 2 };
  // A tap may have opened some building's window.
  if (stage.hasWindow) {
    EventCenter.Ins.event(EventCenter.kCloseUI);
    return;
  }
  switch (GameData.guideStep) {
    case GuideStep.Walk: {
      const stick = middle(controlOf('imgJoystickBar'));
      swipe(stick, { x: stick.x, y: stick.y - 100 }, 20);
      break;
    }
    case GuideStep.BeatRaider:
      swipe(ahead);
      engine.step(60);
      break;
    case GuideStep.BeatTwo:
    case GuideStep.BeatBoss:
      for (const raider of [...(root._ModleLevelScene?.EnemyManager?.Enemys ?? [])]) {
        raider.Hit(99);
        // The player falls with the last of them.
        if (!root._ModleLevelScene?.EnemyManager?.HaveEnemy) PlayerAttribute.addHp(-200, DeathType.Monster);
      }
      engine.step(60);
      break;
    default:
      await goOn(root);
  }
}

/** The main tasks lead from one stage of the guide to the next, and by the last of them a new area is explored. */
async function goOn(root: Game) {
  if (root._ModleLevelScene?.mType !== SceneType.SpaceArea) {
    await home(root);
    return;
  }
  // There the guide waits until the player has looked around.
  if (GameData.CurSpaceAreaId === GuideConfig.AreaOfRift) return;
  const [task] = TaskManager.Ins.GetShowTaskList();
  const { CompleteNum = 0 } = TaskManager.Ins.GetTaskProgress(task.Id) ?? {};
  if (CompleteNum >= task.TargetNum) tap(controlOf('taskBox'));
  else if (task.Id === GuideConfig.TaskId1) build(ItemId.Block);
  else if (SpaceAreaData.GetSpaceAreaState(9003) === ProbeState.ProbeComplete) await fly(root, 9003);
  else await doTask(root, task);
}

const newPlayer = { SelectPlayerId: 1, SkinNowId: 1, isLookStory: 1, FirstHunger: false, AllowMusic: false };

test('whoever taps three times a second through the first fights strikes at once, still reads what is said, and sees the sword', async () => {
  const root = await startWith(newPlayer);
  await home(root);
  /** By what is stored while it shows: since when, and until when, it was seen. */
  const seen = new Map<string, [from: number, to: number]>();
  const look = () => {
    const top = stage.views.findLast((view) => KNOWN.some((kind) => view instanceof kind));
    const isSaid = top instanceof GameGuideNewView && (top.bubble.visible || top.balloon.visible);
    if (!isSaid && !(top instanceof GetRewardsView)) return;
    const name = `${isSaid ? 'words' : 'window'} ${GameData.guideStep}`;
    seen.set(name, [seen.get(name)?.[0] ?? timer.now, timer.now]);
  };
  timer.everyFrame(seen, look);
  for (let turn = 0; turn < 600 && GameData.guideStep < GuideStep.SeeSwordOffer; turn++) {
    engine.step(16);
    await act(root);
    await new Promise((next) => setImmediate(next));
  }
  timer.clear(seen);
  const ms = (name: string) => {
    const [from, to] = seen.get(name) ?? [0, 0];
    return Math.round(to - from);
  };
  const fights = ['words 10', 'words 13', 'words 18', 'words 20'].map(ms);
  expect([Math.min(...fights) >= 1450, Math.max(...fights) < 2000], `${fights}`).toEqual([true, true]);
  // The first tap on the first raider has struck it: nobody has to be told again.
  expect([seen.has('words 8'), seen.has('words 9')]).toEqual([true, false]);
  expect([ms('window 11') >= 650, ms('window 11') < 1200], `${ms('window 11')}`).toEqual([true, true]);
});

test('a new player is led from the first look to the rift, also when the game ends and all is lost at every step', async () => {
  const root = await startWith(newPlayer);
  await home(root);
  const seen = new Set<number>();
  for (let turn = 0; turn < 6000 && GameData.guideStep < GuideStep.End; turn++) {
    await act(root);
    engine.step(3);
    await new Promise((next) => setImmediate(next));
    // The first time that a step is stored, the game ends and begins again, and the player loses all that it carries.
    if (root._ModleLevelScene?.mType !== SceneType.SpaceArea || seen.has(GameData.guideStep)) continue;
    seen.add(GameData.guideStep);
    root.onEnterSpaceAreaScene();
    await home(root);
    engine.step(3);
    PackageManager.ResetAllSelf();
  }
  expect([GameData.guideStep, PlayerAttribute.Hp > 0]).toEqual([GuideStep.End, true]);
  expect(SubGuideManager.GuideST).toEqual([[SubGuideState.Finish, 2]]);
});

test('whoever left during the countdown of the first flight is led to the star map, and flies on', async () => {
  const flight = { guideStep: GuideStep.RepairRocket, RocketArriveProbeAreaList: [9001, 9002] };
  const root = await startWith({ ...newPlayer, ...flight });
  await home(root);
  await playUntil(() => find(GameGuideNewView)?.alpha === 1);
  engine.step(60);
  await act(root);
  await playUntil(() => find(GameMapView)?.alpha === 1);
  engine.step(60);
  swipe({ x: stage.width / 2, y: stage.height / 2 + 40 });
  await playUntil(() => find(ConfirmFireRocketView)?.alpha === 1);
  tap(controlOf('btn_confirm'));
  await playUntil(() => find(GameTipView) !== undefined);
  EventCenter.Ins.event(EventCenter.kCloseUI);
  await playUntil(() => find(GameGuideNewView) !== undefined);
  expect([GameData.CurSpaceAreaId, GameData.guideStep]).toEqual([9002, GuideStep.FlyOn]);
});

test('whoever comes back to the broken rocket and repairs it is told where it flies', async () => {
  const root = await startWith({ ...newPlayer, guideStep: GuideStep.RepairRocket });
  const rocket = (await home(root)).BuildingSys?.getBuildigByConfigId(ItemId.Rocket)?.mComponent;
  if (!(rocket instanceof CmpRocket)) throw new Error('No rocket');
  for (const { Id, Num } of rocket.materials.list) PackageManager.AddItem([new ItemData(Id, Num)]);
  rocket.OnOpenUI();
  await playUntil(() => find(GameRepairView)?.alpha === 1);
  tap(controlOf('putBtn'));
  tap(controlOf('repairBtn'));
  await playUntil(() => find(TaskView) !== undefined);
  expect(rocket.Level).toBe(1);
});

test('once the first blocks lie, wherever they do, a dot leads to their reward and no arrow to the pattern', async () => {
  const root = await startWith({ ...newPlayer, guideStep: GuideStep.BuildPattern });
  const scene = await home(root);
  const [task] = TaskManager.Ins.GetShowTaskList();
  const signs = () => [scene.BuildingSys?.GetEmpty() !== undefined, stage.topmost('taskDot') !== undefined];
  expect(signs()).toEqual([true, false]);
  for (let block = 0; block < task.TargetNum; block++) await doTask(root, task);
  const cross = () => find(TaskView)?.topmost('backBtn');
  await playUntil(() => cross() !== undefined);
  // What comes by itself takes no tap at once.
  engine.step(100);
  tap(cross() ?? stage.root);
  engine.step(2);
  expect([find(TaskView) === undefined, ...signs()]).toEqual([true, false, true]);
});

const begin = (bench: CmpProduce) => bench.StartCreate(bench.Config.Items[0], 0);
test.each([
  ['could make something', () => {}, GuideStep.BuildWorkbench + 1],
  ['has begun something', begin, GuideStep.FreePlay],
  ['has no worker left', () => PlayerAttribute.changeProduceWorking(9), GuideStep.FreePlay],
  ['lacks materials, and room for them', () => fillPackage(), GuideStep.FreePlay],
])('the lesson at the workbench is only for who could make something there: one who %s', async (_, prepare, step) => {
  const root = await startWith({ ...newPlayer, CurSpaceAreaId: GuideConfig.AreaOfComets, guideStep: GuideStep.End });
  const scene = await home(root);
  const bench = scene.BuildingSys?.DoCreateBuiding({ x: 3, y: 1, z: -3 }, config(ItemId.Workbench)).mComponent;
  prepare(bench instanceof CmpProduce ? bench : expect.fail());
  GameData.AddTaskId(GuideConfig.TaskId6);
  GameData.guideStep = GuideStep.BuildWorkbench;
  await playUntil(() => GameData.guideStep !== GuideStep.BuildWorkbench);
  expect(GameData.guideStep).toBe(step);
});
