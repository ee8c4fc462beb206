import { type Check, check } from '../base/check';
import { TimelinessType } from '../base/TimelinessType';
import { ItemId } from './tables/ItemId';

const soundStack = check.record(
  { Id: check.whole(), Num: check.or(check.number, 1) },
  {
    Durability: check.orNull(check.number),
    Timeliness: check.whole(TimelinessType.Forever, TimelinessType.Duplicate),
    DieTime: check.orNull(check.number),
  },
);

/** A stack of one item, as it moves through the game: a reward, a price, a drop, a mail's content. */
export class ItemData {
  Durability?: number | null = null;
  Timeliness?: TimelinessType = TimelinessType.Forever;
  /** Seconds that a `Time` stack lasts after pick-up. */
  DieTime?: number | null = null;

  /** More of one thing than anybody can have earned, but for gold: it would fill mail after mail. */
  static readonly Most = 10_000;

  static readonly check: Check<ItemData> = (value) => {
    const stack = soundStack(value);
    return stack && { ...stack, Num: stack.Id === ItemId.Gold ? stack.Num : Math.min(stack.Num, ItemData.Most) };
  };

  constructor(
    public Id = 0,
    public Num = 0,
  ) {}
}
