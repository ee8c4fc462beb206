/*
 * Leaves all filling to `showTip`, which also ties the back button and `kCloseCollTip` to
 * `onLeave`.
 */
import { Screens } from '../../../core/Screens';
import type { Control } from '../../../engine';
import { CollectionTip2UI } from '../ui/CollectionTip2UI';
import { showTip } from './showTip';

/** Where a page is to be found. */
export class CollectionTip2View extends CollectionTip2UI {
  constructor(itemId: number, middle: Control) {
    super();
    showTip(this, itemId, middle);
  }

  onLeave() {
    Screens.Close(this);
  }
}
