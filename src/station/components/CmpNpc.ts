import type { Animator } from '../../engine';
import { BuildingComponent } from '../BuildingComponent';
import type { BuildingEntity } from '../BuildingEntity';
import { Bystanders } from '../Bystanders';

/** The clips of the guide's model. */
export enum NpcAnimState {
  Stand = 'Stand',
  Hit = 'Hit',
  Happy = 'Happy',
}

/** The one who shows a new player around: cheers when asked to, and flinches when she is hit. */
export class CmpNpc extends BuildingComponent {
  override isNeedShowIcon = false;
  State = NpcAnimState.Stand;
  /** While she is to be seen. */
  private Animator: Animator | undefined;

  constructor(building: BuildingEntity) {
    super(building);
    building.OnEnableDisplay = () => {
      if (building.Sprite) Bystanders.add(building.Sprite);
      this.Animator = building.Sprite?.children[0]?.animator;
      this.play(NpcAnimState.Stand);
    };
    building.OnDisableDisplay = () => {
      this.Animator = undefined;
    };
    building.onHit = () => this.play(NpcAnimState.Hit);
  }

  Happy() {
    this.play(NpcAnimState.Happy);
  }

  private play(state: NpcAnimState) {
    this.State = state;
    this.Animator?.play(state);
  }

  override Update() {
    if (this.State !== NpcAnimState.Stand && this.Animator && this.Animator.normalizedTime >= 1)
      this.play(NpcAnimState.Stand);
  }
}
