import { GameRoot } from '../core/GameRoot';
import { OxygenShieldConfig } from '../core/OxygenShieldConfig';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { Color, type Node3D, pictureSphere } from '../engine';

const PICTURE = 'Resources/Conventional/shield.png';
const BLUE = new Color(0, 0.5, 1);
const DRIFT = 0.0003;
const OPACITY = 0.2;
const PULSE = 0.01;

/** The bubble of air around the station. It flickers when the air runs out. */
export class OxygenShieldModel {
  private mModel: Node3D | undefined;
  private mLevel = 0;
  private mColorADir = -1;

  onUpdate() {
    const { OxygenShieldValue } = PlayerAttribute;
    if (OxygenShieldValue <= 0) {
      if (this.mModel) this.mModel.active = false;
      return;
    }
    const model = this.showModel();
    const [renderer] = model?.renderers ?? [];
    if (!renderer) return;
    if (renderer.pictureOffset) renderer.pictureOffset.x = (renderer.pictureOffset.x + DRIFT) % 1;
    renderer.alpha = OxygenShieldValue < OxygenShieldConfig.KWarningValue ? this.pulse(renderer.alpha) : OPACITY;
  }

  private showModel(): Node3D | undefined {
    if (!this.mModel) {
      const sphere = pictureSphere(PICTURE, 1);
      for (const renderer of sphere.renderers) {
        renderer.tint = BLUE;
        renderer.alpha = OPACITY;
      }
      if (GameRoot.Ins.mSceneadd(sphere)) this.mModel = sphere;
    }
    const { mModel } = this;
    if (!mModel) return undefined;
    mModel.active = true;
    const level = PlayerAttribute.OxygenShieldLevel;
    if (this.mLevel !== level) {
      this.mLevel = level;
      mModel.scale.setScalar(OxygenShieldConfig.GetOxygenShieldLevelInfoFromLevel(level)?.ShieldRange ?? 1);
    }
    return mModel;
  }

  private pulse(alpha: number): number {
    const next = alpha + PULSE * this.mColorADir;
    if (next >= OPACITY) this.mColorADir = -1;
    if (next <= 0) this.mColorADir = 1;
    return Math.min(Math.max(next, 0), OPACITY);
  }

  onUninit() {
    this.mModel?.destroy();
    this.mModel = undefined;
  }
}
