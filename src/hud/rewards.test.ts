/*
 * Tests that a reward is already in storage while its window is still open, and that closing the
 * window adds nothing more. A table holds the ways of earning, and one parametrised test runs them
 * all: it prepares the state, saves it, counts what the player has, claims, loads the storage back
 * over the running game and compares the gain with what the window listed. The order matters,
 * since a preparation that came after the save would be undone by the load.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap } from '../../tests/adapter';
import { makeStation, place } from '../../tests/station';
import { EventCenter } from '../base/EventCenter';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import { GameStorage } from '../core/GameStorage';
import { ItemData } from '../core/ItemData';
import { Mailbox } from '../core/Mailbox';
import { OwedRewards } from '../core/OwedRewards';
import { PackageManager } from '../core/PackageManager';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { CreateState } from '../create/CreateState';
import { CreateStorage } from '../create/CreateStorage';
import { CreateActionType } from '../create/tables/CreateActionType';
import { engine, stage } from '../engine';
import { FriendModel } from '../friends/FriendModel';
import { CmpFriendWork } from '../friends/work/CmpFriendWork';
import { componentTable } from '../game/tables/componentTable';
import { ScreenTable } from '../game/tables/ScreenTable';
import { GetSDK } from '../platform/GetSDK';
import { CollectionManager } from '../progression/collections/CollectionManager';
import { ActivityData } from '../progression/festival/ActivityData';
import { BonusRewardData } from '../progression/offers/BonusRewardData';
import { ReceiveData } from '../progression/rewards/ReceiveData';
import { SignConfig } from '../progression/rewards/SignConfig';
import { ShopConfig } from '../progression/shop/ShopConfig';
import { ShopManager } from '../progression/shop/ShopManager';
import { SkinConfig } from '../progression/skins/SkinConfig';
import { SkinUnlockType } from '../progression/skins/tables/SkinUnlockType';
import { TaskConfig } from '../progression/tasks/TaskConfig';
import { TaskManager } from '../progression/tasks/TaskManager';
import type { BuildingSystem } from '../station/BuildingSystem';
import { ComponentFactory } from '../station/ComponentFactory';
import { earnClearance } from '../world/ruins/earnClearance';
import { GetRewardsView } from './GetRewardsView';

const FIRST_TASK = 530;
const RANDOM_GOOD = 13;

/**
 * Set anew at the start of each test. The entries of the table below read it when their claim
 * runs, not when the table is built, so it may still be unset at that point.
 */
let station: BuildingSystem;

beforeEach(() => {
  clearStage();
  startAdapter();
  ComponentFactory.Table = componentTable;
  Screens.Table = ScreenTable;
  vi.spyOn(GetSDK(), 'ShowVideoAd').mockImplementation((_spot, done) => done(true, false));
});
afterEach(() => {
  vi.restoreAllMocks();
});

/**
 * Looked up afresh on each call, as views come and go while a test runs.
 */
const rewards = () => stage.views.filter((view) => view instanceof GetRewardsView);

/**
 * A missing button ends the test with the button's name instead of passing undefined on to the
 * tap.
 */
const tapOn = (name: string) => tap(stage.topmost(name) ?? expect.fail(name));

function showGuide(step: number) {
  GameData.guideStep = step;
  Screens.Open('GameGuideNewView');
  engine.step(2);
}

/** How much of each thing the player has, wherever it is kept. */
function belongings(): Map<number, number> {
  // The cell of the grab tool is copied with a Num of 1, so the tool counts as one thing whatever
  // its own Num says. An empty cell becomes Id 0 with a count of 0 unless it has a Num.
  const { ItemArray, PackageAllItemArray, grabToolCell } = PackageManager;
  const carried = [...ItemArray, ...PackageAllItemArray, { ...grabToolCell, Num: 1 }];
  const things = [
    ...carried.map(({ Itemid, Num }) => new ItemData(Itemid ?? 0, Num ?? 0)),
    ...Mailbox.Mails.flatMap(({ Items }) => Items),
    ...GameData.FragmentArray.map(({ Id, Num }) => new ItemData(Id, Num)),
    new ItemData(ItemId.Gold, GameData.Gold),
  ];
  // A Map keeps the last entry of an Id, so the sums are right only if the merged list names each
  // Id once.
  return new Map(PackageManager.ResetGiftArray(things).map(({ Id, Num }) => [Id, Num]));
}

