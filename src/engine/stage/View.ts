import { Box } from './Box';
import { Control } from './Control';
import { checkNames, innerFields } from './ownNames';
import { stage } from './Stage';
import type { Timeline } from './Timeline';

/** The root of a layout. */
export class View extends Box {
  /** The layout's timelines; they end with the view. */
  protected readonly timelines: Timeline[] = [];
  private readonly inner = innerFields(this);

  /** For a layout that is an animation and little else. */
  playFirstTimeline(loop: boolean, onComplete: () => void) {
    const [timeline] = this.timelines;
    timeline.onComplete = onComplete;
    timeline.play(0, loop);
  }

  override destroy() {
    for (const timeline of this.timelines) timeline.stop();
    super.destroy();
  }

  protected override stageChanged() {
    super.stageChanged();
    if (this.isOnStage) checkNames(this, this.inner, View.prototype);
  }
}

const SHADE = 0.6;
/** Above all ordinary views. */
const DIALOG_ORDER = 1000;

/** Darkens the stage behind a dialog and keeps touches from what lies below. */
class Shade extends Control {
  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true, zOrder: DIALOG_ORDER });
  }

  protected override arrange() {
    this.graphics.clear().rect(0, 0, this.width, this.height, '#000000', SHADE);
  }
}

/** A view that opens above all others and must be closed before they can be used again. */
export class Dialog extends View {
  private shade: Shade | null = null;

  popup() {
    this.close();
    this.shade = stage.addChild(new Shade());
    this.zOrder = DIALOG_ORDER;
    const isPlaced = [this.left, this.right, this.centerX, this.top, this.bottom, this.centerY].some(
      (at) => at !== null,
    );
    if (!isPlaced) {
      this.centerX = 0;
      this.centerY = 0;
    }
    stage.addChild(this);
  }

  /** Takes it off the stage; it can be opened again until it is destroyed. */
  close() {
    this.shade?.destroy();
    this.shade = null;
    this.removeSelf();
  }

  override destroy() {
    this.shade?.destroy();
    this.shade = null;
    super.destroy();
  }
}
