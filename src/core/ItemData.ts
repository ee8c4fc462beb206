import { type Check, check } from '../base/check';
import { TimelinessType } from '../base/TimelinessType';

/** A stack of one item, as it moves through the game: a reward, a price, a drop, a mail's content. */
export class ItemData {
  Durability?: number | null = null;
  Timeliness?: TimelinessType = TimelinessType.Forever;
  /** Seconds that a `Time` stack lasts after pick-up. */
  DieTime?: number | null = null;

  static readonly check: Check<ItemData> = check.record(
    { Id: check.whole(), Num: check.or(check.number, 1) },
    {
      Durability: check.orNull(check.number),
      Timeliness: check.whole(TimelinessType.Forever, TimelinessType.Duplicate),
      DieTime: check.orNull(check.number),
    },
  );

  constructor(
    public Id = 0,
    public Num = 0,
  ) {}
}