/** Each opens the window with its reward; `isSpent` says that there is no second one. */
const ways: Record<string, { begin?: () => void; claim: () => void; isSpent?: () => boolean }> = {
  'a main task': {
    begin: () => {
      // The whole list is replaced, which leaves this one task with its award not yet taken.
      TaskManager.nTaskProgressList = [{ Id: FIRST_TASK, CompleteNum: 4, IsGetAward: false }];
    },
    claim: () => {
      Screens.Open('TaskView');
      tapOn('adBtn');
    },
    // A task without progress after loading gives undefined here, which counts as not spent and
    // fails the test.
    isSpent: () => TaskManager.Ins.GetTaskProgress(FIRST_TASK)?.IsGetAward === true,
  },
  "a festival's task": {
    begin: () => {
      ActivityData.EveryTask = { Id: 21, CompleteNum: 99, IsGetAward: false };
    },
    claim: () => {
      const [task] = TaskConfig.TaskTable;
      // The first row of the table lends its other fields. Its Id is changed to that of the
      // prepared progress, and the target of 1 lies well below the 99 done.
      TaskManager.Ins.GetAchievementRewards({ ...task, Id: 21, TargetNum: 1 }, true);
    },
    isSpent: () => ActivityData.EveryTask.IsGetAward,
  },
  'the sign-in': {
    claim: () => {
      Screens.Open('SignView');
      tapOn('thanksBtn');
    },
    isSpent: () => !SignConfig.isDue && GameData.GetDailyDays === 1,
  },
  'a collection': {
    begin: () => {
      // Marks every piece of every set as found, in new arrays, so that the first set can be
      // claimed.
      CollectionManager.CollectionItemArray = CollectionManager.CollectionItemArray.map((set) => set.map(() => true));
    },
    claim: () => {
      const [first] = Screens.Open('CollectionView').collectionList.cells;
      tap(first.parts.receiveBtn);
    },
    isSpent: () => CollectionManager.CollectionArray.includes(true),
  },
  'the wheel': {
    claim: () => {
      Screens.Open('TurntableView');
      tapOn('ticketBtn');
      // Waits for the wheel for at most 30 rounds of 60 steps, 1800 in all, and stops as soon as
      // the window is there. If it does not come, reading the window in the test fails.
      for (let second = 0; second < 30 && rewards().length === 0; second++) engine.step(60);
    },
    isSpent: () => ReceiveData.TurnTableNow === 1 && GameData.TurnTableArray.includes(false),
  },
  "the shop's draw": {
    claim: () => ShopManager.VideoBuyGood(ShopConfig.GetGoodInfoById(RANDOM_GOOD) ?? expect.fail()),
    isSpent: () => ShopManager.GetShopFreeGoodUsedCount(RANDOM_GOOD) === 1,
  },
  'fragments of a skin': {
    claim: () => {
      const view = Screens.Open('SkinView');
      // The place in the table is used as the place in the list, so both have to be in the same
      // order.
      tap(view.skinList.cells[SkinConfig.SkinTable.findIndex(({ Unlock }) => Unlock === SkinUnlockType.Ad)]);
      tapOn('adBtn');
    },
  },
  'the better grab tool': {
    begin: () => {
      // A minute ahead, so the time has not run out when the view opens.
      BonusRewardData.JetDisappearTime = Date.now() + 60_000;
    },
    claim: () => {
      Screens.Open('ForeverJetView');
      tapOn('bingoBtn');
    },
    isSpent: () => BonusRewardData.JetDisappearTime === 0,
  },
  "the guide's grab tool": {
    claim: () => showGuide(46),
    isSpent: () => GameData.guideStep === 47,
  },
  "the guide's blocks": {
    claim: () => showGuide(26),
    // A restart shows the steps before it again.
    isSpent: () => {
      showGuide(26);
      return rewards().length === 0;
    },
  },
  'a page of help': {
    claim: () => {
      Screens.Open('HelpOne1View', new ItemData(ItemId.Gold, 30));
      tapOn('backBtn');
      // The window with the reward is looked for right after the claim, so these steps have to be
      // enough for it to appear.
      engine.step(200);
    },
  },
  'a chest that was caught': {
    claim: () => {
      Screens.Open('ChestWindowView', [new ItemData(ItemId.Starstone, 3)]);
      tapOn('openBtn');
    },
    isSpent: () => GameData.ChestFreeNum === 2,
  },
  'a ruin': {
    claim: () => {
      GameRoot.Ins.TranscriptId = 10011;
      // The argument is worked out before the screen opens, so what was earned is settled by then,
      // with the id from the line above.
      Screens.Open('ClearanceView', earnClearance());
      tapOn('thanksBtn');
    },
    isSpent: () => OwedRewards.Unclaimed.length === 0,
  },
  'materials for a repair': {
    claim: () => {
      const rocket = place(station, ItemId.Rocket, 9, 1, 9);
      rocket.OnClickBuilding?.();
      tapOn('adBtn');
    },
  },
  "a friend's first hurry": {
    claim: () => {
      const sorter = place(station, ItemId.OreSorter, 9, 1, 9);
      // Narrows the type for the calls below, and stops with a clear message if the building has
      // another component.
      if (!(sorter.mComponent instanceof CmpFriendWork)) throw new Error('Nobody can work there');
      sorter.mComponent.Start(FriendModel.F2);
      tap(Screens.Open('InteractBuildView', sorter.mComponent).speedBtn);
    },
  },
  'a raid': {
    claim: () => {
      Screens.Open('EndPVPView');
      tapOn('openBtn');
      engine.step(20);
    },
  },
  'building much': {
    begin: () => CreateState.SetAchievementNum(CreateActionType.Build, 13),
    claim: () => {
      const [first] = Screens.Open('CreateAchievementView').achievementList.cells;
      tap(first.parts.getImg);
    },
    isSpent: () => CreateState.AchievementIsFinish(1),
  },
};

