import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { GameData } from '../../core/GameData';
import { ItemConfig } from '../../core/ItemConfig';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { Tween, timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { TaskManager } from '../../progression/TaskManager';
import { BuildingConfig } from '../../station/BuildingConfig';
import { CmpProduce } from '../../station/components/CmpProduce';
import { CmpRocket } from '../../station/components/CmpRocket';
import { GuideConfig } from '../GuideConfig';
import type { GameGuideNewView } from './GameGuideNewView';
import { at, besideNpc, bring, faceNpc, find, float, hud, lookAt, lookToward, standAt, stepBack } from './staging';

/** A look at this height above a cell shows its raider over the hot bar. */
const HEAD = 1.8;
/** The boss is seen from behind the player first: units, and ms until and while the eyes come back. */
const PULL = { back: 3, wait: 500, ms: 2000 };
const SHRINK = 500;

/** The first raiders are after her. */
function placeNpc() {
  const { Id, Pos, Rot } = GuideConfig.Npc;
  const { BuildingSys } = LevelScene.Ins ?? {};
  const config = BuildingConfig.GetBuildingConfigWithID(Id);
  if (config && !BuildingSys?.FindBuildingByPos(Pos)) BuildingSys?.DoCreateBuiding({ ...Pos }, config, Rot);
}

/** The sword breaks, wherever the player has put it. */
function breakSword() {
  if (!PackageManager.SetItemToItemArrayFirst(ItemId.Sword)) return;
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
  PackageManager.grabToolCell.Itemid = ItemId.GravityGun;
  GameData.guideStep = GuideStep.PlanTurret;
  EventCenter.Ins.event(EventCenter.kThingsBtn);
}

function pullIn() {
  const player = LevelScene.Ins?.mPlayerEntity;
  if (!player) return;
  standAt(GuideConfig.PlayerPos1);
  player.position = at(GuideConfig.BossFront, 1);
  lookToward(GuideConfig.Enemy3Pos.Pos, 1, 1);
  Tween.clear(player.mPlayerCamera.position);
  player.mPlayerCamera.position.z = PULL.back;
  Tween.to(player.mPlayerCamera.position, { z: 0 }, PULL.ms);
}

function unlockView() {
  LevelScene.Ins?.CloseCameraRotaEvent();
  LevelScene.Ins?.EnterCameraRotaEvent();
}

/** The row of buttons may be folded away. */
function showMapButton() {
  const view = hud();
  if (!view) return;
  view.locationBtn.visible = true;
  view.fold.unfold();
}

const brokenRocket = () => {
  const rocket = find(ItemId.Rocket)?.mComponent;
  return rocket instanceof CmpRocket && rocket.Level === 0 ? rocket : undefined;
};

/** Whoever has repaired it already knows the way. */
function leaveForComets(guide: GameGuideNewView) {
  GameData.guideStep = GuideStep.FlyOn;
  guide.onLeave();
}

/** The better grab tool was only lent. */
function breakBlackHole() {
  faceNpc();
  PackageManager.grabToolCell.Itemid = ItemConfig.BiuBiuId[PackageManager.BiuLevel - 1];
  EventCenter.Ins.event(EventCenter.kThingsBtn);
}

const workbench = () => {
  const bench = find(ItemId.Workbench)?.mComponent;
  return bench instanceof CmpProduce ? bench : undefined;
};

/** What the first product takes is there. */
function prepareProduct(guide: GameGuideNewView) {
  const bench = workbench();
  if (!bench) {
    skipProduct(guide);
    return;
  }
  const missing = PackageManager.ItemEnough(bench.Config.Items[0].RequireItems);
  if (missing.length > 0) PackageManager.AddItem(missing);
  lookAt(bench.mBuilding.topPosition, 1);
}

function skipProduct(guide: GameGuideNewView) {
  GameData.guideStep = GuideStep.SpeedUpProduct;
  guide.nextStep();
}

/** From here on the player looks after the station alone. */
function playFreely(guide: GameGuideNewView) {
  GameData.guideStep = GuideStep.FreePlay;
  guide.onLeave();
  const { Raids } = LevelScene.Ins ?? {};
  Raids?.ResetCreateTime();
  if (Raids) Raids.isEnemyCreate = true;
}

/** What steps do besides showing something, by their numbers. */
export const guideActions: Readonly<Record<number, (guide: GameGuideNewView) => void>> = {
  0: placeNpc,
  3: () => {
    bring(GuideConfig.Enemy1Pos, false);
    faceNpc();
  },
  6: () => lookAt(at(GuideConfig.Enemy1Pos.Pos, HEAD), 1),
  8: () => LevelScene.Ins?.CloseRotaGuide(),
  9: () => {
    unlockView();
    faceNpc(true);
  },
  10: (guide) => {
    guide.onLeave();
    GetSDK().ReportGuide(1, '移动');
    PackageManager.GetItemWithId(ItemId.Sword, 1);
  },
  11: () => {
    placeNpc();
    for (const raider of GuideConfig.Enemy2Pos) bring(raider);
  },
  12: () => faceNpc(),
  14: () => lookAt(at(GuideConfig.Enemy2Pos[0].Pos, 1), 1),
  15: (guide) => guide.onLeave(),
  16: (guide) => {
    bring(GuideConfig.Enemy3Pos);
    lookToward(GuideConfig.Enemy3Pos.Pos, 1);
    timer.after(PULL.wait, guide, pullIn);
  },
  17: () => {
    LevelScene.Ins?.mPlayerEntity?.RecoverPlayerCamera();
    EventCenter.Ins.event(EventCenter.kGuiAtk);
  },
  18: (guide) => guide.onLeave(),
  19: () => faceNpc(true),
  20: breakSword,
  22: () => hud()?.keepBoxes.ShowForeverSwordGuide(),
  24: () => lookAt(at(GuideConfig.BuildPos1, 1), 1),
  26: (guide) => {
    guide.onLeave();
    PackageManager.GetItemWithId(ItemId.Block, GuideConfig.Blocks);
  },
  28: () => {
    standAt(GuideConfig.PlayerPos1);
    lookAt(at(GuideConfig.BuildPos1), 1);
  },
  29: (guide) => {
    if (PackageManager.GetPackageItemById(ItemId.Block).Num === 0) guide.nextStep();
  },
  30: () => {
    lookAt(at(GuideConfig.BuildPos2[0]), 1);
    LevelScene.Ins?.BuildingSys?.CreateEmpty(GuideConfig.BuildPos2);
    LevelScene.Ins?.CloseRotaGuide();
  },
  // All of it in one look.
  31: () => lookAt(at(GuideConfig.PatternMiddle, 1), 1),
  32: (guide) => {
    guide.onLeave();
    unlockView();
    beginTask();
  },
  33: () => LevelScene.Ins?.BuildingSys?.RemoveEmpty(),
  35: (guide) => {
    guide.onLeave();
    Screens.Open('GetRewardsView', [new ItemData(ItemId.Hook, 1)]);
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
    Screens.Open('GetRewardsView', [new ItemData(ItemId.GravityGun, 1)], takeBlackHole);
  },
  47: () => {
    LevelScene.Ins?.BuildingSys?.RemoveEmpty();
    lookAt(at(GuideConfig.TurretPos, 1), 1);
  },
  51: (guide) => {
    GameData.guideStep = GuideStep.SecondRaid;
    guide.nextStep();
  },
  53: (guide) => {
    if (GameData.checkTaskFinsh(GuideConfig.DefenceTask)) {
      guide.nextStep();
      return;
    }
    guide.onLeave();
    LevelScene.Ins?.Raids?.CreateEnemy_Id(GuideConfig.Enemy4Num);
    const landings = LevelScene.Ins?.EnemyManager?.Enemys.map(({ node }) => node.worldPosition) ?? [];
    const [clearest] = landings.sort((one, other) => besideNpc(other) - besideNpc(one));
    if (clearest) lookToward(clearest, 1);
  },
  54: (guide) => {
    GameData.guideStep = GuideStep.SeeStarMap;
    guide.nextStep();
  },
  59: (guide) => {
    if (brokenRocket()) guide.ipadBox.visible = true;
    else leaveForComets(guide);
  },
  60: ({ showIpad, ipadAni }) => {
    showIpad.onComplete = () => ipadAni.play();
    showIpad.play();
  },
  61: ({ ipadBox }) => {
    Tween.to(ipadBox, { scaleX: 0, scaleY: 0 }, SHRINK, { ease: 'backIn' });
  },
  62: showMapButton,
  63: () => {
    standAt(GuideConfig.PlayerPos2);
    const rocket = find(ItemId.Rocket);
    if (rocket) lookToward(rocket.position, -1);
    // All of it in one look.
    stepBack(PULL.back);
  },
  64: () => LevelScene.Ins?.CloseRotaGuide(),
  65: (guide) => {
    unlockView();
    const rocket = brokenRocket();
    if (rocket) rocket.OnOpenUI();
    else leaveForComets(guide);
  },
  71: () => {
    const cannon = find(ItemId.GravityCannon);
    if (cannon) lookAt(at(cannon.position, 0.5), 1);
  },
  73: breakBlackHole,
  75: () => hud()?.keepBoxes.ShowForeverJetGuide(),
  76: (guide) => {
    guide.onLeave();
    GetSDK().ReportGuide(10, '达到新区域');
    // The flight's own task was done as the last place was left, and leads on.
    if (TaskManager.Ins.hasMainReward) Screens.Open('TaskView');
  },
  77: prepareProduct,
  79: (guide) => {
    const bench = workbench();
    if (bench) bench.OnOpenUI();
    else skipProduct(guide);
  },
  81: playFreely,
  86: showMapButton,
  87: ({ guangImg, guangAni }) => {
    guangImg.visible = true;
    guangAni.play(0, true);
  },
  88: ({ guangImg }) => {
    guangImg.visible = false;
  },
  // Whoever can't pay for the way in looks for it later.
  90: (guide) => {
    GameData.guideStep = GuideStep.EnterRuin;
    guide.onLeave();
  },
  92: () => {
    const portal = find(ItemId.Rift);
    if (portal) lookAt(portal.topPosition, 1);
  },
  94: (guide) => {
    guide.onLeave();
    GetSDK().ReportGuide(13, '解锁PVP');
  },
};
