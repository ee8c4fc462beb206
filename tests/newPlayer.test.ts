import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { EventCenter } from '../src/base/EventCenter';
import { SceneType } from '../src/base/SceneType';
import { GameData } from '../src/core/GameData';
import { CreateState } from '../src/create/CreateState';
import { engine, stage, touchInput } from '../src/engine';
import type { ChooseRoleEntity } from '../src/frontend/ChooseRoleEntity';
import type { ChooseRolesScene } from '../src/frontend/ChooseRolesScene';
import { GameModeView } from '../src/frontend/screens/GameModeView';
import type { GameRoleView } from '../src/frontend/screens/GameRoleView';
import { GameStoryView } from '../src/frontend/screens/GameStoryView';
import type { Game } from '../src/game/Game';
import { GetSDK } from '../src/platform/GetSDK';
import { ReceiveData } from '../src/progression/rewards/ReceiveData';
import { tap, tipTexts } from './adapter';
import { playUntil, startWith } from './game';

let root: Game;

beforeAll(async () => {
  root = await startWith();
  await playUntil(() => root._ChooseRolesScene?.mRoleUI !== undefined);
});

afterEach(() => vi.useRealTimers());

describe('the choice of a role', () => {
  let scene: ChooseRolesScene;
  let view: GameRoleView;
  let man: ChooseRoleEntity;
  let woman: ChooseRoleEntity;

  beforeAll(() => {
    const { _ChooseRolesScene: current } = root;
    if (!current?.mRoleUI || !current.ChooseRole_M || !current.ChooseRole_W) throw new Error('The scene is not whole');
    scene = current;
    ({ mRoleUI: view, ChooseRole_M: man, ChooseRole_W: woman } = current);
  });

  function press({ mModle }: ChooseRoleEntity) {
    const chest = mModle.worldPosition;
    chest.y += 1;
    const point = scene.mCamera?.worldToStage(chest);
    if (!point) throw new Error('No camera');
    const { x, y } = stage.toScreen(point);
    touchInput.down(1, x, y);
    touchInput.up(1, x, y, false);
  }
  const front = () =>
    [man, woman].map(
      ({ mModle, EndPot }) => mModle.position.distanceTo(EndPot?.worldPosition ?? mModle.position) < 0.01,
    );

  test('a tap brings the other one to the front', () => {
    const name = view.nameInput.text;
    expect(name).not.toBe('');
    press(man);
    expect([scene.SelectPlayerId, scene.isSelect, view.bingoBtn.disabled]).toEqual([1, false, false]);

    press(woman);
    expect([scene.SelectPlayerId, scene.isSelect, view.bingoBtn.disabled]).toEqual([2, true, true]);
    engine.step(10);
    press(man);
    expect(scene.SelectPlayerId).toBe(2);
    while (scene.isSelect) engine.step();
    expect(view.bingoBtn.disabled).toBe(false);
    engine.step(90);
    expect(front()).toEqual([false, true]);
    expect([view.boysm.left, view.girlsm.right, view.nameInput.text]).toEqual([-400, 20, name]);
  });

  test.each([
    ['', '名字不可为空'],
    ['星际旅行者一号', undefined],
    ['星际旅行者十二号', '名字过长'],
    ['🚀🚀🚀🚀', '名字过长'],
    ['加微信聊', '涉嫌违规！请重新输入'],
  ])('the name "%s": %s', (name, refusal) => {
    const enter = vi.spyOn(root, 'createModeUI').mockImplementation(() => {});
    view.nameInput.text = name;
    view.confirm();
    expect([tipTexts().at(-1), enter.mock.calls.length]).toEqual([refusal, refusal ? 0 : 1]);
    enter.mockRestore();
    engine.step(200);
  });

  test('who was chosen is remembered, and leads to the modes', () => {
    view.nameInput.text = '阿舟';
    view.confirm();
    expect([GameData.SelectPlayerId, GameData.SkinNowId, GetSDK().sex, GetSDK().nickname]).toEqual([2, 2, 2, '阿舟']);
    expect(GameData.GetSkinUnlock(2)).toBe(true);
    expect([root._ChooseRolesScene, view.destroyed, GameModeView.Ins.visible]).toEqual([undefined, true, true]);
  });
});

test('what can be had a few times a day comes back on a later day', () => {
  const counts = () => [GameData.GoldNum, ReceiveData.TurnTableNow, GameData.ChestFreeNum, CreateState.GiftOutNum];
  const enterOn = (day: string) => {
    vi.useFakeTimers({ now: new Date(`${day}T12:00:00`), toFake: ['Date'] });
    GameData.GoldNum = ReceiveData.TurnTableNow = GameData.ChestFreeNum = CreateState.GiftOutNum = 1;
    root.createModeUI();
    return [GameData.MoneyDay, ...counts()];
  };
  expect(enterOn('2040-02-29')).toEqual(['20400229', 0, 0, 3, 0]);
  expect(enterOn('2040-02-29')).toEqual(['20400229', 1, 1, 1, 1]);
  expect(enterOn('2040-02-28')).toEqual(['20400229', 1, 1, 1, 1]);
  expect(enterOn('2040-03-01')).toEqual(['20400301', 0, 0, 3, 0]);
});

test.each([
  ['after the film', true, 0, 6.25],
  ['without a film', false, 0, 19.25],
  ['while the station is long in coming', false, 15, 21.25],
])('the story %s', async (_when, played, arrival, seconds) => {
  GameData.isLookStory = 0;
  let isOver = false;
  EventCenter.Ins.on(EventCenter.kPlayGameStoryIsOver, root, () => {
    isOver = GameData.isLookStory === 1;
  });
  const story = new GameStoryView(played);
  story.onEnter();
  await playUntil(() => story.cartonBox.destroyed || story.cartonBox.visible);
  let frames = 0;
  while (!isOver && frames < 2000) {
    expect(GameData.isLookStory).toBe(0);
    if (frames === arrival * 60) story.arrive();
    engine.step();
    frames++;
  }
  EventCenter.Ins.offAllCaller(root);
  expect(Math.abs(frames / 60 - seconds)).toBeLessThan(0.08);
});

test('on the first visit nothing drifts past until the guide speaks of it', async () => {
  root.onEnterSpaceAreaScene();
  await playUntil(() => root._ModleLevelScene?.isInit === true);
  expect(root._ModleLevelScene?.FloatingMgr?.FloatingList).toHaveLength(0);
});

test('who picks create mode and a map stands on its floor', async () => {
  root.createModeUI();
  GameModeView.Ins.Mode2Btn();
  GameModeView.Ins.StartBtn();
  engine.step(2);
  const join = stage.topmost('joinBtn');
  if (!join) throw new Error('No map to enter');
  tap(join);
  await playUntil(() => root._ModleLevelScene?.isInit === true);
  expect([root._ModleLevelScene?.mType, CreateState.GiftOutNum]).toEqual([SceneType.Create, 1]);
  expect(root._ModleLevelScene?.BuildingSys?.getBuildingCountByConfigID(1101)).toBe(121);
});
