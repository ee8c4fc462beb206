import type { ItemData } from './ItemData';

export interface MailInfo {
  IsCheck: boolean;
  Title: string;
  /** When it came, ms since the epoch. */
  nData: number;
  Items: ItemData[];
}
