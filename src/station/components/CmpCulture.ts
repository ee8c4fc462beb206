import { CmpPlants } from './CmpPlants';
import type { ProduceSlotData } from './ProduceSlotData';

/** The potted tree, on which fruits grow and ripen, each on its own side. */
export class CmpCulture extends CmpPlants {
  protected override readonly plantHeight = 0;

  protected override modelOf({ GenResidueTime }: ProduceSlotData): string {
    return GenResidueTime === 0 ? 'stage2' : 'stage0';
  }
}
