import { Screens } from '../../../core/Screens';
import type { Point } from '../../../engine';
import { CollectionManager } from '../CollectionManager';
import { CollectionTip1UI } from '../ui/CollectionTip1UI';
import { showTip } from './showTip';

/** What a page says that was read before. */
export class CollectionTip1View extends CollectionTip1UI {
  constructor(itemId: number, point: Point) {
    super();
    showTip(this, itemId, point);
    this.desLabel.text = CollectionManager.GetCollectionItem(itemId)?.Stories ?? '';
  }

  onLeave() {
    Screens.Close(this);
  }
}
