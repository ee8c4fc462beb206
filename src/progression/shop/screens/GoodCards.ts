import { EventCenter } from '../../../base/EventCenter';
import { TimeFormatHM } from '../../../base/TimeFormatHM';
import { GameData } from '../../../core/GameData';
import { ItemConfig } from '../../../core/ItemConfig';
import type { Screen } from '../../../core/Screens';
import { timer } from '../../../engine';
import { AnalyticsEventType } from '../../../platform/AnalyticsEventType';
import { GetSDK } from '../../../platform/GetSDK';
import { VideoSpot } from '../../../platform/VideoSpot';
import { bindButtons } from '../../../windows/bindButtons';
import { ActivityConfig } from '../../festival/ActivityConfig';
import { ActivityData } from '../../festival/ActivityData';
import { PaidClaim } from '../../rewards/PaidClaim';
import { ReceiveKind } from '../../rewards/ReceiveKind';
import type { GoodInfo } from '../GoodInfo';
import { ShopConfig } from '../ShopConfig';
import { ShopManager } from '../ShopManager';
import { GoodPayKind } from '../tables/GoodPayKind';
import { GoodQualityType } from '../tables/GoodQualityType';
import type { ShopView } from './ShopView';

type Card = ShopView['GoodList']['cells'][number];

const GOLD_ICON = 'subpkg/GameUI/battle_icon_03.png';
const FRAMES = {
  [GoodQualityType.None]: '',
  [GoodQualityType.Purple]: 'subpkg/GameUI/kuang1.png',
  [GoodQualityType.Gold]: 'subpkg/GameUI/kuang2.png',
  [GoodQualityType.Red]: 'subpkg/GameUI/kuang3.png',
};
const BOX = 70;
const GAP = 5;
/** ms between the taps of a double tap, at most. */
const HURRY = 220;
/** ms within which another tap shows that the player wants many of a thing: then each of them counts. */
const SERIES = 600;
const MOST_IN_VIEW = 5;

/** The goods of a tab, each on a card with the ways to get it. */
export class GoodCards {
  private goods: GoodInfo[] = [];
  private lastPress: { good: GoodInfo; time: number; isOneOfMany: boolean } | undefined;

  /** The shop, or with `festival` the festival's. */
  constructor(
    private readonly shop: Screen & Pick<ShopView, 'GoodList'>,
    private readonly festival = false,
  ) {
    shop.GoodList.renderHandler = (card, index) => this.draw(card, this.goods[index]);
  }

  show(ids: readonly number[]) {
    const config = this.festival ? ActivityConfig : ShopConfig;
    this.goods = ids.flatMap((id) => config.GetGoodInfoById(id) ?? []);
    this.shop.GoodList.array = this.goods;
    this.shop.GoodList.scrollPosition = 0;
  }

  refresh() {
    this.shop.GoodList.refresh();
  }

  private draw(card: Card, good: GoodInfo) {
    const { Icon, lab_ItemName, lab_des, btn_buy, btn_video } = card.parts;
    Icon.skin = good.Icon;
    lab_ItemName.text = good.GName;
    lab_des.text = good.Des;
    this.drawItems(card, good);
    btn_buy.visible = good.GetType !== GoodPayKind.Advertising;
    this.drawPrice(card, good);
    GoodCards.drawStock(card, good);
    bindButtons(this.shop, [[btn_video, () => this.watchFor(good)]]);
    this.countDownOn(card, good);
  }

