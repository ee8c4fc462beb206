import { SceneType } from '../base/SceneType';
import { SoundManager } from '../core/SoundManager';
import { Vector3 } from '../engine';
import type { BuildingInfo } from '../station/BuildingInfo';
import { SpaceAreaScene } from '../world/SpaceAreaScene';
import { ChallengeBuildingSave } from './ChallengeBuildingSave';

const START = new Vector3(0, 2, -11);

/** A raid on a copy of another player's base. */
export class ChallengeScene extends SpaceAreaScene {
  private buildings: BuildingInfo[] = [];

  setEnemyData(buildings: BuildingInfo[]) {
    if (buildings.length === 0) console.log('The base to be raided is empty');
    this.buildings = buildings;
  }

  override onInit() {
    this.mType = SceneType.Challenge;
    this._initScene(ChallengeScene.SceneUrl);
    this._initPlayer(START, 0);
    this.initBuildingSys();
    this.prepareFight();
    this.begin(SoundManager.CombatMusic);
  }

  protected override initBuildingSys() {
    this.build(new ChallengeBuildingSave(this.buildings));
  }
}
