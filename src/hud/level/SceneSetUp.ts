import { DeathType } from '../../base/DeathType';
import { GuideStep } from '../../base/GuideStep';
import { SceneType } from '../../base/SceneType';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { ItemData } from '../../core/ItemData';
import { inPeace } from '../../core/inPeace';
import { LevelScene } from '../../core/LevelScene';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { RoleLevelConfig } from '../../core/RoleLevelConfig';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { timer } from '../../engine';
import { openFriends } from '../../friends/openFriends';
import { GuideWatch } from '../../guide/GuideWatch';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { SpaceAreaData } from '../../progression/exploring/SpaceAreaData';
import { SignConfig } from '../../progression/rewards/SignConfig';
import { openRift } from '../../raids/openRift';
import { PVPChallengeData } from '../../raids/PVPChallengeData';
import { SeasonScore } from '../../raids/SeasonScore';
import { BuildingSystem } from '../../station/BuildingSystem';
import { HandContent } from '../../world/HandContent';
import { PlayerMoveState } from '../../world/PlayerMoveState';
import { HudPart } from './HudPart';

const AREA_OF_RANKING = 9002;
/** Whoever has come this far is reminded of the day's reward. */
const LEVEL_OF_SIGNING = 2;
const GOLD_OF_FIRST_RUIN = 30;

/** Makes the HUD fit the scene that it opens over. */
export class SceneSetUp extends HudPart {
  Init() {
    const { hud } = this;
    const root = GameRoot.Ins;
    hud.moves.setMoveState(PlayerMoveState.Normal);
    GameData.CheskFristTrigger();
    hud.topBar.RefreshWorkLabel();
    root.isPause = false;
    // The player left while eating.
    root.isUseFood = false;

    hud.fold.showFold();
    this.chooseFirstSkin();
    PlayerAttribute.ExpMax = RoleLevelConfig.GetRoleUpgradeExp(PlayerAttribute.Level);

    const type = LevelScene.Ins?.mType ?? SceneType.Null;
    if (type !== SceneType.Challenge) PVPChallengeData.TakeBackState();
    this.fitScene(type);
    hud.badge.ShowPlayerLevel();
    hud.rotateAni.play(0, true);
    GameData.ItemIndexNow = null;
    hud.topBar.RefreshGold();
    hud.hotBar.RefreshItem();

    const station = LevelScene.Ins?.BuildingSys;
    if (type === SceneType.SpaceArea && station instanceof BuildingSystem) {
      openRift(station);
      openFriends(station);
    }
    SeasonScore.checkSeason();
    this.reportStart();
    if (type === SceneType.Transcript && GameData.guideStep === GuideStep.EnterRuin) SceneSetUp.explainRuins();
    hud.locationBtn.visible = type === SceneType.Transcript || GameData.guideStep > GuideStep.SeeStarMap;
    hud.rankBtn.visible = GameData.FarId >= AREA_OF_RANKING;
    // Brings the danger frame, or the revive screen, if need be.
    PlayerAttribute.addHp(0, DeathType.DeadOnLoad);
    if (type === SceneType.SpaceArea && SceneSetUp.isGuideNext) return;
    if (SceneSetUp.wasRaided()) {
      inPeace(SceneSetUp.wasRaided, SceneSetUp.tellOfRaid);
      return;
    }
    if (type !== SceneType.SpaceArea || PlayerAttribute.Level < LEVEL_OF_SIGNING) return;
    if (root.isLanding) timer.after(SpaceAreaData.NameTold, this, SceneSetUp.offerSigning);
    else SceneSetUp.offerSigning();
  }

  /** Somebody has been at the station while the player was away. */
  private static wasRaided(): boolean {
    return GameRoot.Ins.firstGame && PVPChallengeData.IsHit;
  }

  private static tellOfRaid() {
    GameRoot.Ins.firstGame = false;
    Screens.Bring('TipPVPView');
  }

  private static offerSigning() {
    const scene = LevelScene.Ins;
    const isDue = () => LevelScene.Ins === scene && SignConfig.isDue && PlayerAttribute.Hp > 0;
    inPeace(isDue, () => Screens.Bring('SignView'));
  }

  /** The opening goes on at once: notices wait for another time. */
  private static get isGuideNext(): boolean {
    const scene = LevelScene.Ins;
    return scene?.mPlayerEntity !== undefined && GuideWatch.isDue(scene, scene.mPlayerEntity.position);
  }

  private chooseFirstSkin() {
    if (GameData.SkinNowId > 0) return;
    GameData.SkinNowId = GameData.SelectPlayerId;
    GetSDK().sex = GameData.SelectPlayerId;
    GameData.UnlockSkin(GameData.SelectPlayerId);
  }

  private fitScene(type: SceneType) {
    const { hud } = this;
    const isAtHome = type === SceneType.SpaceArea;
    const isChallenge = type === SceneType.Challenge;
    hud.locationBtn.skin = `subpkg/GameUI/${isAtHome ? 'battle_bt_map' : 'battle_bt_home'}.png`;
    hud.locationBtn.right = isAtHome ? 240 : 233;
    LevelScene.Ins?.ChangeThings(HandContent.Nothing);
    if (isAtHome && GameData.guideStep > GuideStep.CatchMore) hud.hotBar.takeGrabTool();

    hud.titleBox.visible = !isChallenge;
    for (const { button, inChallenge } of Screens.Buttons) if (!inChallenge) hud[button].visible = !isChallenge;
    if (!isChallenge) hud.sparkles.showFreeSpins();
    hud.helpBtn.visible &&= !GameData.FirstHelp;
    hud.raid.show();

    const goals = type === SceneType.Transcript ? SpaceAreaData.TranscriptNow?.Target : undefined;
    hud.targetBox.visible = goals !== undefined && GameData.guideStep >= GuideStep.SeePattern;
    if (goals) hud.goals.show(goals);
  }

  /** The opening has led the player here. */
  private static explainRuins() {
    GetSDK().ReportGuide(104, '遗迹帮助界面');
    GetSDK().ReportGuide(12, '遗迹');
    GameData.guideStep = GuideStep.SeeRift;
    // At once: who has taken a few steps reads it with a guard at the back.
    Screens.Bring('HelpFourView', new ItemData(ItemId.Gold, GOLD_OF_FIRST_RUIN));
  }

  private reportStart() {
    const isFirst = GameData.isOne;
    if (isFirst) {
      GameData.isOne = false;
      GameData.GuideVersion = GameData.NowGuideVersion;
      GetSDK().eportAnalytics(AnalyticsEventType.Id83014, { v10: 1 });
    }
    GetSDK().eportAnalytics(AnalyticsEventType.Id83005, { v10: isFirst ? 1 : 0 });
  }
}