  private drawItems({ parts: { ItemList } }: Card, { Goods, Quality }: GoodInfo) {
    const shown = Math.min(Goods.length, MOST_IN_VIEW);
    ItemList.width = BOX * shown + GAP * (shown - 1);
    // The card may have shown a good of more items before.
    ItemList.array = [];
    ItemList.renderHandler = (cell, index) => {
      const { itemImg, numLabel, frameImg } = cell.parts;
      itemImg.skin = ItemConfig.iconOf(Goods[index].Id);
      numLabel.text = String(Goods[index].Num);
      frameImg.skin = this.festival ? '' : FRAMES[Quality];
    };
    ItemList.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [Goods[index].Id]);
    ItemList.array = Goods;
  }

  private drawPrice({ parts: { btn_buy, adImg, lab_price } }: Card, good: GoodInfo) {
    const isGift = !this.festival && good.GetType !== GoodPayKind.Gold && GameData.Gold < good.Price;
    const claim = isGift ? new PaidClaim(ReceiveKind.Shop) : undefined;
    const price = good.GetType === GoodPayKind.Item ? good.Need : undefined;
    adImg.skin = claim?.icon ?? (price ? ItemConfig.GetItemConfigById(price.Id)?.Icon : undefined) ?? GOLD_ICON;
    lab_price.text = claim ? '免费' : String(price?.Num ?? good.Price);
    const press = () => {
      if (!this.isDouble(good)) this.buy(good, claim);
    };
    bindButtons(this.shop, [[btn_buy, press]]);
  }

  /** Whether this is the second of two hurried taps. */
  private isDouble(good: GoodInfo): boolean {
    const last = this.lastPress?.good === good ? this.lastPress : undefined;
    const gap = timer.now - (last?.time ?? Number.NEGATIVE_INFINITY);
    this.lastPress = { good, time: timer.now, isOneOfMany: gap < SERIES };
    return gap < HURRY && !last?.isOneOfMany;
  }

  /** How many are left for the player. */
  private static drawStock({ parts: { numBox, numLabel, btn_buy, btn_video } }: Card, good: GoodInfo) {
    const left = GoodCards.stockOf(good);
    numBox.visible = left < Infinity;
    numLabel.text = String(left);
    for (const button of [btn_buy, btn_video]) button.gray = left <= 0;
  }

  private static stockOf({ Id, Num = Infinity }: GoodInfo): number {
    return Num - (ActivityData.getShopBuyNum(Id)?.Num ?? 0);
  }

  /** Each frame: when the next claim by video is free. */
  countDown() {
    for (const [index, good] of this.goods.entries()) {
      const card = this.shop.GoodList.getCell(index);
      if (card) this.countDownOn(card, good);
    }
  }

  private countDownOn({ parts: { btn_buy, btn_video, lab_CdTime } }: Card, good: GoodInfo) {
    const isOffer = good.GetType === GoodPayKind.Advertising || good.GetType === GoodPayKind.RandomItem;
    const left = (good.CDTime ?? 0) - ShopManager.timeSinceClaim(good.Id, this.festival);
    const hasClaims = ShopManager.IsShopGoodHaveFreeCount(good, this.festival);
    const isFree = isOffer && hasClaims && left <= 0;
    lab_CdTime.visible = isOffer && !isFree;
    if (lab_CdTime.visible) lab_CdTime.text = hasClaims ? `${TimeFormatHM(left)}后免费` : '今日该免费次数已用完';
    btn_video.disabled = !isFree;
    btn_video.visible = good.GetType === GoodPayKind.Advertising || isFree;
    if (good.GetType === GoodPayKind.RandomItem) btn_buy.visible = !isFree;
  }

  private buy(good: GoodInfo, claim: PaidClaim | undefined) {
    if (GoodCards.isSoldOut(good)) return;
    const isReported = good.GetType === GoodPayKind.Coin;
    if (claim) {
      claim.pay(this.shop, () => {
        ShopManager.BuyItem(good);
        if (isReported) GoodCards.report(good, claim.isVideo ? '视频' : '分享');
        this.refresh();
      });
    } else if (good.GetType === GoodPayKind.Item) ShopManager.ItemBuyGood(good, this.festival);
    else {
      ShopManager.CoinBuyGood(good, this.festival);
      if (isReported) GoodCards.report(good, '金币');
    }
    GetSDK().eportAnalytics(AnalyticsEventType.Id83021, { v10: good.Id });
    this.refresh();
  }

  private static isSoldOut(good: GoodInfo): boolean {
    const isSoldOut = GoodCards.stockOf(good) <= 0;
    if (isSoldOut) GetSDK().ShowTips('已售罄！');
    return isSoldOut;
  }

  private watchFor(good: GoodInfo) {
    if (GoodCards.isSoldOut(good)) return;
    GetSDK().watchVideo(this.shop, VideoSpot.Video2, () => {
      ShopManager.VideoBuyGood(good, this.festival);
      GetSDK().eportAnalytics(AnalyticsEventType.Id83021, { v10: good.Id });
      GoodCards.report(good, '视频');
      this.refresh();
    });
  }

  private static report({ Price, GName }: GoodInfo, cost_type: string) {
    GetSDK().eportAnalytics_ta('shop_buy', { cost_type, cost_amount: Price, item_name: GName, item_amount: 1 });
  }
}
