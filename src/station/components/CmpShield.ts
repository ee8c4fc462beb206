import { Box3, Vector3 } from '../../engine';
import { CmpField } from './CmpField';

/** Takes the hits for all that stands in its dome. */
export class CmpShield extends CmpField {
  override LoadDataCompeled() {
    const { x, y, z } = this.mBuilding.Info.Grid;
    const { Distance } = this.defenseConfig;
    this.bound = new Box3().setFromCenterAndSize(new Vector3(x, y, z), new Vector3().setScalar(Distance));
    this.mBuilding.onHit = () => this.mEffect.jolt();
  }
}
