import { check } from '../../base/check';

/** One of a bench's places to make something in. */
export interface ProduceSlotData {
  /** The product, or 0. */
  GenItemFixedID: number;
  GenItemNum: number;
  /** Seconds of play; a product with none left is done. */
  GenResidueTime: number;
  /** Seconds that the recipe takes, before the bench's speed-up. */
  GenProductTime: number;
  /** It is open for use; any other has to be bought. */
  IsLock: boolean;
  /** A video has opened it, and no gold. */
  ByVideo: boolean;
}

export const emptySlot = (IsLock = false, ByVideo = false): ProduceSlotData => ({
  GenItemFixedID: 0,
  GenItemNum: 0,
  GenResidueTime: 0,
  GenProductTime: 0,
  IsLock,
  ByVideo,
});

/** A damaged slot stays in its place. */
export const checkSlot = check.or<ProduceSlotData>(
  check.record({
    GenItemFixedID: check.whole(),
    GenItemNum: check.whole(),
    GenResidueTime: check.within(0, Number.MAX_VALUE),
    GenProductTime: check.whole(),
    IsLock: check.flag,
    ByVideo: check.or(check.flag, false),
  }),
  emptySlot(),
);
