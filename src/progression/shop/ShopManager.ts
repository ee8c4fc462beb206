import { DeepCopy } from '../../base/DeepCopy';
import { DeviceClock } from '../../base/DeviceClock';
import { EventCenter } from '../../base/EventCenter';
import { RandomArray } from '../../base/RandomArray';
import { AddMail } from '../../core/AddMail';
import { ItemConfig } from '../../core/ItemConfig';
import { Mailbox } from '../../core/Mailbox';
import { PackageManager } from '../../core/PackageManager';
import { payGold } from '../../core/payGold';
import { refusePrice } from '../../core/refusePrice';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { ActivityData } from '../festival/ActivityData';
import type { GoodInfo } from './GoodInfo';
import type { ShopVideoInfo } from './ShopVideoInfo';
import { GoodPayKind } from './tables/GoodPayKind';

const REPORTED_AS = 2;

/** The shop, and the mailbox that its goods come to. */
export class ShopManager extends Mailbox {
  /** Today's claims by video. */
  declare static ShopVideoCountList: ShopVideoInfo[];

  // Goods of the shop, or with `festival` of the festival's

  static GetShopFreeGoodUsedCount(goodId: number, festival = false): number {
    return ShopManager.claimsOf(goodId, festival)?.Count ?? 0;
  }

  static IsShopGoodHaveFreeCount({ Id, FreeCount = Infinity }: GoodInfo, festival = false): boolean {
    return ShopManager.GetShopFreeGoodUsedCount(Id, festival) < FreeCount;
  }

  /** ms since the latest claim by video. */
  static timeSinceClaim(goodId: number, festival = false): number {
    const claims = ShopManager.claimsOf(goodId, festival);
    return claims ? DeviceClock.since(claims, 'StartTime') : Infinity;
  }

  private static claims(festival: boolean): ShopVideoInfo[] {
    return festival ? ActivityData.ShopVideoList : ShopManager.ShopVideoCountList;
  }

  private static claimsOf(goodId: number, festival: boolean): ShopVideoInfo | undefined {
    return ShopManager.claims(festival).find(({ Id }) => Id === goodId);
  }

  static CoinBuyGood(good: GoodInfo, festival = false) {
    if (payGold(good.Price, REPORTED_AS, '商城购买礼包')) ShopManager.BuyItem(good, festival);
  }

  static ItemBuyGood(good: GoodInfo, festival = false) {
    const { Need } = good;
    if (!Need) return;
    if (PackageManager.GetPackageItemById(Need.Id).Num < Need.Num) {
      refusePrice(`您的${ItemConfig.GetItemConfigById(Need.Id)?.Name}不足！`);
      return;
    }
    PackageManager.UseItem([Need]);
    ShopManager.BuyItem(good, festival);
  }

  /** Hands over a good that is paid for or free. */
  static BuyItem({ Id, GetType, GName, Goods }: GoodInfo, festival = false) {
    if (festival) ActivityData.setShopBuyNum(Id);
    const drawn = GetType === GoodPayKind.RandomItem ? RandomArray(Goods) : undefined;
    if (drawn) Screens.Open('GetRewardsView', [{ ...drawn }], undefined, [drawn]);
    // Not to the backpack, which may be full.
    AddMail(GName, drawn ? [drawn] : Goods);
    GetSDK().ShowTips('购买成功,商品已放入邮箱!');
  }

  /** Hands over a good for which a video was watched. */
  static VideoBuyGood(good: GoodInfo, festival = false) {
    const StartTime = Date.now();
    const claims = ShopManager.claimsOf(good.Id, festival);
    if (claims) Object.assign(claims, { Count: claims.Count + 1, StartTime });
    else ShopManager.claims(festival).push({ Id: good.Id, Count: 1, StartTime });
    ShopManager.BuyItem(good, festival);
  }

  // Mail

  static CheckMail(index: number) {
    const mail = ShopManager.Mails[index];
    if (mail) mail.IsCheck = true;
  }

  static GetMail(index: number) {
    if (index < ShopManager.Mails.length) ShopManager.take(index);
  }

  static OnceKeyGetMail() {
    while (ShopManager.Mails.length > 0 && ShopManager.take(0));
  }

  /** A mail is taken whole, or stays whole. */
  private static take(index: number): boolean {
    const fits = PackageManager.AddItem(DeepCopy(ShopManager.Mails[index].Items));
    if (fits) ShopManager.Mails = ShopManager.Mails.filter((_, i) => i !== index);
    GetSDK().ShowTips(fits ? '邮件领取成功!' : '您的背包已满，请先扩展背包!');
    EventCenter.Ins.event(EventCenter.kGetMail, fits);
    return fits;
  }

  static IsCanGetMail(): boolean {
    return ShopManager.Mails.some(({ Items }) => Items.length > 0);
  }
}
