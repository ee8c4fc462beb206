import { DeathType } from '../../src/base/DeathType';
import { GuideStep } from '../../src/base/GuideStep';
import { GameData } from '../../src/core/GameData';
import { GameRoot } from '../../src/core/GameRoot';
import { ItemConfig } from '../../src/core/ItemConfig';
import { ItemData } from '../../src/core/ItemData';
import { LevelScene } from '../../src/core/LevelScene';
import { Mailbox } from '../../src/core/Mailbox';
import { PackageManager } from '../../src/core/PackageManager';
import { PlayerAttribute } from '../../src/core/PlayerAttribute';
import { Screens } from '../../src/core/Screens';
import { CreateState } from '../../src/create/CreateState';
import { CreateItemTable } from '../../src/create/tables/CreateItemTable';
import { type Control, engine, stage } from '../../src/engine';
import { CmpAirplane } from '../../src/friends/CmpAirplane';
import { FriendModel } from '../../src/friends/FriendModel';
import { CmpFriendWork } from '../../src/friends/work/CmpFriendWork';
import { ScreenTable } from '../../src/game/tables/ScreenTable';
import { GetSDK } from '../../src/platform/GetSDK';
import { CmpSpaceProbe } from '../../src/progression/exploring/CmpSpaceProbe';
import { SpaceAreaTable } from '../../src/progression/exploring/tables/SpaceAreaTable';
import { BonusRewardData } from '../../src/progression/offers/BonusRewardData';
import { RewardState } from '../../src/progression/tasks/RewardState';
import { PVPChallengeData } from '../../src/raids/PVPChallengeData';
import { PVPSeasonConfig } from '../../src/raids/PVPSeasonConfig';
import { BuildingConfig } from '../../src/station/BuildingConfig';
import type { BuildingEntity } from '../../src/station/BuildingEntity';
import { CmpBusinessman } from '../../src/station/components/CmpBusinessman';
import { CmpDefense } from '../../src/station/components/CmpDefense';
import { CmpGenerator } from '../../src/station/components/CmpGenerator';
import { CmpLifeSupport } from '../../src/station/components/CmpLifeSupport';
import { CmpLocker } from '../../src/station/components/CmpLocker';
import { CmpOxygenTotem } from '../../src/station/components/CmpOxygenTotem';
import { CmpProduce } from '../../src/station/components/CmpProduce';
import { CmpRocket } from '../../src/station/components/CmpRocket';
import { SlotOffer } from '../../src/station/screens/SlotPopupView';
import { TranscriptInfoTable } from '../../src/world/tables/TranscriptInfoTable';
import { NAME } from './longName';

type Table = typeof ScreenTable;
type ScreenName = keyof Table;
type Given<N extends ScreenName> = ConstructorParameters<Table[N]['View']>;
/** A screen that is made with nothing needs no line. */
type Samples = { readonly [N in ScreenName as [] extends Given<N> ? never : N]: () => Given<N> } & {
  readonly [N in ScreenName]?: () => Given<N>;
};

/** As long as a player may be called. */
const OWN_NAME = NAME.slice(0, 7);
/** Those whose names take most room. */
const THINGS = ItemConfig.ItemTables.toSorted((a, b) => b.Name.length - a.Name.length);
const some = (count: number) => THINGS.slice(0, count).map(({ Id }, index) => new ItemData(Id, 99_999 >> (index * 3)));

/** Far enough from all that stands at the station. */
let freePlace = 20;

/** The station's building of this id; one that it lacks is built. */
function building(id: number): BuildingEntity {
  const system = LevelScene.Ins?.BuildingSys;
  const config = BuildingConfig.GetBuildingConfigWithID(id);
  const found = system?.getBuildigByConfigId(id);
  if (found) return found;
  freePlace += 4;
  const built = config && system?.DoCreateBuiding({ x: freePlace, y: 1, z: 20 }, config);
  if (!built) throw new Error(`No building ${id}`);
  return built;
}

function component<C>(id: number, kind: abstract new (...args: never[]) => C): C {
  const { mComponent } = building(id);
  if (mComponent instanceof kind) return mComponent;
  throw new Error(`Building ${id} is no ${kind.name}`);
}

/** A machine that is whole. */
function whole<C extends { Level: number }>(machine: C): C {
  machine.Level ||= 1;
  return machine;
}

/** Where a note stands that belongs into the middle of its window: here it has none. */
function middle(): Control {
  const crosshair = stage.topmost('aimImg');
  if (!crosshair) throw new Error('No crosshair');
  return crosshair;
}

function broken(id: number): BuildingEntity {
  const one = building(id);
  one.Info.Damage = true;
  return one;
}

const inRuin = (): [] => {
  GameRoot.Ins.TranscriptId = TranscriptInfoTable[0].Id;
  return [];
};

