import { HpUI } from '../../core/ui/HpUI';
import { stage } from '../../engine';

/** How far above a monster's feet it floats, on the stage. */
const HEIGHT = 200;
/** The HUD's upper row ends here. The bars of those who stand on a roof, or right before the player, stay below it. */
const TOP = 110;
/** The feet of who stands right before the player are out of sight, but no farther below the stage than this. */
const NEAR = 250;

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

  /** Floats over a point of the stage that has the depth z, and above the height of a head. */
  SetHpPos(x: number, y: number, z: number, isHidden = false, head = y) {
    const feet = y < stage.height + NEAR ? Math.min(y, stage.height) : y;
    const isOut = Math.abs(x - stage.width / 2) > (stage.width + this.width) / 2;
    const isAway = isOut || Math.abs(feet - stage.height / 2) > (stage.height + this.height) / 2;
    this.visible = !isHidden && !isAway && this.hpPro.value > 0;
    if (!this.visible) return;
    this.x = x;
    this.y = Math.max(Math.min(feet - HEIGHT * z, head), TOP);
    this.scaleX = z;
    this.scaleY = z;
  }
}
