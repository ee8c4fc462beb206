import type { ItemData } from '../../core/ItemData';
import type { GoodPayKind } from './tables/GoodPayKind';
import type { GoodQualityType } from './tables/GoodQualityType';

/** Something for sale. */
export interface GoodInfo {
  Id: number;
  /** Also the title of the mail that brings it. */
  GName: string;
  Icon: string;
  GetType: GoodPayKind;
  /** Gold. */
  Price: number;
  /** Claims by video a day, and the ms between two of them. */
  FreeCount?: number;
  CDTime?: number;
  /** The price of an `Item` good. */
  Need?: ItemData;
  /** How often a player may buy it while it is offered; without it, always. */
  Num?: number;
  Goods: readonly ItemData[];
  Quality: GoodQualityType;
  Des: string;
}
