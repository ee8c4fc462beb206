import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { Screens } from '../../core/Screens';
import { CreateState } from '../../create/CreateState';
import { type Control, stage, Tween } from '../../engine';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { ReceiveData } from '../../progression/rewards/ReceiveData';
import { bindButtons } from '../../windows/bindButtons';
import { GameModeUI } from '../ui/GameModeUI';

const SURVIVAL = 1;
const CREATE = 2;

/** Every game starts here: survival or free building. */
export class GameModeView extends GameModeUI {
  private static ins: GameModeView | undefined;
  SelectModeId = SURVIVAL;

  private constructor() {
    super();
    bindButtons(this, [
      [this.startBtn, () => this.StartBtn()],
      [this.mode1Btn, () => this.Mode1Btn()],
      [this.mode2Btn, () => this.Mode2Btn()],
    ]);
  }

  static get Ins(): GameModeView {
    if (!GameModeView.ins || GameModeView.ins.destroyed) GameModeView.ins = new GameModeView();
    return GameModeView.ins;
  }

  /** Ends it, if it is there: its pictures are large, and most players don't come back to it. */
  static Leave() {
    GameModeView.ins?.onLeave();
  }

  /** `first`: for the first time since the game was opened. */
  onEnter(first = false) {
    stage.addChild(this);
    this.visible = true;
    this.enter.play();
    this.breathe.play(0, true);
    this.Init();
    if (!first) return;
    GetSDK().eportAnalytics(AnalyticsEventType.Id83002);
    GetSDK().eportAnalytics_ta('Loading_funnel', { Main_interface: 1 });
  }

  onLeave() {
    this.destroy();
  }

  Init() {
    this.SelectModeId = SURVIVAL;
    this.lockImg.visible = false;
    this.ChangeSelect();
    this.startNewDay();
  }

  ChangeSelect() {
    const isSurvival = this.SelectModeId === SURVIVAL;
    this.select1Img.visible = isSurvival;
    this.select2Img.visible = !isSurvival;
    this.raise(this.mode1Btn, isSurvival);
    this.raise(this.mode2Btn, !isSurvival);
    this.title1Img.skin = `subpkg/GameUI/${isSurvival ? 'mode_ui_09' : 'mode_ui_10'}.png`;
    this.title2Img.skin = `subpkg/GameUI/${isSurvival ? 'mode_ui_08' : 'mode_ui_07'}.png`;
  }

  Mode1Btn() {
    this.select(SURVIVAL);
  }

  Mode2Btn() {
    this.select(CREATE);
  }

  StartBtn() {
    GetSDK().ClickStart();
    if (this.SelectModeId === CREATE) Screens.Open('CreateStartView');
    else if (GameData.isLookStory === 0) GameRoot.Ins.LookGameStory();
    else {
      GameRoot.Ins.onEnterSpaceAreaScene();
      GetSDK().eportAnalytics_ta('survival_start');
    }
    this.onLeave();
  }

  private select(mode: number) {
    if (mode === this.SelectModeId) return;
    this.SelectModeId = mode;
    this.ChangeSelect();
  }

  private raise(card: Control, selected: boolean) {
    const scale = selected ? 1.03 : 0.94;
    Tween.clear(card);
    Tween.to(card, { scaleX: scale, scaleY: scale }, 250, { ease: 'backOut' });
  }

  /** Some things can be had a few times a day; the day begins when the player comes here. */
  private startNewDay() {
    const today = GameData.getDay();
    if (Number(GameData.MoneyDay) >= Number(today)) return;
    GameData.GoldNum = 0;
    ReceiveData.TurnTableNow = 0;
    GameData.ChestFreeNum = GameData.ChestFreeMax;
    GameData.MoneyDay = today;
    CreateState.GiftOutNum = 0;
  }
}
