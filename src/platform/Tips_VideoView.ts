import { EventCenter } from '../base/EventCenter';
import { hostTimer, stage } from '../engine';
import { Tips_VideoUI } from './ui/Tips_VideoUI';

/** ms until the player may give up on the video. */
const PATIENCE = 3000;

export class Tips_VideoView extends Tips_VideoUI {
  private dropOffer = () => {};

  /** `givenUp` hears that the player goes on without the video. */
  constructor(private readonly givenUp: () => void) {
    super();
    this.visible = false;
    this.zOrder = 10000;
    this.Im_tips.events.on('click', this, this.giveUp);
  }

  Show() {
    this.visible = true;
    this.tip.visible = false;
    this.TXT.text = '广告加载中...';
    stage.addChild(this);
    this.dropOffer();
    // The game stands still.
    this.dropOffer = hostTimer.after(PATIENCE, () => this.offerReturn());
  }

  Hide() {
    this.dropOffer();
    this.visible = false;
    this.removeSelf();
  }

  /** The whole game goes, and begins anew. */
  override destroy() {
    if (this.visible) this.givenUp();
    this.dropOffer();
    super.destroy();
  }

  private offerReturn() {
    this.tip.visible = true;
  }

  private giveUp() {
    if (!this.tip.visible) return;
    EventCenter.Ins.event('SDKAudiovolume', true);
    this.givenUp();
    this.Hide();
  }
}
