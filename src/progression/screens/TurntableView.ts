import { DeviceClock } from '../../base/DeviceClock';
import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { ItemConfig } from '../../core/ItemConfig';
import { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { timer } from '../../engine';
import { bindButtons } from '../../hud/bindButtons';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { PaidClaim } from '../PaidClaim';
import { ReceiveData } from '../ReceiveData';
import { ReceiveKind } from '../ReceiveKind';
import { TurntableUI } from '../ui/TurntableUI';
import { WheelRun } from '../WheelRun';
import { PrizeRing } from './PrizeRing';

const REFRESH = 200;
/** ms between two ticks to be heard. */
const TICK = 100;
/** ms that the player looks at the prize. */
const PAUSE = 500;

/** A wheel of twelve prizes, each won once before all come back. */
export class TurntableView extends TurntableUI {
  private readonly claim = new PaidClaim(ReceiveKind.TurnTable);
  private readonly ring: PrizeRing;
  private IsTurn = false;
  private tickTime = 0;

  constructor() {
    super();
    const prizes = ItemConfig.TurnTable.length;
    if (GameData.TurnTableArray.length !== prizes || !GameData.TurnTableTrue) TurntableView.ResetTurnTable();
    this.ring = new PrizeRing(this.itemBox);
    this.ring.refresh();
    this.adImg.skin = this.claim.icon;
    this.backBtn.events.on('click', this, this.close);
    bindButtons(this, [
      [this.ticketBtn, () => this.spinFree()],
      [this.adBtn, () => this.spinForMore()],
    ]);
    this.RefNumLabel();
    timer.every(REFRESH, this, this.RefNumLabel);
    GetSDK()?.ShowBannerAd();
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open17 });
  }

  private static ResetTurnTable() {
    GameData.TurnTableArray = ItemConfig.TurnTable.map(() => true);
  }

  private RefNumLabel() {
    const { TurnTableNum, TurnTableNow, TurnTableInterval } = ReceiveData;
    const wait = TurnTableInterval - DeviceClock.since(ReceiveData, 'TurnTableTime') / 1000;
    const left = TurnTableNum - TurnTableNow;
    if (wait > 0) this.numLabel.text = MathUtil.showTimeStr(wait);
    else if (!this.IsTurn) this.numLabel.text = `(${left}/${TurnTableNum})`;
    this.ticketBtn.disabled = this.IsTurn || wait > 0 || left <= 0;
    this.adBtn.disabled = this.IsTurn;
  }

  private spinFree() {
    ReceiveData.TurnTableNow++;
    ReceiveData.TurnTableTime = Date.now();
    this.Luckdraw(1);
  }

  private spinForMore() {
    // One spin at a time, also for two fingers.
    this.ticketBtn.disabled = true;
    this.claim.pay(this, () => this.Luckdraw(MathUtil.RandomInt(2, 11)));
  }

  private Luckdraw(Radio: number) {
    this.IsTurn = true;
    this.RefNumLabel();
    const RangeArray = ItemConfig.TurnTable.flatMap(({ Weights }, slot) =>
      GameData.TurnTableArray[slot] ? [{ Weights, slot }] : [],
    );
    const RewardIndex = MathUtil.GetArrayWeights(RangeArray);
    const run = new WheelRun(RangeArray.length, RewardIndex);
    this.ring.SelectIndex = RangeArray[0].slot;
    const OpenLuck = () => {
      if (!run.tick()) return;
      this.ring.SelectIndex = RangeArray[run.position].slot;
      this.tick();
      if (!run.isOver) return;
      timer.clear(this, OpenLuck);
      this.ring.nudge();
      timer.after(PAUSE, this, () => this.GetItem(RangeArray[RewardIndex].slot, Radio));
    };
    timer.everyFrame(this, OpenLuck);
  }

  private tick() {
    if (timer.now - this.tickTime < TICK) return;
    this.tickTime = timer.now;
    SoundManager.PlaySound('Turntable');
  }

  private GetItem(slot: number, Radio: number) {
    const { Id, Num } = ItemConfig.TurnTable[slot].item;
    const prize = [new ItemData(Id, Num * Radio)];
    GameData.TurnTableArray[slot] = false;
    Screens.Open('GetRewardsView', prize, () => PackageManager.AddItemOrMail('礼包奖励', prize));
    if (!GameData.TurnTableTrue) TurntableView.ResetTurnTable();
    this.IsTurn = false;
    this.ring.SelectIndex = null;
    this.RefNumLabel();
  }

  private close() {
    if (this.IsTurn) {
      GetSDK()?.ShowTips('请等待转盘停下');
      return;
    }
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    if (ReceiveData.TurnTableNow >= ReceiveData.TurnTableNum) EventCenter.Ins.event(EventCenter.kCleanTurnEff);
    Screens.Close(this);
  }
}
