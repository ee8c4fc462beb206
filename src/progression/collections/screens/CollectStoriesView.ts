/*
 * Fills the window from an item id, then reveals it in two animations, `ani2` and after it `ani1`.
 * The confirm button gets its handler only when the second has ended. An item without a story
 * entry leaves both texts empty.
 */
import { BuildConfig } from '../../../base/BuildConfig';
import { ItemConfig } from '../../../core/ItemConfig';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { CollectionManager } from '../CollectionManager';
import { CollectStoriesUI } from '../ui/CollectStoriesUI';

/** Shows a page for the first time. */
export class CollectStoriesView extends CollectStoriesUI {
  constructor(itemId: number) {
    super();
    const page = CollectionManager.GetCollectionItem(itemId);
    this.itemImg.skin = ItemConfig.iconOf(itemId);
    this.nameLabel.text = page?.Name ?? '';
    this.desLabel.text = page?.Stories ?? '';
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    SoundManager.PlaySound('UI_zz');
    // Both completions are set before the first `play`, so neither can be missed.
    this.ani2.onComplete = () => this.ani1.play();
    this.ani1.onComplete = () => bindButtons(this, [[this.bingoBtn, () => this.onLeave()]]);
    this.ani2.play();
  }

  onLeave() {
    Screens.Close(this);
  }
}
