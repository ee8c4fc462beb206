import type { S2U_Chat, S2U_EnterRoom, S2U_LeaveRoom, S2U_RoomInfo } from '../chat/ChatMessages';
import type { ItemData } from '../core/ItemData';
import type { Vector3 } from '../engine';
import type { BuildingEntity } from '../station/BuildingEntity';

/** The slot dialog's answer to the production screen. */
export interface SlotReport {
  type: number;
  Operation: number;
  loseTime: number;
}

/** Events that carry arguments; every other name on the bus carries none. */
interface EventsWithArguments {
  AddChat: [line: S2U_Chat];
  AddPrivate: [line: S2U_Chat, friendId?: string];
  HornChat: [text: string];
  ShowReceiveItemTips: [item: ItemData];
  ShowItemInfoPop: [itemId: number, handler?: () => void];
  ShowStateTips: [text: string];
  BuildBtn: [buildingId?: number];
  ThingsBtn: [isGift?: boolean];
  RefreshPlayerExp: [animated?: boolean];
  ShowChestUI: [items: ItemData[]];
  AddTarget: [kind: 0 | 1 | 2];
  RefreshChatBox: [line: S2U_Chat];
  ShowChat: [line: S2U_Chat];
  GenProduction: [product: ItemData];
  GenMakeBuilding: [buildingId: number];
  GenLockArea: [areaId: number];
  GenUseItem: [itemId: number];
  GenUseTool: [itemId: number, count: number];
  RefreshEverydayTaskProgress: [type: number, amount: number];
  MTRuinsExplore: [ruinsId: number];
  GenFireRocket: [areaId: number];
  MUpgradeBuildingLevel: [buildingId: number, level: number];
  RepairBuild: [buildingId: number];
  GenAttackEnemy: [enemyId: number];
  GetMail: [claimed: boolean];
  /** Or else it went to the mailbox. */
  RefreshLevelRewardsList: [isAtHand: boolean];
  RefreshSlot: [report: SlotReport];
  GuiOut: [monsterId: number];
  ShowEnemyLeaveEff: [position: Vector3];
  /** Where the blow or the shot came from. */
  PlayerStruck: [from: Vector3];
  BuildingDirty: [building?: BuildingEntity];

  SDKAudiovolume: [on: boolean];
  SDKStoryVideo: [played: boolean];
  SDKShareRec: [ok: boolean];
  SDKShowVideo: [ended: boolean, failed: boolean, message?: string];
  SDKShareGame: [ok: boolean];

  '1004': [room: S2U_RoomInfo];
  '1006': [answer: S2U_EnterRoom];
  '1008': [answer: S2U_LeaveRoom];
}

type SdkEventName =
  'SDKChangeAvatar' | 'SDKVideoShowEnd' | 'SDKCleData' | 'SDKLoadNad' | 'SDKShowRank' | 'SDKLogin' | 'Show' | 'Hide';

type Names = typeof import('./EventCenter').EventCenter;
type NamedEvent = Names[Exclude<keyof Names, 'Ins' | 'prototype'>];

type EventsWithout = { [name in Exclude<NamedEvent | SdkEventName, keyof EventsWithArguments>]: [] };

/** An interface, for only its members may depend on the bus that it types. */
export interface GameEvents extends EventsWithArguments, EventsWithout {}
