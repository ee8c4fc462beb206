import { BuildConfig } from '../../../base/BuildConfig';
import { EventCenter } from '../../../base/EventCenter';
import { GameData } from '../../../core/GameData';
import type { ItemData } from '../../../core/ItemData';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { timer } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { ShopConfig } from '../ShopConfig';
import { ShopUI } from '../ui/ShopUI';
import { GoodCards } from './GoodCards';
import { ShopTabs } from './ShopTabs';

/** Goods for gold, and for those who have none. */
export class ShopView extends ShopUI {
  private readonly cards = new GoodCards(this);

  /** Opens on a tab that sells something of what is sought. */
  constructor(sought: readonly ItemData[] = []) {
    super();
    this.panel.centerY = BuildConfig.windowY;
    bindButtons(this, [[this.btn_gold, () => Screens.Open('GameMoneyView')]]);
    this.backBtn.events.on('click', this, this.onLeave);
    EventCenter.Ins.on(EventCenter.kRefreshShopGold, this, this.refreshGold);
    new ShopTabs(this.TypeList, ShopConfig.ShopTable, this.cards, ShopConfig.tabThatSells(sought));
    this.refreshGold();
    timer.everyFrame(this, () => this.cards.countDown());
    GetSDK().ShowInterstitialAd();
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
  }

  /** The player's gold has changed, and with it which goods can be paid for. */
  private refreshGold() {
    this.lab_gooldNum.text = String(GameData.Gold);
    this.cards.refresh();
  }

  onLeave() {
    SoundManager.PlaySound('Button');
    Screens.Close(this);
  }
}
