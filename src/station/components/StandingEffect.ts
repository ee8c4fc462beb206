import { GameRoot } from '../../core/GameRoot';
import { ObjectPool } from '../../core/ObjectPool';
import type { Node3D } from '../../engine';
import type { BuildingEntity } from '../BuildingEntity';

/** An effect that plays at a building as long as it is shown there. */
export class StandingEffect {
  private effect: Node3D | undefined;
  private isOn = false;

  constructor(
    private readonly building: BuildingEntity,
    private readonly name: string,
  ) {}

  /** It needs the building's model to be there. */
  set visible(on: boolean) {
    const isWanted = on && this.building.isShow;
    if (isWanted === this.isOn) return;
    this.isOn = isWanted;
    if (isWanted) this.show();
    else this.hide();
  }

  private show() {
    const effect = ObjectPool.Ins.GetLoaderRes(this.name);
    if (!effect) return;
    effect.position.copy(this.building.position);
    if (GameRoot.Ins.mSceneadd(effect)) this.effect = effect;
  }

  private hide() {
    if (this.effect) ObjectPool.Ins.recover(this.name, this.effect);
    this.effect = undefined;
  }
}
