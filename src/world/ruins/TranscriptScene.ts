import { CollisionGroup } from '../../base/CollisionGroup';
import { DeathType } from '../../base/DeathType';
import { SceneType } from '../../base/SceneType';
import { SoundManager } from '../../core/SoundManager';
import { Vector3 } from '../../engine';
import { PlayScene } from '../PlayScene';
import { Turn } from '../SceneParts';
import type { TranscriptSceneInfo } from '../tables/TranscriptTable';
import { RuinsMonster } from './RuinsMonster';
import { TranscriptBuildingSystem } from './TranscriptBuildingSystem';
import { TranscriptConfig } from './TranscriptConfig';

/** A ruin. */
export class TranscriptScene extends PlayScene {
  declare BuildingSys: TranscriptBuildingSystem | undefined;
  mConfig: TranscriptSceneInfo | null = null;

  onInit(id: number) {
    this.mType = SceneType.Transcript;
    this.mConfig = TranscriptConfig.GetConfig(id);
    if (!this.mConfig) return;
    const { Url, PlayerPosition, PlayerRotition } = this.mConfig;
    this._initScene(Url);
    const ground = this.mScene?.find('Collider')?.collider;
    if (ground) ground.group = CollisionGroup.kTranGroundGroup;
    const { x, y, z } = PlayerPosition;
    this._initPlayer(new Vector3(x, y, z), PlayerRotition);
    this._initBuildingSys();
    this.prepareFight();
    this.begin(SoundManager.CombatMusic);
    this.GenerateMonster();
  }

  private _initBuildingSys() {
    this.BuildingSys = this.use(new TranscriptBuildingSystem(this), Turn.Buildings);
    this.BuildingSys.onInit();
  }

  private GenerateMonster() {
    for (const { Id, Grid } of this.mConfig?.Enemy ?? []) {
      const place = new Vector3(Grid.x, Grid.y, Grid.z);
      this.EnemyManager?.create(Id, place, (model, options) => new RuinsMonster(model, options));
    }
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
