import { EventCenter } from '../../base/EventCenter';
import { FirstTriggerType } from '../../base/FirstTriggerType';
import { GuideStep } from '../../base/GuideStep';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { ItemConfig } from '../../core/ItemConfig';
import type { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { refusePrice } from '../../core/refusePrice';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { SpaceAreaData } from '../../progression/exploring/SpaceAreaData';
import { PaidClaim } from '../../progression/rewards/PaidClaim';
import { ReceiveKind } from '../../progression/rewards/ReceiveKind';
import { bindButtons } from '../../windows/bindButtons';
import { HandContent } from '../HandContent';
import { TranscriptConfig } from '../ruins/TranscriptConfig';
import type { TranscriptInfo } from '../tables/TranscriptInfoTable';
import { TranscriptTipUI } from '../ui/TranscriptTipUI';

const GOLD = 25;
/** The first visit to this ruin leads to an easier copy of it. */
const FIRST_RUIN = 10001;

/** Tells what a ruin holds, and lets the player in: once for free, then for an item, gold or a video. */
export class TranscriptTipView extends TranscriptTipUI {
  private readonly paidClaim = new PaidClaim(ReceiveKind.GoTranscript);

  constructor(private readonly ruin: TranscriptInfo) {
    super();
    this.img_icon.skin = ruin.bgIcon;
    this.lab_name.text = ruin.Name;
    this.lab_des.text = ruin.Des;
    TranscriptTipView.showFinds(this.passList, ruin.GoItems);
    TranscriptTipView.showFinds(this.awardsList, ruin.CanGetItems);
    this.showPrices();
    bindButtons(this, [
      [this.btn_close, () => this.onLeave()],
      [this.btn_go, () => this.go()],
      [this.adBtn, () => this.pay()],
    ]);
    if (GameData.guideStep === GuideStep.ChooseRuin) EventCenter.Ins.event(EventCenter.kNextStep);
    GetSDK().ShowBannerAd();
  }

  private static showFinds(list: TranscriptTipView['passList'], items: readonly ItemData[]) {
    list.renderHandler = ({ parts }, index) => {
      parts.aIcon.skin = ItemConfig.iconOf(items[index].Id);
    };
    list.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [items[index].Id]);
    list.repeatX = items.length;
    list.array = items;
  }

  private get isFree(): boolean {
    return GameData.GetFristTrigger(FirstTriggerType.GoTranscript);
  }

  private showPrices() {
    const hasGold = GameData.Gold >= GOLD;
    this.adImg.skin = hasGold ? 'subpkg/GameUI/dajinbi.png' : this.paidClaim.icon;
    this.adLabel.text = hasGold ? String(GOLD) : '探索';
    const { Id, Num } = SpaceAreaData.kIntoTranscriptExpend;
    this.NeedItem.visible = !this.isFree;
    this.btn_go.gray = !this.isFree && PackageManager.GetPackageItemById(Id).Num < Num;
  }

  private go() {
    if (this.btn_go.gray) refusePrice('火箭背包不足');
    else if (this.isFree) this.enter(() => GameData.SetFristTrigger(FirstTriggerType.GoTranscript, false));
    else this.enter(() => PackageManager.UseItem([SpaceAreaData.kIntoTranscriptExpend]));
  }

  private pay() {
    if (GameData.Gold >= GOLD) this.enter(() => GameData.AddGold(-GOLD));
    else {
      this.paidClaim.pay(this, () => {
        // It pays the fee, now or later: the ruin may not come.
        GameData.AddGold(GOLD);
        this.pay();
      });
    }
  }

  /** Nobody pays for a ruin that isn't there, nor for one that never comes. */
  private enter(takeFee: () => void) {
    const { Id } = this.ruin;
    const isFirst = Id === FIRST_RUIN && GameData.GetFristTrigger(FirstTriggerType.Transcript);
    const id = isFirst ? SpaceAreaData.FristTranscript.Id : Id;
    if (!TranscriptConfig.GetConfig(id)) return;
    LevelScene.Ins?.ChangeThings(HandContent.Nothing);
    GameRoot.Ins.onEnterTranscriptScene(id, () => {
      takeFee();
      if (isFirst) GameData.SetFristTrigger(FirstTriggerType.Transcript, false);
    });
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
