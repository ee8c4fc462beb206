import { EventCenter } from '../../base/EventCenter';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { PVPChallengeData } from '../PVPChallengeData';
import { RaidStart } from '../RaidStart';
import { RevengePVPUI } from '../ui/RevengePVPUI';

/** Asks whether to raid a raider. */
export class RevengePVPView extends RevengePVPUI {
  constructor(
    private readonly pkid: number,
    private readonly raider: string,
    name: string,
  ) {
    super();
    this.titleLabel.text = `您是否要向${name}进行复仇？`;
    this.showPrice();
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.showPrice);
    bindButtons(this, [
      [this.bingoBtn, () => this.avenge()],
      [this.backBtn, () => this.onLeave()],
    ]);
  }

  private showPrice() {
    const isFree = PVPChallengeData.PKNum_Free > 0;
    this.adImg.visible = !isFree;
    this.bingoBtn.labelPadding = isFree ? '0' : '0,0,0,44';
    this.bingoBtn.gray = PVPChallengeData.PKNum <= 0;
  }

  private avenge() {
    if (PVPChallengeData.PKNum <= 0) {
      GetSDK().ShowTips('您今天的挑战次数已全部用完');
      this.onLeave();
    } else if (PVPChallengeData.PKNum_Free > 0) this.start();
    else {
      GetSDK().watchVideo(this, VideoSpot.Video32, () => {
        PVPChallengeData.PayTry();
        this.start();
      });
    }
  }

  private start() {
    RaidStart.Revenge(this.pkid, this.raider);
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
