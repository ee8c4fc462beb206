import { TimelinessType } from '../base/TimelinessType';

/** A stack of one item, as it moves through the game: a reward, a price, a drop, a mail's content. */
export class ItemData {
  Durability?: number | null = null;
  Timeliness?: TimelinessType = TimelinessType.Forever;
  /** Seconds that a `Time` stack lasts after pick-up. */
  DieTime?: number | null = null;

  constructor(
    public Id = 0,
    public Num = 0,
  ) {}
}