// Makes one test per entry. The name fills the %s, and the function needs only the second value.
test.each(Object.entries(ways))(
  'who is killed before the reward for %s has left the screen has it, once',
  async (_, way) => {
    station = makeStation();
    CreateStorage.Load();
    way.begin?.();
    // Puts the prepared state into storage, or the load further down would bring back a state
    // without it.
    GameStorage.Save();
    CreateStorage.Save();
    const before = belongings();
    way.claim();
    // Takes the first such window. Without one it is undefined, and the next line throws.
    const [window] = rewards();
    const shown = window.listItems.array.flatMap((item) => ItemData.check(item) ?? []);
    // Lets microtasks that the claim has queued run before the storage is read. The engine is not
    // stepped, so the window has no time to go on.
    await Promise.resolve();

    // The next start finds what was written by then.
    GameStorage.Load();
    CreateStorage.Load();
    // The difference from the count before the claim, without what stayed the same: 100 gold
    // before and 130 now give one pair with 30.
    const gained = () =>
      [...belongings()].map(([Id, Num]) => [Id, Num - (before.get(Id) ?? 0)]).filter(([, Num]) => Num !== 0);
    const expected = shown.map(({ Id, Num }) => [Id, Num]);
    // Both lists are sorted by the same text order, so only their content counts. The window has
    // to list an Id once, since the gain has one pair for each.
    expect(gained().sort()).toEqual(expected.sort());
    // Entries without isSpent give undefined, which passes; only a plain false fails.
    expect(way.isSpent?.()).not.toBe(false);
    EventCenter.Ins.event(EventCenter.kCloseUI);
    engine.step(100);
    // The same gain as before shows that neither the closing nor the steps after it hand the
    // reward out again.
    expect(gained().sort()).toEqual(expected.sort());
  },
);
