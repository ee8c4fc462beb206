import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import type { MVec3 } from '../../base/MVec3';
import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { Vector3 } from '../../engine';
import { GameLevelView } from '../../hud/GameLevelView';
import { GetSDK } from '../../platform/GetSDK';
import { TaskManager } from '../../progression/TaskManager';
import { BuildingConfig } from '../../station/BuildingConfig';
import { CmpNpc } from '../../station/components/CmpNpc';
import { GuideConfig } from '../GuideConfig';
import type { GameGuideNewView } from './GameGuideNewView';

/** ms that the player's view takes to turn. */
const TURN = 500;
/** How far above a cell its raider's head is. */
const HEAD = 2.3;

const at = ({ x, y, z }: MVec3, above = 0) => new Vector3(x, y + above, z);

/** The player may have taken the block away that the guide counts on. */
function keepFloor(cell: MVec3) {
  const { BuildingSys } = LevelScene.Ins ?? {};
  const block = BuildingConfig.GetBuildingConfigWithID(GuideConfig.Block);
  if (block && !BuildingSys?.FindBuildingByPos(cell)) BuildingSys?.DoCreateBuiding({ ...cell }, block);
}

function lookAt(target: Vector3, sign: number) {
  LevelScene.Ins?.ddf();
  LevelScene.Ins?.mPlayerEntity?.PlayerTurnTarget(target, TURN, sign);
}

function standAt(cell: MVec3) {
  keepFloor(cell);
  if (LevelScene.Ins?.mPlayerEntity) LevelScene.Ins.mPlayerEntity.position = at(cell, 1);
}

function bring({ Id, Pos }: { Id: number; Pos: MVec3 }, isDelayed = true) {
  keepFloor(Pos);
  LevelScene.Ins?.Raids?.CreateEnemy_Guide(Id, Pos, isDelayed);
}

function faceNpc(cheers = false) {
  lookAt(at(GuideConfig.Npc.Pos, 1), 1);
  const { BuildingSys, mPlayerEntity } = LevelScene.Ins ?? {};
  const npc = BuildingSys?.getBuildigByConfigId(GuideConfig.Npc.Id);
  if (mPlayerEntity) npc?.TurnTarget(mPlayerEntity.position);
  if (cheers && npc?.mComponent instanceof CmpNpc) npc.mComponent.Happy();
}

function float({ Id, Pos }: { Id: number; Pos: MVec3 }) {
  LevelScene.Ins?.FloatingMgr?.GuideCreateFloat(at(Pos), Id);
}

const hud = () => (LevelScene.Ins?.mLevelUI instanceof GameLevelView ? LevelScene.Ins.mLevelUI : undefined);

function placeNpc() {
  const { Id, Pos, Rot } = GuideConfig.Npc;
  const { BuildingSys, mPlayerEntity } = LevelScene.Ins ?? {};
  const config = BuildingConfig.GetBuildingConfigWithID(Id);
  if (config && !BuildingSys?.FindBuildingByPos(Pos)) BuildingSys?.DoCreateBuiding({ ...Pos }, config, Rot);
  if (mPlayerEntity) mPlayerEntity.mPlayer.eulerY = GuideConfig.PlayerRot;
}

/** The sword breaks, wherever the player has put it. */
function breakSword() {
  if (!PackageManager.SetItemToItemArrayFirst(GuideConfig.Sword)) return;
  PackageManager.ItemEmpty(PackageManager.ItemArray[0]);
  EventCenter.Ins.event(EventCenter.kLevelUIRefresh);
  EventCenter.Ins.event(EventCenter.kChangeThing);
}

/** The block that was placed as a trial doesn't count. */
function beginTask() {
  const task = TaskManager.Ins.GetShowTaskList().at(0);
  const progress = task && TaskManager.Ins.GetTaskProgress(task.Id);
  if (task && progress && progress.CompleteNum < task.TargetNum) progress.CompleteNum = 0;
  EventCenter.Ins.event(EventCenter.kShowTask);
}

