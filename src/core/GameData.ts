import { EventCenter } from '../base/EventCenter';
import { FirstTriggerType } from '../base/FirstTriggerType';
import { Num_Time } from '../base/Num_Time';
import type { OxygenSourceType } from '../base/OxygenSourceType';
import type { Vector3 } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { SkinTable } from '../progression/skins/tables/SkinTable';
import { BuildingsCfgList } from '../station/tables/BuildingsCfgList';
import { GameClock } from './GameClock';
import { GameStorage } from './GameStorage';
import { SoundManager } from './SoundManager';
import { SoundSettings } from './SoundSettings';

export interface SkinInfo {
  Id: number;
  Level: number;
}

export interface SkinFragmentInfo {
  /** The fragment's item. */
  Id: number;
  Num: number;
}

/** No fragments yet, of any skin. */
export const SetFragment = (): SkinFragmentInfo[] => SkinTable.map(({ FragmentId }) => ({ Id: FragmentId, Num: 0 }));

/** The buildings that need no research. */
export const SetBuildUnlock = (): number[] => BuildingsCfgList.filter((row) => !row.UnlockNeed).map((row) => row.Id);

/** How the reports number the first times: points from 301 on, all in the group 10. */
const FIRST_TRIGGER = 301;
const TRIGGERS = 10;

/** The state of the game that belongs to no single feature. */
export class GameData extends SoundSettings {
  /** Version of the opening that the save was made with. */
  declare static GuideVersion: number;
  /** The next unique building id. */
  declare static BuildOnlyId: number;
  declare static LocalVersion: number;
  /** By `FirstTriggerType`: true until the thing has happened for the first time. */
  declare static FristTrigger: boolean[];
  /** Finished main tasks. */
  declare static TaskIdArray: number[];
  declare static ChestFreeNum: number;
  /** The first start was not yet reported. */
  declare static isOne: boolean;
  /** Until then, on the `GameClock`, monsters keep away: for `ShieldTime` at the most. */
  declare static DestroyTime: number;
  declare static DieNum: number;
  // True until it happens for the first time: help closed, fall, hunger, empty shield, hint for the jet gun, and something
  // in a ruin broken.
  declare static FirstHelp: boolean;
  declare static FirstFall: boolean;
  declare static FirstHunger: boolean;
  declare static FirstThirstx: boolean;
  declare static FirstJet: boolean;
  declare static FirstBreak: boolean;
  /** How far the opening has come, see `GuideStep`. */
  declare static guideStep: number;
  declare static GuideFirst: number[];
  declare static isLookStory: number;
  /** Claims of gold by video today. */
  declare static GoldNum: number;
  /** The farthest space area reached, and the one that the station is in. */
  declare static FarId: number;
  declare static CurSpaceAreaId: number;
  /** The station's shield can give air here. */
  declare static IsOxygen: boolean;
  declare static OxygenNowNo: OxygenSourceType;
  /** Seconds online today. */
  declare static OnLineTimeNow: number;
  declare static OnlineRewardGetIndex: number;
  declare static CamRotWeight: number;
  /** Changed by `AddGold` alone. */
  declare static Gold: number;
  /** The selected cell of the hot bar, from 1. */
  declare static ItemIndexNow: number | null;
  /** The chosen role, or -1. */
  declare static SelectPlayerId: number;
  /** For each prize of the turntable, whether it can still be drawn. */
  declare static TurnTableArray: boolean[];
  declare static OffOnlineTime: number;
  declare static SaveVersion: number;
  declare static GetDailyDays: number;
  /** Days, as `getDay` writes them: of the last sign-in, and of the mode screen's last reset. */
  declare static SignNow: string;
  declare static MoneyDay: string;
  declare static FragmentArray: SkinFragmentInfo[];
  declare static SkinArray: SkinInfo[];
  declare static SkinNowId: number;
  /** The research under way and its end, ms since the epoch. */
  declare static BuildUnlockId: number | null;
  declare static BuildUnlockTime: number | null;
  declare static BuildUnlockArray: number[];

  static readonly NowGuideVersion = 8;
  static readonly NowVersion = 4;
  static readonly ChestFreeMax = 3;
  /** Seconds that a launch counts down. */
  static readonly FireTime = 5;
  static readonly SpaceAreaStartId = 9001;
  /** How long a share keeps monsters away, in ms. */
  static readonly ShieldTime = 7_200_000;
  /** Gold that ends a research at once. */
  static readonly BuildUnlockGold = 200;

  /** The HUD's gauges, each with the tint of its picture. */
  // biome-ignore format: a matrix row a line
  static readonly StateArray = [
    { Id: 1, Type: 1, Img: 'battle_icon_07.png', ColorMat: [
      0.9, 0, 0, 0, 0,
      0, 0.15, 0, 0, 0,
      0, 0, 0.15, 0, 0,
      0, 0, 0, 1, 0,
    ] },
    { Id: 2, Type: 2, Img: 'battle_icon_06.png', ColorMat: [
      1, 0, 0, 0, 0,
      0, 0.63, 0, 0, 0,
      0, 0, 0, 0, 0,
      0, 0, 0, 1, 0,
    ] },
    { Id: 3, Type: 3, Img: 'battle_icon_05.png', ColorMat: [
      0, 0, 0, 0, 0,
      0, 0.76, 0, 0, 0,
      0, 0, 0.95, 0, 0,
      0, 0, 0, 1, 0,
    ] },
  ];

