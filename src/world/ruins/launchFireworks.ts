import { MathUtil } from '../../base/MathUtil';
import type { LevelScene } from '../../core/LevelScene';
import { SoundManager } from '../../core/SoundManager';
import { timer, Vector3 } from '../../engine';

const KINDS = ['EFireworkRed', 'EFireworkGold', 'EFireworkJade'] as const;
const LIFE = 3500;
/** ms between two rockets. */
const GAP = 900;
/** Units before the player, and degrees to each side of the view. */
const DISTANCE = [17, 24] as const;
const ASIDE = 32;

const UP = new Vector3(0, 1, 0);

/** Lights up the sky wherever the player looks, until the scene ends. */
export function launchFireworks(scene: LevelScene) {
  const { mScene, mPlayerEntity: player } = scene;
  if (!mScene || !player) return;
  const launch = () => {
    const angle = MathUtil.AngleToRadian(MathUtil.RandomNum(-ASIDE, ASIDE));
    const place = player
      .getForward()
      .clone()
      .setY(0)
      .setLength(MathUtil.RandomNum(...DISTANCE));
    place.applyAxisAngle(UP, angle).add(player.position).setY(0);
    scene.showEffect({ name: KINDS[MathUtil.RandomInt(0, KINDS.length)], life: LIFE }, place);
    SoundManager.PlaySoundAt('firework', place);
  };
  launch();
  timer.every(GAP, mScene, launch);
}
