import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { ActionButtons } from '../../hud/level/ActionButtons';
import { Buttons } from '../../hud/level/Buttons';
import { ChatStrip } from '../../hud/level/ChatStrip';
import { HostOffers } from '../../hud/level/HostOffers';
import { PressRing } from '../../hud/level/PressRing';
import { RecordButton } from '../../hud/level/RecordButton';
import { SettingsFold } from '../../hud/level/SettingsFold';
import { StandingPlace } from '../../hud/level/StandingPlace';
import { GetSDK } from '../../platform/GetSDK';
import { HttpApi } from '../../server/HttpApi';
import { BuildingIconView } from '../../station/BuildingIconView';
import { HandContent } from '../../world/HandContent';
import type { LevelHud } from '../../world/LevelHud';
import { PlayerMoveState } from '../../world/PlayerMoveState';
import { CreateScene } from '../CreateScene';
import { reportVisits } from '../reportVisits';
import { CreateMainUI } from '../ui/CreateMainUI';
import { CreateBar } from './level/CreateBar';
import { FlightButtons } from './level/FlightButtons';
import { GiftButton } from './level/GiftButton';

const AD_INTERVAL = 180_000;

/** The HUD of create mode. Guests of a map have neither hot bar nor gift, but a way back. */
export class CreateMainView extends CreateMainUI implements LevelHud {
  isBiuBiu = false;
  readonly hotBar = new CreateBar(this);
  readonly actions = new ActionButtons(this);
  readonly moves = new FlightButtons(this);
  readonly ring = new PressRing(this);
  private readonly fold = new SettingsFold(this);
  private readonly gift = new GiftButton(this);
  private readonly recorder = new RecordButton(this);
  private readonly host = new HostOffers(this);
  private readonly chat = new ChatStrip(this);
  private readonly standing = new StandingPlace();
  private readonly buttons = new Buttons();
  private readonly parts = [
    this.hotBar,
    this.actions,
    this.moves,
    this.ring,
    this.fold,
    this.gift,
    this.recorder,
    this.host,
    this.chat,
  ];

  private get isGuest(): boolean {
    return LevelScene.Ins instanceof CreateScene && LevelScene.Ins.isGuest;
  }

  onEnter() {
    for (const part of this.parts) part.listen();
    this.bindButtons();
    this.Init();
    this.gameBox.addChild(BuildingIconView.BuildingIconLayer);
    EventCenter.Ins.on(EventCenter.kRefreshGold, this, this.RefreshGold);
    EventCenter.Ins.on('SDKChangeAvatar', this, this.ChangeAvatar);
    this.host.meet('create');
    timer.every(AD_INTERVAL, this, () => GetSDK().ShowInterstitialAd());
  }

  private bindButtons() {
    const { buttons } = this;
    buttons.click(this.packageBtn, () => Screens.Open('CreatePackageView'));
    buttons.click(this.txBox, () => Screens.Open('CreateAchievementView'));
    buttons.click(this.helpBtn, () => Screens.Open('CreateHelpView'));
    buttons.click(this.rankBtn, () => Screens.Open('CreateRankingView'));
    buttons.click(this.friendBtn, () => Screens.Open('FriendView'));
    buttons.click(this.settingBtn, () => Screens.Open('SettingView'));
    buttons.click(this.goldBox, () => Screens.Open('GameMoneyView'));
    buttons.click(this.backBtn, () => this.goHome());
    for (const part of this.parts) part.bind(buttons);
  }

  private Init() {
    const { isGuest } = this;
    this.itemBox.visible = !isGuest;
    this.backBtn.visible = isGuest;
    this.moves.setMoveState(PlayerMoveState.Normal);
    GameRoot.Ins.isPause = false;
    // The player left home while eating.
    GameRoot.Ins.isUseFood = false;
    this.fold.showFold();
    LevelScene.Ins?.ChangeThings(HandContent.Nothing);
    GameData.ItemIndexNow = null;
    this.RefreshGold();
    this.hotBar.RefreshItem();
    this.ChangeAvatar();
    if (!isGuest) this.gift.offer();
    reportVisits();
  }

  private RefreshGold() {
    this.goldNum.text = MathUtil.showFloat(GameData.Gold);
  }

  private ChangeAvatar() {
    this.txImg.skin = GetSDK().avatarUrl || `subpkg/tx/tx_${GameData.SelectPlayerId}.png`;
    HttpApi.SynBaseData();
  }

  /** Back to the player's own map. */
  private goHome() {
    GameRoot.Ins.Modletrack();
    GameRoot.Ins.onEnterCreateScene();
  }

  onUpdate() {
    this.actions.onUpdate();
    this.moves.onUpdate();
    this.gift.onUpdate();
    this.recorder.onUpdate();
    this.standing.onUpdate();
  }

  onLeave() {
    this.buttons.release();
    this.hotBar.close();
    this.moves.close();
    for (const part of this.parts) part.leave();
    BuildingIconView.BuildingIconLayer.removeSelf();
    this.destroy();
  }
}
