import { CollisionGroup } from '../base/CollisionGroup';
import { DeathType } from '../base/DeathType';
import { SceneType } from '../base/SceneType';
import { SoundManager } from '../core/SoundManager';
import { Vector3 } from '../engine';
import { PlayScene } from './PlayScene';
import { TranscriptConfig } from './TranscriptConfig';

/** A ruin. */
export class TranscriptScene extends PlayScene {
  onInit(id: number) {
    this.mType = SceneType.Transcript;
    const config = TranscriptConfig.GetConfig(id);
    if (config) this._initScene(config.Url);
    const ground = this.mScene?.find('Collider')?.collider;
    if (ground) ground.group = CollisionGroup.kTranGroundGroup;
    this._initPlayer(new Vector3(0, 1, 0), 0);
    this.prepareFight();
    this.begin(SoundManager.CombatMusic);
  }

  /** It interrupts whatever the player works at. */
  override _OnPlayerHit() {
    if (this.touches.isLongClick) this.touches.end();
  }

  protected onFall() {
    this.isPlayerDie = true;
    this.mLevelUI?.ShowRebornUI?.(DeathType.Fall);
  }
}
