import { EventCenter } from '../../base/EventCenter';
import { GameRoot } from '../../core/GameRoot';
import { stage, timer } from '../../engine';
import { FloatingTip } from '../../platform/base/FloatingTip';
import { ChatStore } from '../ChatStore';
import { LampUI } from '../ui/LampUI';

const STEP = 2;
const OVER_SCENE = { top: 180, scaleX: 1, scaleY: 1 };
/** Above the texts and buttons of an open window. */
const OVER_WINDOW = { top: 0, scaleX: 0.6, scaleY: 0.6 };

/** One horn line, passing from right to left. */
export class LampView extends LampUI {
  private distance = 0;
  private loop = true;

  constructor() {
    super();
    this.zOrder = 999;
  }

  OnEnter(text = '', loop = true) {
    stage.addChild(this);
    GameRoot.Ins.isHorn = true;
    this.stand();
    this.lab_event.text = text;
    this.loop = loop;
    this.startPass();
    timer.everyFrame(this, this.onFrame);
  }

  private stand() {
    Object.assign(this, stage.hasWindow ? OVER_WINDOW : OVER_SCENE);
    // There, tips have the same place, and a moment only.
    this.visible = !stage.hasWindow || !stage.views.some((view) => view instanceof FloatingTip);
  }

  private startPass() {
    this.lab_event.x = this.width;
    this.distance = this.lab_event.width + this.width;
  }

  private onFrame() {
    this.stand();
    this.lab_event.x -= STEP;
    this.distance -= STEP;
    if (this.distance > 0) return;
    if (this.loop) this.startPass();
    else this.OnLeave();
  }

  private OnLeave() {
    const next = ChatStore.GetHorn();
    if (next === null) GameRoot.Ins.isHorn = false;
    else EventCenter.Ins.event(EventCenter.kHornChat, next);
    this.destroy();
  }
}
