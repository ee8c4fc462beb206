import type { BuildingEntity } from '../BuildingEntity';
import type { DefenseInfo } from '../tables/DefenseTable';
import { CmpDefense } from './CmpDefense';
import { StandingEffect } from './StandingEffect';

/** Guards what is around it, and shows it by flames, lightning or a dome. */
export abstract class CmpField extends CmpDefense {
  protected readonly mEffect: StandingEffect;

  constructor(building: BuildingEntity, config: DefenseInfo) {
    super(building, config);
    this.mEffect = new StandingEffect(building, config.ExplodeEffect ?? '');
    building.OnEnableDisplay = () => {
      this.mEffect.visible = true;
    };
  }

  override Uninit() {
    super.Uninit();
    this.mEffect.visible = false;
  }
}
