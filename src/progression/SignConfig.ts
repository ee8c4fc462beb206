import { GameData } from '../core/GameData';
import { SignTable } from './tables/SignTable';

/** What a day of signing in brings. */
export interface SignInfo {
  /** The day, from 1. */
  Id: number;
  ItemId: number;
  Num: number;
}

export class SignConfig {
  static readonly SignTable = SignTable;

  /** Today's reward waits. */
  static get isDue(): boolean {
    return Number(GameData.SignNow) < Number(GameData.getDay());
  }
}
