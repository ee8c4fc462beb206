import { Screens } from '../../../core/Screens';
import type { Point } from '../../../engine';
import { CollectionTip2UI } from '../ui/CollectionTip2UI';
import { showTip } from './showTip';

/** Where a page is to be found. */
export class CollectionTip2View extends CollectionTip2UI {
  constructor(itemId: number, point: Point) {
    super();
    showTip(this, itemId, point);
  }

  onLeave() {
    Screens.Close(this);
  }
}
