import type { StageDirection } from '../../core/LevelScene';

/** Any way to steer the player beside the stick. */
export abstract class InputController {
  OnMoveDirection: ((direction: StageDirection) => void) | undefined;

  abstract Enable(): void;
  abstract Disable(): void;

  Destroy() {
    this.OnMoveDirection = undefined;
    this.Disable();
  }
}
