import { GameRoot } from '../../core/GameRoot';
import { ObjectPool } from '../../core/ObjectPool';
import { type Node3D, Tween } from '../../engine';
import type { BuildingEntity } from '../BuildingEntity';

const JOLT = { size: 1.08, ms: 260 };

/** An effect that plays at a building as long as it is shown there. Its prefab loads by itself. */
export class StandingEffect {
  private effect: Node3D | undefined;
  private isOn = false;

  constructor(
    private readonly building: BuildingEntity,
    private readonly name: string,
  ) {
    building.effects.push(this);
  }

  /** It needs the building's model to be there. */
  set visible(on: boolean) {
    const isWanted = on && this.building.isShow;
    if (isWanted === this.isOn) return;
    this.isOn = isWanted;
    if (isWanted) this.show();
    else this.hide();
  }

  /** It swells for a moment. */
  jolt() {
    if (!this.effect) return;
    const { scale } = this.effect;
    Tween.clear(scale);
    scale.setScalar(JOLT.size);
    Tween.to(scale, { x: 1, y: 1, z: 1 }, JOLT.ms, { ease: 'quadOut' });
  }

  private show() {
    ObjectPool.Ins.getItem(this.name, (effect) => {
      // The prefab took its time: by now the effect may be over, or another copy be there.
      if (!this.isOn || this.effect) {
        ObjectPool.Ins.recover(this.name, effect);
        return;
      }
      effect.position.copy(this.building.position);
      if (GameRoot.Ins.mSceneadd(effect)) this.effect = effect;
    });
  }

  private hide() {
    if (!this.effect) return;
    Tween.clear(this.effect.scale);
    this.effect.scale.setScalar(1);
    ObjectPool.Ins.recover(this.name, this.effect);
    this.effect = undefined;
  }
}
