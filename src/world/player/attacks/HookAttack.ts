import { SoundManager } from '../../../core/SoundManager';
import { type Node3D, timer, Vector3 } from '../../../engine';
import { PlayerActionState } from '../../PlayerActionState';
import { Attack } from './Attack';

/** Units a second, out and back. */
const SPEED = 60;
const ARRIVED = 0.5;
/** ms for which the line pulls taut on what it has caught. */
const TUG = 70;
const KICKS = { leaves: 0.8, catches: -1.1, returns: 0.7 };
const FLASH = { name: 'EPlayerArrestFire', life: 600 };
const way = new Vector3();

/** Throws the hook, which comes back with the first thing that it comes near to. */
export class HookAttack extends Attack {
  private readonly head: Node3D | undefined;
  private readonly launcher: Node3D | undefined;
  private readonly plug: Node3D | undefined;
  private readonly target = new Vector3();
  /** Where the hook's head is. Kept here, as the head itself hangs on the arm and would sway with it. */
  private readonly place = new Vector3();
  private tautUntil = 0;

  constructor(...about: ConstructorParameters<typeof Attack>) {
    super(...about);
    const { mPlayer } = this.player;
    this.head = mPlayer.find('Bone004');
    this.launcher = mPlayer.find('Wuqi01');
    this.plug = mPlayer.find('Shaizi0');
  }

  override get hasTarget(): boolean {
    const { mCamera } = this.player;
    const reach = this.config.AtkDistance ?? 0;
    return this.scene.FloatingMgr?.isOnLine(mCamera.worldPosition, mCamera.forward, reach) ?? false;
  }

  press() {
    const { player } = this;
    player.mState = PlayerActionState.HookWait;
    player.PlayAnimation(this.config.AnimationType);
    this.playSound();
    const { mCamera } = player;
    this.target.copy(mCamera.forward).multiplyScalar(this.config.AtkDistance ?? 0);
    this.target.add(mCamera.getWorldPosition(way));
  }

  override update() {
    const { head, launcher, player } = this;
    if (!head || !launcher) {
      player.ToIdle();
      return;
    }
    if (player.mState === PlayerActionState.HookWait) this.wait(head);
    else if (player.mState === PlayerActionState.HookGo) this.flyOut(head);
    else this.flyBack(head, launcher);
  }

  /** It leaves when the arm is stretched. */
  private wait(head: Node3D) {
    const { player } = this;
    if (!player.isClipOver) return;
    player.mState = PlayerActionState.HookGo;
    player.lowerHands();
    player.kick(KICKS.leaves);
    head.getWorldPosition(this.place);
  }

  private flyOut(head: Node3D) {
    const { player, plug } = this;
    const hasCaught = this.scene.FloatingMgr?.findFloating(head) ?? false;
    if (!hasCaught && this.place.distanceTo(this.target) > ARRIVED) {
      this.move(head, this.target);
      return;
    }
    player.mState = PlayerActionState.HookBack;
    if (plug) plug.active = false;
    if (!hasCaught) return;
    this.tautUntil = timer.now + TUG;
    SoundManager.PlaySound(this.config.SoundNames[1]);
    SoundManager.VibrateShort();
    player.kick(KICKS.catches);
    this.scene.showEffect(FLASH, this.place, head.worldQuaternion);
  }

  private flyBack(head: Node3D, launcher: Node3D) {
    if (timer.now < this.tautUntil) {
      head.worldPosition = this.place;
      return;
    }
    const { player, plug } = this;
    const { FloatingMgr } = this.scene;
    const hand = launcher.getWorldPosition(way).clone();
    const distance = this.place.distanceTo(hand);
    if (distance >= ARRIVED) {
      this.move(head, hand);
      for (const float of FloatingMgr?.CatchFloatingList ?? []) float.shrinkNear(distance);
      return;
    }
    if (FloatingMgr?.CatchFloatingList.length) player.kick(KICKS.returns);
    FloatingMgr?.AddPack();
    head.position.set(0, 0, 0);
    player.ToIdle();
    if (plug) plug.active = true;
  }

  private move(head: Node3D, goal: Vector3) {
    const { place } = this;
    const left = way.subVectors(goal, place).length();
    const step = Math.min((SPEED * timer.delta) / 1000, left);
    if (left > 0) place.addScaledVector(way, step / left);
    head.worldPosition = place;
  }
}
