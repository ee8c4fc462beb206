import { GameRoot } from '../core/GameRoot';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { stage } from '../engine';
import { GetItemTipUI } from './ui/GetItemTipUI';

const ABOVE_SCREENS = 1002;
/** How far the hot bar reaches up, with the player's experience on it. */
const HOT_BAR = 120;

/** Tells of one item received. */
export class GetItemTipView extends GetItemTipUI {
  Show({ Id, Num }: Pick<ItemData, 'Id' | 'Num'>, onDone?: (view: GetItemTipView) => void) {
    this.icon.skin = ItemConfig.iconOf(Id);
    this.lab_numName.text = `${Num} X ${ItemConfig.nameOf(Id)}`;
    this.aniGetItem.onComplete = () => {
      if (onDone) onDone(this);
      else this.destroy();
    };
    this.aniGetItem.play();
    this.zOrder = ABOVE_SCREENS;
    // It rises from below a window, lest it covers the buttons; the guide leaves the hot bar in sight.
    const lowest = stage.height - this.box.y - this.box.height;
    const lower = stage.hasWindow ? lowest - (GameRoot.Ins.isGuide ? HOT_BAR : 0) : 0;
    stage.addChild(Object.assign(this, { top: lower, bottom: -lower }));
  }
}
