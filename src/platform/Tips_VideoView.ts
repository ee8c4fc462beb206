import { EventCenter } from '../base/EventCenter';
import { engine, stage, timer } from '../engine';
import { Tips_VideoUI } from './ui/Tips_VideoUI';

/** ms until the player may give up on the video. */
const PATIENCE = 3000;

export class Tips_VideoView extends Tips_VideoUI {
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
    timer.after(PATIENCE, this, this.offerReturn);
  }

  Hide() {
    timer.clear(this);
    this.visible = false;
    this.removeSelf();
  }

  private offerReturn() {
    this.tip.visible = true;
  }

  private giveUp() {
    if (!this.tip.visible) return;
    EventCenter.Ins.event('SDKAudiovolume', true);
    engine.resume();
    this.givenUp();
    this.Hide();
  }
}
