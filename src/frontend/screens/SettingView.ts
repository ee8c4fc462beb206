import { BuildConfig } from '../../base/BuildConfig';
import { SdkChannel } from '../../base/SdkChannel';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { LevelScene } from '../../core/LevelScene';
import { leaveRuin } from '../../core/leaveRuin';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { CreateScene } from '../../create/CreateScene';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { ChallengeScene } from '../../raids/ChallengeScene';
import { bindButtons } from '../../windows/bindButtons';
import { SettingUI } from '../ui/SettingUI';

/** These builds also want to hear what players think. */
const WITH_OPINION = [SdkChannel.ApkSDKOPPO, SdkChannel.ApkSDKVIVO];
/** From the middle to a button that shares its row. */
const ASIDE = 110;
/** From the lower edge to buttons that have the room of two rows. */
const BETWEEN_ROWS = 77;

/** Sound, vibration, the way to the modes, and the ways to begin anew. */
export class SettingView extends SettingUI {
  constructor() {
    super();
    this.backBtn.events.on('click', this, this.onLeave);
    bindButtons(this, [
      [this.musicCheck, () => this.changeMusic()],
      [this.vibrateCheck, () => this.changeVibration()],
    ]);
    this.Modle.events.on('click', this, this.goToModes);
    this.mapBtn.events.on('click', this, this.goToMaps);
    this.delDataBtn.events.on('click', this, this.offerWipe);
    this.delCreateBtn.events.on('click', this, this.offerClearing);
    this.Opinion.events.on('click', this, () => Screens.Open('ApkOpinionView'));
    this.fitBuild();
    this.fitScene(LevelScene.Ins);
    this.showSwitches();
    GetSDK().announceWindow(PopupViewType.Open9);
  }

  private fitBuild() {
    const { group } = BuildConfig;
    this.QQQ.visible = BuildConfig.ShowQQQ && group !== '';
    this.QQQ.text += group;
    if (!WITH_OPINION.includes(BuildConfig.kPlatformSDK)) return;
    this.Opinion.visible = true;
    this.delDataBtn.centerX = ASIDE;
    this.delCreateBtn.centerX = ASIDE;
  }

  private fitScene(scene: LevelScene | undefined) {
    const isCreation = scene instanceof CreateScene;
    this.delCreateBtn.visible = isCreation;
    this.mapBtn.visible = isCreation;
    this.delDataBtn.visible = !isCreation;
    if (isCreation) this.Modle.centerX = -ASIDE;
    if (isCreation && scene.isGuest) this.fitGuest();
  }

  /** A map is its owner's to clear. */
  private fitGuest() {
    this.delCreateBtn.visible = false;
    this.Opinion.centerX = 0;
    if (!this.Opinion.visible) for (const button of [this.Modle, this.mapBtn]) button.bottom = BETWEEN_ROWS;
  }

  /** A box is ticked while its setting is off. */
  private showSwitches() {
    this.musicCheck.selected = !GameData.AllowMusic;
    this.vibrateCheck.selected = !GameData.AllowVibrator;
  }

  changeMusic() {
    GameData.ChangeMusicSet();
    this.showSwitches();
  }

  changeVibration() {
    GameData.ChangeVibratorSet();
    this.showSwitches();
    SoundManager.VibrateShort();
  }

  goToModes() {
    this.onLeave();
    leaveRuin(() => {
      // A raid counts, however it is left.
      if (LevelScene.Ins instanceof ChallengeScene) LevelScene.Ins.EndRaid();
      GameRoot.Ins.Modletrack(true);
      GameRoot.Ins.createModeUI();
    });
  }

  goToMaps() {
    this.onLeave();
    GameRoot.Ins.Modletrack(true);
    Screens.Open('CreateStartView');
  }

  offerWipe() {
    this.onLeave();
    Screens.Open('DelDataView');
  }

  offerClearing() {
    this.onLeave();
    Screens.Open('DelCreateView');
  }

  onLeave() {
    SoundManager.PlaySound('Button');
    Screens.Close(this);
  }
}
