import { DeviceClock } from '../../base/DeviceClock';
import { GameData } from '../../core/GameData';
import { LevelScene } from '../../core/LevelScene';
import { Vector3 } from '../../engine';

const PERIOD = 500;

const feet = new Vector3();

/** Remembers where the player last stood on a building: a fall leads back there. */
export class StandingPlace {
  next = 0;

  onUpdate() {
    const scene = LevelScene.Ins;
    if (!scene?.rules.catchesFalls || !scene.mPlayerEntity) return;
    if (DeviceClock.left(this, 'next', PERIOD) > 0) return;
    this.next = Date.now() + PERIOD;
    scene.mPlayerEntity.mPlayer.getWorldPosition(feet);
    if (GameData.PlayerPos?.equals(feet)) return;
    if (scene.floorAt(feet)) GameData.PlayerPos = feet.clone();
  }
}
