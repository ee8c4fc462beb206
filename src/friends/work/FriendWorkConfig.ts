import { MathUtil } from '../../base/MathUtil';
import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { type FriendWorkInfo, type FriendWorkLevelInfo, FriendWorkTable } from './tables/FriendWorkTable';

/** How many finds the preview is made of. */
const PREVIEW = 4;

export class FriendWorkConfig {
  static readonly Table = FriendWorkTable;

  static getCfg(id: number): FriendWorkInfo | null {
    const row = FriendWorkTable.find((one) => one.Id === id);
    if (!row) console.error('No such friend-work building', id);
    return row ?? null;
  }

  static getLevelInfo(id: number, level: number): FriendWorkLevelInfo | null {
    return FriendWorkConfig.getCfg(id)?.Mesh[level - 1] ?? null;
  }

  static getUpgrade(id: number, level: number): ItemData[] | null {
    return FriendWorkConfig.getLevelInfo(id, level)?.UpGrade ?? null;
  }

  /** A find. */
  static getItem(id: number, level: number): ItemData[] | null {
    const finds = FriendWorkConfig.getLevelInfo(id, level)?.Item;
    return finds ? finds[MathUtil.RandomInt(0, finds.length)] : null;
  }

  /** What the building may find, for who has yet to send somebody. */
  static GetDefaultItem(id: number, level: number): ItemData[] {
    const finds = FriendWorkConfig.getLevelInfo(id, level)?.Item ?? [];
    return PackageManager.ResetGiftArray(finds.slice(0, PREVIEW).flat());
  }
}
