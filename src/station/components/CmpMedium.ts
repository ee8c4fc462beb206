import { CmpPlants } from './CmpPlants';

/** The small bed, with a seedling on top. */
export class CmpMedium extends CmpPlants {
  protected override readonly plantHeight = 1;

  protected override modelOf(): string {
    return 'Flowers_01';
  }
}