/** What screens are opened with, to be looked at and to be checked. */
const samples: Samples = {
  GetRewardsView: () => [some(8)],
  GameBuildView: () => {
    // Enough for some, and not for others.
    PackageManager.AddItem([new ItemData(1101, 20), new ItemData(2006, 20)]);
    return [];
  },
  ProduceItemPopView: () => [2212],
  ChestWindowView: () => [some(4)],
  GameTipView: () => ['您已到达很远很远的星域'],
  GameRepairView: () => [component(1212, CmpRocket)],
  GameLockerView: () => [component(1221, CmpLocker)],
  ProduceView: () => [component(1218, CmpProduce)],
  SlotPopupView: () => [SlotOffer.SpeedUp, 3_600_000],
  InsufficientresourcePopView: () => [some(4)],
  PromptBoxView: () => ['背包已满，请先整理背包再来领取这些东西'],
  GameElectricityView: () => [component(1222, CmpGenerator)],
  ConfirmFireRocketView: () => [SpaceAreaTable[2]],
  GameOxygenView: () => [component(1006, CmpOxygenTotem)],
  GameMaintainView: () => [component(1210, CmpLifeSupport)],
  CannonView: () => [component(1225, CmpDefense)],
  AirplaneView: () => [component(1229, CmpAirplane)],
  AirplaneFriendView: () => [component(1229, CmpAirplane)],
  BuildDamageView: () => [broken(1204)],
  ExchangeView: () => [component(1501, CmpBusinessman)],
  FriendRepairView: () => [component(1603, CmpFriendWork)],
  InteractBuildView: () => [whole(component(1602, CmpFriendWork))],
  InteractBuildUpgradeView: () => {
    const machine = whole(component(1602, CmpFriendWork));
    return [machine, Screens.Open('InteractBuildView', machine)];
  },
  WorkDetailsView: () => [whole(component(1602, CmpFriendWork))],
  GuideFirstView: () => {
    // It begins by itself over the first such window.
    GameData.SetGuideFirst(2, 0);
    Screens.Open('InteractBuildView', whole(component(1602, CmpFriendWork)));
    return [];
  },
  GameSurveyView: () => [component(1209, CmpSpaceProbe)],
  TranscriptTipView: () => [TranscriptInfoTable[0]],
  RevengePVPView: () => [1, 'star0002', FriendModel.AbbreviationId(NAME)],
  TipPVPView: () => {
    PVPChallengeData.HitName = NAME;
    return [];
  },
  GetEquipView: inRuin,
  ClearanceView: () => [TranscriptInfoTable[0].GoItems],
  GameRebornView: () => [DeathType.Monster],
  HungerWarningView: () => {
    Object.assign(PlayerAttribute, { Satiety: 10, Hungry: true });
    return [0];
  },
  GameGuideNewView: () => {
    GameData.guideStep = GuideStep.CatchMore;
    return [];
  },
  MailView: () => {
    Mailbox.Mails = [1, 2, 3].map((hour) => ({
      IsCheck: hour === 1,
      Title: '太空商人的礼包奖励',
      nData: Date.now() - hour * 3_600_000,
      Items: some(4 + hour),
    }));
    return [];
  },
  GetEverydayTaskRewardView: () => [RewardState.CanGet, 1, some(4)],
  ForeverJetView: () => {
    BonusRewardData.JetDisappearTime = Date.now() + 3_600_000;
    return [];
  },
  ForeverSwordView: () => {
    BonusRewardData.SwordDisappearTime = Date.now() + 3_600_000;
    return [];
  },
  CollectStoriesView: () => [3011],
  CollectionTip1View: () => [3011, middle()],
  CollectionTip2View: () => [3011, middle()],
  FriendAdd1View: () => [{ uid: 'star0002', name: NAME, headimg: 'subpkg/tx/tx_1.png', level: 20 }],
  CreateItemPopView: () => [CreateItemTable[0]],
  CreateGiftView: () => {
    Object.assign(CreateState, { GiftId: CreateItemTable[0].Id, GiftDisappearTime: Date.now() + 1_700_000 });
    return [];
  },
};

const pause = (ms: number) => new Promise((next) => setTimeout(next, ms));

/** Goes to the station, as a player who has got far. */
export async function enterStation() {
  GameRoot.Ins.onEnterSpaceAreaScene();
  while (!LevelScene.Ins?.isInit) {
    engine.step();
    await pause(1);
  }
  GameData.AddGold(888_888);
  GetSDK().nickname = OWN_NAME;
  PackageManager.AddItem(THINGS.slice(0, 8).map(({ Id, StackedNum }) => new ItemData(Id, StackedNum)));
  // The friends' first guide would lie over their screens.
  GameData.SetGuideFirst(2, 2);
  // The rift shuts for an hour every three days, and its screens close with it.
  Object.defineProperty(PVPSeasonConfig, 'StartPVP', { get: () => true });
  engine.pause(samples);
}

export const screenNames = Object.keys(ScreenTable);

/** Opens a screen over the HUD and lets it come to rest. `close` takes it away, and all that it has opened. */
export async function openSample(name: string): Promise<{ view: Control; close(): void }> {
  const before = new Set(stage.views);
  Object.assign(GameRoot.Ins, { MOUSE_DOWNTIME: Date.now(), isGuide: false });
  GameData.guideStep = GuideStep.End;
  Reflect.apply(Screens.Open, Screens, [name, ...(Reflect.get(samples, name)?.() ?? [])]);
  // Until its pictures are there; some fade in by themselves.
  for (let tries = 0; tries < 200 && stage.views.some(({ alpha }) => alpha === 0); tries++) {
    await pause(50);
    engine.step();
  }
  // What the server is asked comes a little later.
  await pause(100);
  engine.step(60);
  const opened = stage.views.filter((view) => !before.has(view));
  const view = stage.views.find((one) => one.constructor.name === name);
  if (!view) throw new Error(`${name} doesn't open`);
  const close = () => {
    for (const one of opened) one.destroy();
  };
  return { view, close };
}
