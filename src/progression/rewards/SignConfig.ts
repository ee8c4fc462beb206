import { earnGold } from '../../core/earnGold';
import { GameData } from '../../core/GameData';
import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { ItemId } from '../../core/tables/ItemId';
import { SignTable } from './tables/SignTable';

/** What a day of signing in brings. */
export interface SignInfo {
  /** The day, from 1. */
  Id: number;
  ItemId: number;
  Num: number;
}

const REPORTED_GOLD = 50;

export class SignConfig {
  static readonly SignTable = SignTable;

  /** Today's reward waits. */
  static get isDue(): boolean {
    return Number(GameData.SignNow) < Number(GameData.getDay());
  }

  static pay(reward: ItemData) {
    if (reward.Id === ItemId.Gold) earnGold(reward.Num, 4, '签到', REPORTED_GOLD);
    else PackageManager.AddItemOrMail('签到奖励', [reward]);
  }
}
