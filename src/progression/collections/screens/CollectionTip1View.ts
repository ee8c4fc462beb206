/*
 * Leaves place, icon, name, source and closing to `showTip`, and adds only the story, which is
 * empty for an item without an entry. `onLeave` serves both the back button and `kCloseCollTip`.
 */
import { Screens } from '../../../core/Screens';
import type { Control } from '../../../engine';
import { CollectionManager } from '../CollectionManager';
import { CollectionTip1UI } from '../ui/CollectionTip1UI';
import { showTip } from './showTip';

/** What a page says that was read before. */
export class CollectionTip1View extends CollectionTip1UI {
  constructor(itemId: number, middle: Control) {
    super();
    showTip(this, itemId, middle);
    this.desLabel.text = CollectionManager.GetCollectionItem(itemId)?.Stories ?? '';
  }

  onLeave() {
    Screens.Close(this);
  }
}
