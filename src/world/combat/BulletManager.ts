import { CampType } from '../../base/CampType';
import { LevelScene } from '../../core/LevelScene';
import type { Vector3 } from '../../engine';
import { Bullet } from './Bullet';
import { BulletConfig } from './BulletConfig';

/** All shots of a level. */
export class BulletManager {
  /** The current level's. */
  static instance: BulletManager | undefined;
  /** In flight or idle. */
  readonly mBullets: Bullet[] = [];

  constructor() {
    BulletManager.instance = this;
  }

  createBullet(cfgId: number, camp: CampType, damage: number, from: Vector3, to: Vector3, onArrive?: () => void) {
    const scene = LevelScene.Ins?.mScene;
    if (!scene || scene.destroyed) {
      console.log('场景被删除 不可创建子弹');
      return;
    }
    const config = BulletConfig.getBulletCfg(cfgId);
    if (!config) {
      console.log('获取子弹配置失败 不可创建子弹');
      return;
    }
    let bullet = this.mBullets.find(({ isInit }) => !isInit);
    if (!bullet) {
      bullet = new Bullet();
      this.mBullets.push(bullet);
    }
    bullet.Init({ config, camp, damage, from, to, onArrive });
  }

  /** A shot that hurts nobody by itself: what it does is done on arrival. */
  createBullet2(cfgId: number, from: Vector3, to: Vector3, onArrive?: () => void) {
    this.createBullet(cfgId, CampType.Null, 0, from, to, onArrive);
  }

  onUpdate() {
    for (const bullet of this.mBullets) if (bullet.isInit) bullet.onUpdate();
  }

  /** The enemies' shots that come this near to a point end there; `hurt` learns of each one's damage, and where it was fired. */
  endNear(point: Vector3, distance: number, hurt: (damage: number, from: Vector3) => void) {
    for (let i = this.mBullets.length - 1; i >= 0; i--) {
      const bullet = this.mBullets[i];
      if (!bullet.isInit || bullet.mCamp !== CampType.Enemy || !bullet.position) continue;
      if (bullet.position.distanceToSquared(point) >= distance * distance) continue;
      hurt(bullet.mDamage, bullet.mBornPos);
      bullet.Hit();
    }
  }

  onUninit() {
    BulletManager.instance = undefined;
    for (const bullet of this.mBullets) bullet.Hit();
    this.mBullets.length = 0;
  }
}
