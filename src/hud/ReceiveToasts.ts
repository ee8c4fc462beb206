import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { GetItemTipView } from './GetItemTipView';

/** What the player receives, announced one item after the other. */
export class ReceiveToasts {
  /** ms between two toasts. */
  private static readonly receiveShowTime = 200;
  private waitShowReceiveItems: Pick<ItemData, 'Id' | 'Num'>[] = [];
  private receiveShowTimer = 0;

  /** More of an item that still waits is announced with it. */
  add(item: ItemData | undefined) {
    if (!item) return;
    const waiting = this.waitShowReceiveItems.find((one) => one.Id === item.Id);
    if (waiting) waiting.Num += item.Num;
    else this.waitShowReceiveItems.push({ Id: item.Id, Num: item.Num });
  }

  clear() {
    this.waitShowReceiveItems = [];
    this.receiveShowTimer = 0;
  }

  onUpdate(frameMs: number) {
    if (this.waitShowReceiveItems.length === 0) return;
    if (this.receiveShowTimer > 0) {
      this.receiveShowTimer -= frameMs;
      return;
    }
    const item = this.waitShowReceiveItems.shift();
    if (!item || !ItemConfig.GetItemConfigById(item.Id)) return;
    new GetItemTipView().Show(item);
    this.receiveShowTimer = ReceiveToasts.receiveShowTime;
  }
}
