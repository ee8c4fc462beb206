import type { Animator, Node3D } from '../engine';
import { BuildingComponent } from '../station/BuildingComponent';
import type { BuildingEntity } from '../station/BuildingEntity';
import { Bystanders } from '../station/Bystanders';
import { FriendModel } from './FriendModel';

/** The clips of the guide's model. */
export enum NpcAnimState {
  Stand = 'Stand',
  Hit = 'Hit',
  Happy = 'Happy',
}

/** The one who shows a new player around: cheers when asked to, flinches when she is hit, and is away while she works. */
export class CmpNpc extends BuildingComponent {
  override isNeedShowIcon = false;
  State = NpcAnimState.Stand;
  /** While her place is in sight. */
  private figure: Node3D | undefined;
  private Animator: Animator | undefined;

  constructor(building: BuildingEntity) {
    super(building);
    building.OnEnableDisplay = () => {
      this.figure = building.Sprite?.children[0];
      if (this.figure) Bystanders.add(this.figure);
      this.Animator = this.figure?.animator;
      this.play(NpcAnimState.Stand);
      this.Update();
    };
    building.OnDisableDisplay = () => {
      // Another station may get the model next.
      if (this.figure) this.figure.active = true;
      this.figure = undefined;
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

  private comeOrGo() {
    const { figure, mBuilding } = this;
    if (!figure) return;
    const isHere = !FriendModel.isAtWork(FriendModel.F1);
    // Nobody bumps into her while she is away.
    if (!isHere) mBuilding.DisableCollider();
    else if (!figure.active) mBuilding.EnableCollider();
    figure.active = isHere;
  }

  override Update() {
    this.comeOrGo();
    if (this.State !== NpcAnimState.Stand && this.Animator && this.Animator.normalizedTime >= 1)
      this.play(NpcAnimState.Stand);
  }
}
