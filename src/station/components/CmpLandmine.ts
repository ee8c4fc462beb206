import { LevelScene } from '../../core/LevelScene';
import { ObjectPool } from '../../core/ObjectPool';
import { SoundManager } from '../../core/SoundManager';
import { Quaternion } from '../../engine';
import { CmpDefense } from './CmpDefense';

const BLAST_TIME = 2000;
const UPRIGHT = new Quaternion();

/** Blows up under whoever raids the base. */
export class CmpLandmine extends CmpDefense {
  private isSpent = false;

  override Update() {
    if (this.isSpent || !this.isInChallenge || !this.isReady) return;
    const { mScene, mPlayerEntity: player, BuildingSys } = LevelScene.Ins ?? {};
    if (!mScene || !player?.canBeHit || !this.isInReach(player.position)) return;
    this.isSpent = true;
    const { mBuilding, defenseConfig, Damage } = this;
    ObjectPool.Ins.createEffect(defenseConfig.ExplodeEffect ?? '', mScene, mBuilding.position, UPRIGHT, BLAST_TIME);
    SoundManager.PlaySoundAt('dingding_boom', mBuilding.position);
    player.Hit(Damage, mBuilding.position);
    BuildingSys?.ChallengerRemoveBuilding?.(mBuilding);
  }
}
