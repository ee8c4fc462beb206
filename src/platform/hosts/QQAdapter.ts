import { timer } from '../../engine';
import { HostedAd } from '../base/HostedAd';
import type { HostAd, HostPlatform } from '../base/HostPlatform';
import { HostIds } from '../tables/HostIds';
import { MessengerHost } from './MessengerHost';

const ids = HostIds.qq;
const lasts = 30_000;
const BANNER_WIDTH = 300;
/** ms after which a full-screen ad that didn't come is asked for again. */
const SECOND_TRY = 60_000;
const BLOCKS_SINCE = '1.15.0';
/** Three games, one below the other. */
const BLOCK = { left: 40, top: 50, width: 65, height: 240 };

/** QQ's mini-games. */
export class QQAdapter extends MessengerHost {
  override Videoid = ids.Videoid;
  override Bannerid = ids.Bannerid;
  override Insertid = ids.Insertid;
  protected override bannerHeight = BANNER_WIDTH / 3;
  /** Other games, at the left of a dialog. */
  private readonly BlockLAd = new HostedAd(() => this.createBlock(), { lasts });
  /** Other games, behind the HUD's button. */
  private readonly AppBox = new HostedAd(() => this.createBox(), {
    isFullScreen: true,
    loads: 'when asked',
    onClosed: () => this.AppBox.make(),
  });

  override Getenv() {
    return globalThis.qq;
  }

  override InitializeAdapter() {
    super.InitializeAdapter();
    timer.every(SECOND_TRY, this, this.retryInterstitial);
    this.CreateVideo();
    for (const ad of [this.AppBox, this.BannerAd, this.InterstitialAd, this.BlockLAd]) ad.make();
  }

  private retryInterstitial() {
    if (this.InterstitialAd.isWanted) this.ShowInterstitial();
  }

  override login() {
    this.reportReferrer();
    this.loginByCode('miniqq');
  }

  protected override openShareMenu(platform: HostPlatform) {
    platform.showShareMenu?.({ menus: ['qq', 'qzone', 'wechatFriends', 'wechatMoment'] });
    platform.onAddToFavorites?.(() => ({ title: '添加收藏标题', imageUrl: '', query: 'a=1&b=2' }));
  }

  override addToFavorites() {
    this.Getenv()?.addToFavorites?.({ fail: (error) => console.log('Not added to the favourites', error) });
  }

  override addColorSign() {
    const platform = this.Getenv();
    if (!platform?.isColorSignExistSync?.()) platform?.addColorSign?.({});
  }

  override addRecentColorSign() {
    const platform = this.Getenv();
    if (!platform?.addRecentColorSign) return;
    const scope = 'scope.recentColorSign';
    const add = () => platform.addRecentColorSign?.({});
    this.readSettings(() => {
      if (this.authSetting?.[scope]) add();
      else platform.authorize?.({ scope, success: add });
    });
  }

  override Morevisible(): boolean {
    return ids.GridAdid !== '';
  }

  protected override bannerHabits() {
    return { lasts };
  }

  protected override bannerUnit() {
    const { w, h } = this.window;
    return { adUnitId: this.Bannerid, style: { left: w, top: h, width: BANNER_WIDTH } };
  }

  private createBlock(): HostAd | undefined {
    const isKnown = this.compareVersion(this.SystemInfo?.SDKVersion ?? '', BLOCKS_SINCE) >= 0;
    if (!ids.BlockLid || !isKnown) return undefined;
    const style = { top: BLOCK.top, left: BLOCK.left };
    return this.Getenv()?.createBlockAd?.({ adUnitId: ids.BlockLid, size: 3, orientation: 'vertical', style });
  }

  protected override get sideAds() {
    return [{ ad: this.BlockLAd, place: BLOCK }];
  }

  private createBox(): HostAd | undefined {
    return ids.GridAdid ? this.Getenv()?.createAppBox?.({ adUnitId: ids.GridAdid }) : undefined;
  }

  override ShowBannerAd(show = true) {
    super.ShowBannerAd(show);
    this.ShowCustomsLAd();
  }

  override HideBannerAd() {
    super.HideBannerAd();
    this.HideCustomsLAd();
  }

  override ShowCustomsLAd() {
    this.BlockLAd.Show();
  }

  override HideCustomsLAd() {
    this.BlockLAd.Hide();
  }

  override ShowCustom_TrgAd() {
    if (this.isNewPress()) this.AppBox.Show();
  }

  override PlayVideo() {
    this.playFilm({
      options: { poster: '', enableProgressGesture: false, showCenterPlayBtn: false, autoplay: true },
    });
  }
}
