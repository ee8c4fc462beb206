import { timer } from '../../../engine';
import { GoodCards } from '../../shop/screens/GoodCards';
import { ShopTabs } from '../../shop/screens/ShopTabs';
import { ActivityConfig } from '../ActivityConfig';
import { ActivityShopUI } from '../ui/ActivityShopUI';
import { FestivalTabs } from './FestivalTabs';

/** What the festival's gifts buy. Two skins are found nowhere else. */
export class ActivityShopView extends ActivityShopUI {
  private readonly tabs = new FestivalTabs(this);
  private readonly cards = new GoodCards(this, true);

  constructor() {
    super();
    this.dateLabel.visible = false;
    new ShopTabs(this.TypeList, ActivityConfig.ShopTable, this.cards);
    timer.everyFrame(this, () => this.cards.countDown());
  }

  onLeave() {
    this.tabs.close();
  }
}