function takeBlackHole() {
  PackageManager.RoleArray[5].Itemid = GuideConfig.BlackHole;
  GameData.guideStep = GuideStep.PlanTurret;
  EventCenter.Ins.event(EventCenter.kThingsBtn);
}

/** From here on the player looks after the station alone. */
function finish() {
  GameData.guideStep = GuideStep.End;
  const { Raids } = LevelScene.Ins ?? {};
  Raids?.ResetCreateTime();
  if (Raids) Raids.isEnemyCreate = true;
  const view = hud();
  if (view) view.locationBtn.visible = true;
}

/** What steps do besides showing something, by their numbers. */
export const guideActions: Readonly<Record<number, (guide: GameGuideNewView) => void>> = {
  0: placeNpc,
  3: () => {
    bring(GuideConfig.Enemy1Pos, false);
    faceNpc();
  },
  6: () => lookAt(at(GuideConfig.Enemy1Pos.Pos, HEAD), 1),
  9: () => faceNpc(true),
  10: (guide) => {
    guide.onLeave();
    GetSDK()?.ReportGuide(1, '移动');
    PackageManager.GetItemWithId(GuideConfig.Sword, 1);
  },
  11: () => {
    for (const raider of GuideConfig.Enemy2Pos) bring(raider);
  },
  12: () => faceNpc(),
  15: (guide) => guide.onLeave(),
  16: () => {
    bring(GuideConfig.Enemy3Pos);
    lookAt(at(GuideConfig.Enemy3Pos.Pos, HEAD), 1);
  },
  17: () => EventCenter.Ins.event(EventCenter.kGuiAtk),
  18: (guide) => guide.onLeave(),
  19: () => faceNpc(true),
  20: breakSword,
  22: () => hud()?.keepBoxes.ShowForeverSwordGuide(),
  26: (guide) => {
    guide.onLeave();
    PackageManager.GetItemWithId(GuideConfig.Block, GuideConfig.Blocks);
  },
  28: () => {
    standAt(GuideConfig.PlayerPos1);
    lookAt(at(GuideConfig.BuildPos1), 1);
  },
  29: (guide) => {
    if (PackageManager.GetPackageItemById(GuideConfig.Block).Num === 0) guide.nextStep();
  },
  30: () => {
    lookAt(at(GuideConfig.BuildPos2[0]), 1);
    LevelScene.Ins?.BuildingSys?.CreateEmpty(GuideConfig.BuildPos2);
  },
  32: (guide) => {
    guide.onLeave();
    beginTask();
  },
  33: () => LevelScene.Ins?.BuildingSys?.RemoveEmpty(),
  35: (guide) => {
    guide.onLeave();
    Screens.Open('GetRewardsView', [new ItemData(GuideConfig.Hook, 1)]);
  },
  37: () => {
    float(GuideConfig.FloatPos1);
    standAt(GuideConfig.PlayerPos1);
    lookAt(at(GuideConfig.FloatPos1.Pos), -1);
  },
  38: (guide) => guide.nextStep(),
  41: (guide) => guide.nextStep(),
  42: () => {
    standAt(GuideConfig.PlayerPos1);
    GuideConfig.FloatPos2.forEach(float);
    lookAt(at(GuideConfig.FloatPos2[0].Pos), -1);
  },
  44: (guide) => {
    guide.onLeave();
    LevelScene.Ins?.FloatingMgr?.firstCreate();
  },
  46: (guide) => {
    // Until it is in hand, a restart shows it again.
    GameData.guideStep = GuideStep.TakeBlackHole;
    guide.onLeave();
    Screens.Open('GetRewardsView', [new ItemData(GuideConfig.BlackHole, 1)], takeBlackHole);
  },
  51: (guide) => {
    GameData.guideStep = GuideStep.SecondRaid;
    guide.nextStep();
  },
  53: (guide) => {
    guide.onLeave();
    LevelScene.Ins?.Raids?.CreateEnemy_Id(GuideConfig.Enemy4Num);
  },
  54: (guide) => {
    guide.onLeave();
    finish();
  },
};
