import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { SoundManager } from '../core/SoundManager';
import { timer } from '../engine';
import { GetItemTipView } from './GetItemTipView';

/** ms after which the next thing begins a new row. */
const IN_A_ROW = 1500;

/** What the player receives, announced one item after the other. */
export class ReceiveToasts {
  /** ms between two toasts. */
  private static readonly receiveShowTime = 200;
  private waitShowReceiveItems: Pick<ItemData, 'Id' | 'Num'>[] = [];
  private receiveShowTimer = 0;
  private note = 0;
  private lastNote = Number.NEGATIVE_INFINITY;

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
    this.playNote();
    new GetItemTipView().Show(item);
    this.receiveShowTimer = ReceiveToasts.receiveShowTime;
  }

  /** What comes in a row climbs a scale. */
  private playNote() {
    this.note = timer.now - this.lastNote < IN_A_ROW ? this.note + 1 : 0;
    this.lastNote = timer.now;
    SoundManager.PlayNote(this.note);
  }
}
