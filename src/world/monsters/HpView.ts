import { HpUI } from '../../core/ui/HpUI';
import { stage } from '../../engine';

/** How far above a monster's feet it floats, on the stage. */
const HEIGHT = 200;

/** The bar above a monster's head. */
export class HpView extends HpUI {
  constructor(private readonly HpMax: number) {
    super();
    this.zOrder = 1;
    this.hpPro.value = 1;
    stage.addChild(this);
  }

  SetProgressValue(hp: number) {
    this.hpPro.value = hp / this.HpMax;
    if (hp <= 0) this.visible = false;
  }

  /** Floats over a point of the stage that has the depth z. */
  SetHpPos(x: number, y: number, z: number, isHidden = false) {
    const isOut = Math.abs(x - stage.width / 2) > (stage.width + this.width) / 2;
    const isAway = isOut || Math.abs(y - stage.height / 2) > (stage.height + this.height) / 2;
    this.visible = !isHidden && !isAway && this.hpPro.value > 0;
    if (!this.visible) return;
    this.x = x;
    this.y = y - HEIGHT * z;
    this.scaleX = z;
    this.scaleY = z;
  }
}
