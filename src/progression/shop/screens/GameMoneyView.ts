import { MathUtil } from '../../../base/MathUtil';
import { earnGold } from '../../../core/earnGold';
import { GameData } from '../../../core/GameData';
import { GameRoot } from '../../../core/GameRoot';
import { ItemConfig } from '../../../core/ItemConfig';
import { Screens } from '../../../core/Screens';
import { GetSDK } from '../../../platform/GetSDK';
import { PopupViewType } from '../../../platform/PopupViewType';
import { VideoSpot } from '../../../platform/VideoSpot';
import { bindButtons } from '../../../windows/bindButtons';
import { restButton } from '../../../windows/restButton';
import { GameMoneyUI } from '../ui/GameMoneyUI';

const MONEY = 50;
const BESIDE_ICON = 22;

/** Gold for nothing, six times a day; every second time a video is asked for. */
export class GameMoneyView extends GameMoneyUI {
  constructor() {
    super();
    bindButtons(this, [
      [this.bingoBtn, () => this.claim()],
      [this.backBtn, () => this.onLeave()],
      [this.thankBtn, () => this.onLeave()],
    ]);
    this.draw();
    GetSDK().announceWindow(PopupViewType.Open8);
  }

  private get needsVideo(): boolean {
    return GameData.GoldNum % 2 === 1;
  }

  private get share(): number {
    return ItemConfig.GoldArray[GameData.GoldNum];
  }

  private draw() {
    const count = GameData.GoldNum;
    const most = ItemConfig.GoldArray.length;
    this.show1Box.visible = count >= most;
    this.show2Box.visible = count < most;
    if (count >= most) return;
    this.moneyNum.text = MathUtil.showFloat(Math.round(MONEY * this.share));
    this.adImg.visible = this.needsVideo;
    this.adLabel.centerX = this.needsVideo ? BESIDE_ICON : 0;
    this.desLabel.text =
      count === 0
        ? '累计领取次数越多，获得金币越多！'
        : `今日已累计领取${count}次，领取金币+${Math.round(100 * (this.share - 1))}%`;
    this.numLabel.text = `(${count}/${most})`;
  }

  private claim() {
    restButton(this.bingoBtn);
    if (!this.needsVideo) {
      this.pay();
      return;
    }
    GetSDK().watchVideo(this, VideoSpot.Video3, () => this.pay());
  }

  private pay() {
    earnGold(Math.round(MONEY * this.share), 3, '观看视频');
    GameData.GoldNum++;
    if (GameRoot.Ins.isGuide) this.onLeave();
    else this.draw();
  }

  onLeave() {
    Screens.Close(this);
  }
}
