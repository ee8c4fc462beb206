import { EventCenter } from '../../../base/EventCenter';
import { timer } from '../../../engine';
import { AttackType } from '../../tables/AttackType';
import { Attack } from './Attack';

/** Throws a bomb: one that hurts, or one that stops defence buildings. */
export class ThrowAttack extends Attack {
  press() {
    const { hand, config } = this;
    const { mBulletSpawnNode: muzzle, mWeaponSprite: model } = hand;
    this.begin();
    this.playSound();
    if (!muzzle || !model) return;
    const { point } = this.takeAim();
    timer.after(config.DelayTime, this.player.mPlayer, () => {
      const from = muzzle.worldPosition;
      const { Damage = 0, DurationTime = 0, AtkRange, MoveSpeed = 0, ExplodeMesh } = config;
      const bombs = this.scene.BombManager;
      if (config.AttackType === AttackType.Magnetic) {
        bombs?.CreateMagneticBomb(model, DurationTime, AtkRange, from, point, MoveSpeed, ExplodeMesh);
      } else bombs?.CreateGrenadeBomb(model, Damage, AtkRange, from, point, MoveSpeed, ExplodeMesh);
      // The hand is empty until it has reached for the next one.
      model.active = false;
    });
    EventCenter.Ins.event(EventCenter.kExpendDurability);
    hand.useUp();
    // Also the last one stays in sight until it flies.
    model.active = true;
  }

  override update() {
    const { mWeaponAnimator } = this.hand;
    const isOver = mWeaponAnimator ? mWeaponAnimator.normalizedTime >= 1 : this.player.isClipOver;
    if (!isOver) return;
    const { mWeaponSprite: model } = this.hand;
    this.player.ToIdle();
    if (model && this.hand.isUsing(this)) model.active = true;
  }
}
