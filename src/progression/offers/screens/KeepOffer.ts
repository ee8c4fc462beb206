import { MathUtil } from '../../../base/MathUtil';
import { timer } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import type { PopupViewType } from '../../../platform/PopupViewType';
import type { VideoSpot } from '../../../platform/VideoSpot';
import { bindButtons } from '../../../windows/bindButtons';
import { offerClaim } from '../../../windows/offerClaim';
import type { ForeverJetView } from './ForeverJetView';
import type { ForeverSwordView } from './ForeverSwordView';

const REFRESH = 20;

export interface KeepOfferSetup {
  /** When it ends, ms since the epoch. */
  end: () => number;
  spot: VideoSpot;
  reportedAs: PopupViewType;
  claim: () => void;
}

/** What both offers do to keep what was lent: the countdown, the video, the ways out. */
export class KeepOffer {
  constructor(
    private readonly view: ForeverJetView | ForeverSwordView,
    private readonly setup: KeepOfferSetup,
  ) {
    const { bingoBtn, thanksBtn1, thanksBtn, backBtn } = view;
    offerClaim(view, bingoBtn, thanksBtn1, thanksBtn, () => this.watchVideo());
    bindButtons(view, [[backBtn, () => view.onLeave()]]);
    this.showTime();
    timer.every(REFRESH, view, () => this.countDown());
    GetSDK().announceWindow(setup.reportedAs);
  }

  private get secondsLeft(): number {
    return (this.setup.end() - Date.now()) / 1000;
  }

  private showTime() {
    this.view.timeLabel.text = `${MathUtil.showTimeStr(Math.max(0, this.secondsLeft))}\n将彻底消失`;
  }

  private countDown() {
    if (this.secondsLeft <= 0) this.view.onLeave();
    else this.showTime();
  }

  private watchVideo() {
    GetSDK().watchVideo(this.view, this.setup.spot, () => {
      this.view.onLeave();
      this.setup.claim();
    });
  }
}
