import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { ItemConfig } from '../../core/ItemConfig';
import type { ItemData } from '../../core/ItemData';
import { isLent } from '../../core/isLent';
import { PackageManager } from '../../core/PackageManager';
import { refusePrice } from '../../core/refusePrice';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { flyToBackpack, placeOf } from '../../windows/flyToBackpack';
import { colourHeld } from '../../windows/showPrice';
import type { CmpBusinessman } from '../components/CmpBusinessman';
import { ExchangeUI } from '../ui/ExchangeUI';

/** What the travelling merchant has to offer. */
export class ExchangeView extends ExchangeUI {
  /** The chosen place of the shelf. */
  private ItemIndexNow: number | undefined;

  constructor(private readonly merchant: CmpBusinessman) {
    super();
    this.desLabel.text = merchant.Des;
    this.itemList.renderHandler = this.GetItemListData;
    this.itemList.clickHandler = (place) => this.tapPlace(place);
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.refreshBtn, () => this.renewShelf()],
      [this.buyBtn, () => this.buy()],
    ]);
    this.needBox.events.on('click', this, () => this.explain(this.offer?.need));
    this.itemBox.events.on('click', this, () => this.explain(this.offer?.item));
    timer.everyFrame(this, this.ShowTime);
    GetSDK().announceWindow(PopupViewType.Open16);
    this.choose(undefined);
    this.ShowTime();
  }

  private explain(item: ItemData | null | undefined) {
    if (item) EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [item.Id]);
  }

  private get offer() {
    return this.ItemIndexNow === undefined ? undefined : this.merchant.offers[this.ItemIndexNow];
  }

  private ShowTime() {
    this.timeLabel.text = MathUtil.changeTimeStr(this.merchant.mResidueTimer);
  }

  private readonly GetItemListData = ({ parts }: (typeof this.itemList.cells)[number], place: number) => {
    const { item } = this.merchant.offers[place];
    const isSoldOut = this.merchant.nonArray[place] <= 0;
    parts.itemImg.skin = ItemConfig.iconOf(item.Id);
    parts.itemImg.gray = isSoldOut;
    parts.nameLabel.text = ItemConfig.nameOf(item.Id);
    parts.numLabel.text = String(item.Num);
    parts.numLabel.visible = !isSoldOut;
    parts.timeImg.visible = isLent(item);
    parts.selectImg.visible = place === this.ItemIndexNow;
    parts.outImg.visible = isSoldOut;
  };

  private tapPlace(place: number) {
    SoundManager.PlaySound('Button');
    if (this.merchant.nonArray[place] > 0) this.choose(place);
    else GetSDK().ShowTips('该物品已售罄');
  }

  private choose(place: number | undefined) {
    this.ItemIndexNow = place;
    const { offer } = this;
    const isVideo = offer?.need === null;
    this.buyBtn.disabled = offer === undefined;
    this.adImg.visible = isVideo;
    this.adBox.visible = isVideo;
    this.changeBox.visible = !isVideo;
    this.showPrice(offer?.need ?? undefined);
    this.itemImg.skin = ItemConfig.iconOf(offer?.item.Id);
    this.numLabel.text = offer ? MathUtil.showFloat(offer.item.Num) : '';
    this.timeImg.visible = isLent(offer?.item);
    this.itemList.array = this.merchant.offers;
  }

  private showPrice(price: ItemData | undefined) {
    this.needImg.skin = ItemConfig.iconOf(price?.Id);
    this.hasLabel.visible = price !== undefined;
    this.needLabel.visible = price !== undefined;
    if (!price) return;
    const held = PackageManager.GetPackageItemById(price.Id).Num;
    this.hasLabel.text = MathUtil.showFloat(held);
    colourHeld(this.hasLabel, held >= price.Num);
    this.needLabel.text = `/${MathUtil.showFloat(price.Num)}`;
  }

  private buy() {
    const { ItemIndexNow: place, offer, merchant } = this;
    if (place === undefined || !offer) return;
    if (offer.need) {
      if (merchant.canSell(place)) this.take(place);
      else refusePrice(`${ItemConfig.nameOf(offer.need.Id)}不足`);
      return;
    }
    GetSDK().watchVideo(this, VideoSpot.Video40, () => this.take(place));
  }

  private take(place: number) {
    const { merchant, itemBox } = this;
    if (merchant.HandOver(place)) flyToBackpack([merchant.offers[place].item], [placeOf(itemBox)]);
    this.choose(merchant.nonArray[place] > 0 ? place : undefined);
  }

  private renewShelf() {
    GetSDK().watchVideo(this, VideoSpot.Video14, () => {
      this.merchant.RefreshItem();
      this.choose(undefined);
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
