import { CollisionGroup } from '../base/CollisionGroup';
import { GameRoot } from '../core/GameRoot';
import { type Node3D, Script, Vector3 } from '../engine';
import { ChooseRoleAnimState } from './ChooseRoleAnimState';
import { GlidingFigure } from './GlidingFigure';
import { Role } from './Role';

/** Squared distance at which a walker is there. */
const NEAR_ENOUGH = 0.1;

/** One of the two who can be chosen: stands, or walks to the front and back. */
export class ChooseRoleEntity extends Script {
  playerID = Role.Man;
  BirthPot: Node3D | undefined;
  EndPot: Node3D | undefined;
  /** Units a frame. */
  mSpeed = 0.05;
  isArrivedTag = false;
  mAnimState = ChooseRoleAnimState.None;

  private mScene = GameRoot.Ins._ChooseRolesScene;
  private mTargetPoint: Node3D | undefined;
  private readonly mDirection = new Vector3();
  private figure: GlidingFigure | undefined;

  get mModle(): Node3D {
    return this.node;
  }

  /** The man begins in front, the woman behind. */
  InitData(playerId: Role, birthPoint: Node3D, frontPoint: Node3D) {
    this.playerID = playerId;
    this.BirthPot = birthPoint;
    this.EndPot = frontPoint;
    this.standAt(playerId === Role.Man ? frontPoint : birthPoint);
    const body = this.mModle.childAt(0);
    if (body) this.figure = new GlidingFigure(body);
    for (const renderer of this.mModle.allRenderers()) {
      renderer.castShadow = true;
      renderer.receiveShadow = false;
    }
    // It is there to be tapped; the model is moved by its position.
    const mController = this.mModle.addCharacterController({
      radius: 0.5,
      height: 2,
      center: [0, 1, 0],
      group: CollisionGroup.kPlayerGroup,
    });
    mController.gravity.set(0, 0, 0);
    this.play(ChooseRoleAnimState.Stand);
  }

  GoTagPot(toFront = false) {
    const target = toFront ? this.EndPot : this.BirthPot;
    if (!target) return;
    this.isArrivedTag = false;
    this.play(ChooseRoleAnimState.Stand);
    this.mTargetPoint = target;
    this.mDirection.subVectors(target.worldPosition, this.mModle.position).normalize();
    this.figure?.follow(() => this.mModle.lookAt(target.worldPosition));
    this.play(ChooseRoleAnimState.Run);
  }

  override onUpdate() {
    const target = this.mTargetPoint;
    if (!target || this.isArrivedTag) return;
    const { position } = this.mModle;
    if (position.distanceToSquared(target.worldPosition) > NEAR_ENOUGH) {
      position.addScaledVector(this.mDirection, this.mSpeed);
      return;
    }
    this.isArrivedTag = true;
    this.mTargetPoint = undefined;
    this.play(ChooseRoleAnimState.Stand);
    this.figure?.follow(() => this.standAt(target));
    if (!this.mScene) return;
    this.mScene.mRoleUI?.SetbingoBtn(false);
    this.mScene.isSelect = false;
  }

  DestorySelf() {
    this.mScene = undefined;
    this.mTargetPoint = undefined;
    this.figure?.stop();
    this.mModle.destroy();
  }

  private standAt(point: Node3D) {
    this.mModle.position.copy(point.worldPosition);
    this.mModle.quaternion.copy(point.worldQuaternion);
  }

  private play(state: ChooseRoleAnimState.Stand | ChooseRoleAnimState.Run) {
    if (state === this.mAnimState) return;
    this.mAnimState = state;
    const mAnimator = this.mModle.childAt(0)?.animator;
    if (!mAnimator) return;
    mAnimator.speed = 1;
    mAnimator.play(ChooseRoleAnimState[state]);
  }
}
