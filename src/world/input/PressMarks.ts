import type { StageDirection } from '../../core/LevelScene';
import { type Control, Image, stage, timer } from '../../engine';

const PICTURE = 'subpkg/GameUI/321.png';
const TAP_TIME = 100;

/** Rings under the finger: one for each tap, and one that lasts as long as a long press does something. */
export class PressMarks {
  private longClickImage: Control | undefined;

  showClickIcon100ms(place: StageDirection) {
    const image = PressMarks.make(place);
    timer.after(TAP_TIME, image, () => image.destroy());
  }

  showLongClickImage({ x, y }: StageDirection) {
    this.longClickImage ??= PressMarks.make({ x, y });
    Object.assign(this.longClickImage, { x, y });
  }

  hideLongClickImage() {
    this.longClickImage?.destroy();
    this.longClickImage = undefined;
  }

  private static make({ x, y }: StageDirection): Control {
    const image = new Image();
    Object.assign(image, { skin: PICTURE, anchorX: 0.5, anchorY: 0.5, x, y, mouseEnabled: false });
    return stage.addChild(image);
  }
}
