import { BuildConfig } from '../base/BuildConfig';
import type { DeathType } from '../base/DeathType';
import { ItemType } from '../base/ItemType';
import { GameRoot } from '../core/GameRoot';
import { PackageManager } from '../core/PackageManager';
import { SignConfig } from '../progression/rewards/SignConfig';
import { ShopManager } from '../progression/shop/ShopManager';
import { TaskManager } from '../progression/tasks/TaskManager';
import { BuildingIconView } from '../station/BuildingIconView';
import type { LevelHud } from '../world/LevelHud';
import { ActionButtons } from './level/ActionButtons';
import { Banners } from './level/Banners';
import { BlowSides } from './level/BlowSides';
import { BuffIcons } from './level/BuffIcons';
import { Buttons } from './level/Buttons';
import { ChatStrip } from './level/ChatStrip';
import { ChestBox } from './level/ChestBox';
import { Dangers } from './level/Dangers';
import { FestivalBox } from './level/FestivalBox';
import { HostOffers } from './level/HostOffers';
import { HotBar } from './level/HotBar';
import type { HudPart } from './level/HudPart';
import { JetBox } from './level/JetBox';
import { KeepBoxes } from './level/KeepBoxes';
import { MoveButtons } from './level/MoveButtons';
import { PlayerBadge } from './level/PlayerBadge';
import { PressRing } from './level/PressRing';
import { RaidBoxes } from './level/RaidBoxes';
import { RecordButton } from './level/RecordButton';
import { RewardButtons } from './level/RewardButtons';
import { RuinGoals } from './level/RuinGoals';
import { SceneSetUp } from './level/SceneSetUp';
import { ScreenButtons } from './level/ScreenButtons';
import { SettingsFold } from './level/SettingsFold';
import { SideArrows } from './level/SideArrows';
import { Sparkles } from './level/Sparkles';
import { StandingPlace } from './level/StandingPlace';
import { StateBars } from './level/StateBars';
import { SuperBox } from './level/SuperBox';
import { SurvivalTick } from './level/SurvivalTick';
import { TaskBox } from './level/TaskBox';
import { TopBar } from './level/TopBar';
import { GameLevelUI } from './ui/GameLevelUI';

/** The HUD of a level: what others ask of it, and the parts that do the work. */
export class GameLevelView extends GameLevelUI implements LevelHud {
  /** A grab tool is in hand; the level writes it. */
  isBiuBiu = false;

  readonly bars = new StateBars(this);
  readonly badge = new PlayerBadge(this);
  readonly topBar = new TopBar(this);
  readonly fold = new SettingsFold(this);
  readonly hotBar = new HotBar(this);
  readonly actions = new ActionButtons(this);
  readonly moves = new MoveButtons(this);
  readonly ring = new PressRing(this);
  readonly banners = new Banners(this);
  readonly arrows = new SideArrows(this);
  readonly goals = new RuinGoals(this);
  readonly raid = new RaidBoxes(this);
  readonly sparkles = new Sparkles(this);
  readonly keepBoxes = new KeepBoxes(this);
  private readonly jetOffer = new JetBox(this);
  private readonly superOffer = new SuperBox(this);
  private readonly festival = new FestivalBox(this);
  private readonly rewards = new RewardButtons(this);
  private readonly recorder = new RecordButton(this);
  private readonly dangers = new Dangers(this);
  private readonly host = new HostOffers(this);
  private readonly setUp = new SceneSetUp(this);
  private readonly survival = new SurvivalTick(this.bars);
  private readonly standing = new StandingPlace();
  private readonly buttons = new Buttons();
  /** All parts of the HUD. Those that nobody else asks for have no field of their own. */
  private readonly hudParts: HudPart<unknown>[] = [
    this.bars,
    this.badge,
    this.topBar,
    this.fold,
    this.hotBar,
    this.actions,
    this.moves,
    this.ring,
    this.banners,
    this.arrows,
    this.goals,
    this.raid,
    new TaskBox(this),
    this.sparkles,
    new ChestBox(this),
    this.jetOffer,
    this.superOffer,
    this.keepBoxes,
    this.festival,
    this.rewards,
    this.recorder,
    new BlowSides(this),
    new BuffIcons(this),
    new ChatStrip(this),
    this.dangers,
    new ScreenButtons(this),
    this.host,
    this.setUp,
  ];

  onEnter() {
    this.getgoldBtn.visible = BuildConfig.isTestBuild;
    for (const part of this.hudParts) part.listen();
    this.setUp.Init();
    for (const part of this.hudParts) part.bind(this.buttons);
    this.gameBox.addChild(BuildingIconView.BuildingIconLayer);
    this.host.meet('survival');
  }

  /** Its buttons do nothing any more: a rocket is about to leave. */
  clickClose() {
    this.buttons.release();
    this.hotBar.close();
    this.moves.close();
  }

  onLeave() {
    this.clickClose();
    for (const part of this.hudParts) part.leave();
    BuildingIconView.BuildingIconLayer.removeSelf();
    this.destroy();
  }

  onUpdate() {
    this.buildImg.visible = this.isBiuBiu;
    this.arrows.onUpdate();
    this.emailDot.visible = ShopManager.IsCanGetMail();
    this.signDot.visible =
      SignConfig.isDue || TaskManager.Ins.IsCanGetTaskReward() || TaskManager.Ins.IsCanGetEverydayReward();
    for (const offer of [this.jetOffer, this.superOffer, this.keepBoxes, this.festival]) offer.onUpdate();
    this.dotPackage.visible = PackageManager.GetPackageArrayWithType(ItemType.Collision);
    if (!this.isBiuBiu && this.jetGuide.visible) this.banners.HideJetGuide();
    this.actions.onUpdate();
    this.moves.onUpdate();
    this.standing.onUpdate();
    this.rewards.onUpdate();
    this.raid.onUpdate();
    if (GameRoot.Ins.isPause) return;
    this.survival.onUpdate();
    this.recorder.onUpdate();
  }

  // What happens to the player

  ShowWhite() {
    this.dangers.ShowWhite();
  }

  ShowHungerWarningUI(kind: 0 | 1) {
    this.dangers.ShowHungerWarningUI(kind);
  }

  ShowRebornUI(cause: DeathType) {
    this.dangers.ShowRebornUI(cause);
  }
}
