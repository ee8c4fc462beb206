import { SceneType } from '../core/SceneType';
import { SoundManager } from '../core/SoundManager';
import { Vector3 } from '../engine';
import { DeathType } from '../hud/DeathType';
import { CollisionGroup } from './CollisionGroup';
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

  protected onFall() {
    this.isPlayerDie = true;
    this.mLevelUI?.ShowRebornUI?.(DeathType.Fall);
  }
}
