import type { GoodInfo } from '../shop/GoodInfo';
import { ActivityEveryTaskTable } from './tables/ActivityEveryTaskTable';
import { ActivityGoodTable } from './tables/ActivityGoodTable';
import { ActivityShopTable } from './tables/ActivityShopTable';
import { ActivitySignTable } from './tables/ActivitySignTable';
import { ActivityTaskTable } from './tables/ActivityTaskTable';
import { TranscriptActivity } from './tables/TranscriptActivity';

/** What the spring festival brings. */
export class ActivityConfig {
  static readonly Table = ActivityTaskTable;
  static readonly EveryTaskTable = ActivityEveryTaskTable;
  static readonly SignTable = ActivitySignTable;
  static readonly ShopTable = ActivityShopTable;
  static readonly GoodTable = ActivityGoodTable;
  static readonly TranscriptActivity = TranscriptActivity;
  /** Its beast, the only one that traps stun. */
  static readonly ActivityEnemyId = 101;

  static GetGoodInfoById(id: number): GoodInfo | null {
    const good = ActivityGoodTable.find((row) => row.Id === id);
    if (!good) console.error('No such good of the festival', id);
    return good ?? null;
  }
}
