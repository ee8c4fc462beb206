import type { LevelScene } from '../../core/LevelScene';
import { SoundManager } from '../../core/SoundManager';
import { Vector3 } from '../../engine';
import { FloorStepTable } from '../tables/StepSoundTable';

/** Units from one foot to the other, in time with the arms. */
const STRIDE = { upright: 1, sneaking: 1.55 };
/** Nobody walks this far in a frame. */
const LEAP = 0.5;

/** Each step is heard, by what it falls on. */
export class Footsteps {
  private readonly last = new Vector3();
  private walked = 0;

  constructor(private readonly scene: LevelScene) {}

  /** Once a frame, with the place of the feet. */
  onUpdate(feet: Vector3, isWalking: boolean, isSneaking: boolean) {
    const moved = Math.hypot(feet.x - this.last.x, feet.z - this.last.z);
    this.last.copy(feet);
    if (!isWalking || this.scene.isPlayerDie) this.walked = 0;
    else if (moved < LEAP) this.walked += moved;
    if (this.walked < (isSneaking ? STRIDE.sneaking : STRIDE.upright)) return;
    this.walked = 0;
    const floor = this.scene.floorAt(feet);
    SoundManager.PlaySound((floor && FloorStepTable[floor.Config.SoundsArray[1]]) ?? this.scene.stepSound);
  }
}
