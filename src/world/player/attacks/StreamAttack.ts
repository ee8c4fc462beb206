import { ResLoader } from '../../../core/ResLoader';
import type { Node3D } from '../../../engine';
import { PlayerActionState } from '../../PlayerActionState';
import { Attack } from './Attack';

/** Beams and flames meet the line of sight this far ahead, since they leave the hand and not the eye. */
const FAR = 20;

/** A beam or a flame leaves the muzzle as long as the button is held. */
export abstract class StreamAttack extends Attack {
  override readonly isSteady = true;
  private mFireMesh: Node3D | undefined;

  /** Once for each interval. */
  protected abstract pulse(muzzle: Node3D): void;

  press() {
    this.showFireMesh();
    this.begin();
    this.update();
  }

  override update() {
    this.pointFireMesh();
    const { mBulletSpawnNode: muzzle } = this.hand;
    if (!muzzle || !this.isDue()) return;
    this.playSound();
    this.pulse(muzzle);
  }

  private showFireMesh() {
    const { mBulletSpawnNode: muzzle } = this.hand;
    if (!this.mFireMesh && muzzle && this.config.FireMesh) {
      this.mFireMesh = ResLoader.Loaderclone(this.config.FireMesh);
      if (this.mFireMesh) muzzle.add(this.mFireMesh);
    }
    if (!this.mFireMesh) return;
    this.mFireMesh.active = true;
    this.mFireMesh.restartEffects();
  }

  /** The arm sways, but beams and flames go where the player looks. */
  private pointFireMesh() {
    const { mCamera } = this.player;
    this.mFireMesh?.lookAt(mCamera.worldPosition.addScaledVector(mCamera.forward, FAR));
  }

  override release() {
    this.stop();
  }

  protected stop() {
    if (this.mFireMesh) this.mFireMesh.active = false;
    this.freeHands();
  }

  /** Ends the attack, unless the hands have begun something else, such as eating. */
  protected freeHands() {
    const { player, hand } = this;
    if (hand.isUsing(this) && player.mState === PlayerActionState.Fire) player.ToIdle();
  }

  override end() {
    this.mFireMesh?.destroy();
    this.mFireMesh = undefined;
  }
}