  /** Where the HUD last saw the player. */
  static PlayerPos: Vector3 | null = null;
  /** The HUD's side menu is folded. */
  static Shrink = false;
  /** As the ranking screen last counted it. */
  static Prosperity = 0;

  static AddGold(delta: number) {
    GameData.Gold += delta;
    EventCenter.Ins.event(EventCenter.kRefreshGold);
    EventCenter.Ins.event(EventCenter.kRefreshShopGold);
  }

  static get isShielded(): boolean {
    return GameData.DestroyTime > GameClock.GameTime;
  }

  static GetGuideFirst(index: number): number {
    return GameData.GuideFirst[index];
  }

  static SetGuideFirst(index: number, value: number) {
    GameData.GuideFirst[index] = value;
  }

  static AddGuideFirst() {
    GameData.GuideFirst[1]++;
  }

  static GetFristTrigger(type: FirstTriggerType): boolean {
    return GameData.FristTrigger[type];
  }

  /** A first time passes once, and is reported then. */
  static SetFristTrigger(type: FirstTriggerType, value: boolean) {
    if (!GameData.FristTrigger[type]) {
      console.log('该条件已触发=>', type);
      return;
    }
    if (!value) GetSDK().ReportGuide(FIRST_TRIGGER + type, `触发${type}`, TRIGGERS);
    GameData.FristTrigger[type] = value;
  }

  static CheskFristTrigger() {
    const missing = FirstTriggerType.End - GameData.FristTrigger.length;
    if (missing > 0) GameData.FristTrigger.push(...Array<boolean>(missing).fill(true));
    GameStorage.Save();
  }

  static get TurnTableTrue(): boolean {
    return GameData.TurnTableArray.includes(true);
  }

  /** Sounds and music go on and off together. */
  static ChangeMusicSet() {
    GameData.AllowMusic = !GameData.AllowMusic;
    GameData.AllowSound = GameData.AllowMusic;
    GetSDK().SetAudiovolume(GameData.AllowSound);
    if (GameData.AllowMusic) SoundManager.PlayMusic();
    else SoundManager.StopMusic();
  }

  static ChangeVibratorSet() {
    GameData.AllowVibrator = !GameData.AllowVibrator;
  }

  /** Counts sign-in days, which begin anew after a week. */
  static set DailyDays(days: number) {
    const sum = GameData.GetDailyDays + days;
    GameData.GetDailyDays = sum >= 7 ? 0 : sum;
  }

  /** Today, as yyyymmdd. */
  static getDay(): string {
    return String(Num_Time(Date.now()));
  }

  static SetOxygenNowNo(type: OxygenSourceType) {
    if (GameData.OxygenNowNo !== type) GameData.OxygenNowNo = type;
  }

  static GetFragmentNum(fragmentId: number): SkinFragmentInfo | null {
    const fragment = GameData.FragmentArray.find((one) => one.Id === fragmentId);
    if (!fragment) console.log('没有该皮肤碎片=>', fragmentId);
    return fragment ?? null;
  }

  static AddFragment(fragmentId: number, delta: number) {
    const fragment = GameData.GetFragmentNum(fragmentId);
    if (fragment) fragment.Num += delta;
  }

  /** Some skin can be put together. */
  static GetHasUnlockSkin(): boolean {
    return SkinTable.some(
      ({ Id, FragmentId, FragmentNum }) =>
        !GameData.GetSkinUnlock(Id) && (GameData.GetFragmentNum(FragmentId)?.Num ?? 0) >= FragmentNum,
    );
  }

  static GetSkinUnlock(skinId: number): boolean {
    return GameData.SkinArray.some((skin) => skin.Id === skinId);
  }

  static UnlockSkin(skinId: number) {
    GameData.SkinArray.push({ Id: skinId, Level: 1 });
  }

  static AddBuildUnlock(buildingId: number) {
    GameData.BuildUnlockArray.push(buildingId);
  }

  static GetBuildUnlock(buildingId: number): boolean {
    return GameData.BuildUnlockArray.includes(buildingId);
  }

  static AddTaskId(taskId: number) {
    if (!GameData.checkTaskFinsh(taskId)) GameData.TaskIdArray.push(taskId);
  }

  static checkTaskFinsh(taskId: number): boolean {
    return GameData.TaskIdArray.includes(taskId);
  }

  /** Brings a save of an earlier build up to this one; what was researched stays so. */
  static MigrateSave() {
    // An older save, or a copy of one, has a time of the device there.
    GameData.DestroyTime = Math.min(GameData.DestroyTime, GameClock.GameTime + GameData.ShieldTime);
    GameData.LocalVersion = GameData.NowVersion;
    GameData.BuildUnlockArray = [...new Set([...SetBuildUnlock(), ...GameData.BuildUnlockArray])];
  }
}
