import { EventCenter } from '../../base/EventCenter';
import { SdkChannel } from '../../base/SdkChannel';
import type { NBannerAdView } from '../NBannerAdView';
import type { NInsertAdView } from '../NInsertAdView';
import type { AdSize, HostAd, HostAdError, NativeAdList, NativeAdRecord } from './HostPlatform';
import { Sharing } from './Sharing';

/** The ads beside dialogs: banners, full-screen ads, and those that the game draws itself. */
export abstract class DialogAds extends Sharing {
  /** The host's ids of the ads; without an id there is no such ad. */
  Bannerid = '';
  Insertid = '';
  Nativeid = '';
  BannerAd: HostAd | undefined;
  InterstitialAd: HostAd | undefined;
  NativeAd: HostAd | undefined;
  /** The ad that the game draws. */
  Native: NativeAdRecord | undefined;
  /** What is wanted on the screen: ads load slowly, and a dialog may be closed by then. */
  IsShowBanner = false;
  IsShowInterstitial = false;
  IsLoadInterstitial = false;
  IsShowNativeAd = false;
  NInsertAdUI: NInsertAdView | undefined;
  NBannerAdUI: NBannerAdView | undefined;
  /** Kept, so that they can be taken off an ad again. */
  protected readonly AdonCal = this.InitAdonCal();

  InitAdonCal() {
    return {
      bannerLoad: () => this.onBannerLoad(),
      bannerError: (error?: HostAdError) => this.onBannerError(error),
      bannerResize: (size: AdSize) => this.onBannerResize(size),
      interLoad: () => this.onLoadInter(),
      interError: (error?: HostAdError) => this.onErrorInter(error),
      interClose: () => this.onInterClose(),
      nativeLoad: (result?: NativeAdList) => this.onNativeLoad(result),
      nativeError: (error?: HostAdError) => this.onNativeError(error),
    };
  }

  private get hasNativeAds(): boolean {
    return this.Nativeid !== '' && this.Getenv()?.createNativeAd !== undefined;
  }

  // Banner

  /** Hosts that show other ads beside a dialog do so for `show` false; here it is a banner all the same. */
  ShowBannerAd(_show = true) {
    this.HideBannerAd();
    this.IsShowBanner = true;
    if (this.bridge) this.bridge.call('ShowBannerAd');
    else if (this.hasNativeAds) this.createLoadNative();
    else this.ShowBanner();
  }

  createBanner() {}

  ShowBanner() {}

  HideBannerAd() {
    this.IsShowBanner = false;
    this.NBannerAdUI?.Hide();
    this.bridge?.call('HideBannerAd');
  }

  onBannerLoad() {
    if (this.IsShowBanner) this.BannerAd?.show?.();
  }

  onBannerError(error?: HostAdError) {
    console.log('No banner', error);
    this.DesBanner();
  }

  /** At the middle of the bottom edge. */
  onBannerResize({ width, height }: AdSize) {
    const { windowWidth = 0, windowHeight = 0 } = this.SystemInfo ?? {};
    const style = this.BannerAd?.style;
    if (!style) return;
    style.top = windowHeight - height;
    style.left = (windowWidth - width) / 2;
  }

  DesBanner() {
    const ad = this.BannerAd;
    this.BannerAd = undefined;
    ad?.offLoad?.(this.AdonCal.bannerLoad);
    ad?.offError?.(this.AdonCal.bannerError);
    ad?.offResize?.(this.AdonCal.bannerResize);
    ad?.hide?.();
    ad?.destroy?.();
  }

  // Full-screen ad

  ShowInterstitialAd() {
    if (this.isOn(SdkChannel.OPPOSDK)) return;
    this.IsShowInterstitial = true;
    if (this.bridge) this.bridge.call('ShowInsertAd');
    else if (this.hasNativeAds) this.createLoadNative();
    else this.ShowInterstitial();
  }

  ShowInterstitial() {
    const platform = this.Getenv();
    if (!platform?.createInterstitialAd || !this.Insertid) return;
    this.DesInter();
    this.InterstitialAd = platform.createInterstitialAd({ adUnitId: this.Insertid });
    this.InterstitialAd.onLoad(this.AdonCal.interLoad);
    this.InterstitialAd.onError(this.AdonCal.interError);
    this.InterstitialAd.onClose?.(this.AdonCal.interClose);
  }

  onLoadInter() {
    if (this.NInsertAdUI?.visible || !this.IsShowInterstitial) return;
    this.IsShowInterstitial = false;
    this.InterstitialAd?.show?.();
  }

  onErrorInter(error?: HostAdError) {
    console.log('No full-screen ad', error);
    this.onInterClose();
  }

  onInterClose() {
    this.IsShowInterstitial = false;
    this.IsLoadInterstitial = false;
  }

  DesInter() {
    const ad = this.InterstitialAd;
    this.InterstitialAd = undefined;
    ad?.offLoad?.(this.AdonCal.interLoad);
    ad?.offError?.(this.AdonCal.interError);
    ad?.offClose?.(this.AdonCal.interClose);
    ad?.destroy?.();
  }

  // Ads that the game draws

  ShowNativeAd() {
    if (!this.hasNativeAds) return;
    this.IsShowNativeAd = true;
    this.createLoadNative();
  }

  createLoadNative() {
    if (!this.NativeAd) {
      this.NativeAd = this.Getenv()?.createNativeAd?.({ adUnitId: this.Nativeid });
      this.NativeAd?.onLoad(this.AdonCal.nativeLoad);
      this.NativeAd?.onError(this.AdonCal.nativeError);
    }
    this.NativeAd?.load?.();
  }

  onNativeLoad(result?: NativeAdList) {
    this.Native = result?.adList?.[0];
    if (!this.Native) {
      this.onNativeError({ errMsg: 'an empty list' });
      return;
    }
    this.onShowNativeAd();
    if (this.IsShowInterstitial) {
      this.NInsertAdUI?.OnLoadAdData(this.Native);
      this.HideBannerAd();
      this.IsShowInterstitial = false;
    } else if (this.IsShowNativeAd) {
      EventCenter.Ins.event(this.KLoadNad);
      this.HideBannerAd();
      this.NInsertAdUI?.Hide();
      this.DesInter();
      this.IsShowNativeAd = false;
    } else if (this.IsShowBanner && !this.NInsertAdUI?.visible) this.NBannerAdUI?.OnLoadAdData(this.Native);
  }

  /** The host's own ads step in. */
  onNativeError(error?: HostAdError) {
    console.log('No ad to draw', error);
    this.Native = undefined;
    if (this.IsShowInterstitial) {
      this.ShowInterstitial();
      // Else the next banner would come up as a full-screen ad.
      if (!this.InterstitialAd) this.IsShowInterstitial = false;
    }
    if (this.IsShowNativeAd) {
      this.IsShowNativeAd = false;
      EventCenter.Ins.event(this.KLoadNad);
    }
    if (this.IsShowBanner) this.ShowBanner();
  }

  onShowNativeAd() {
    const adId = this.Native?.adId;
    if (adId) this.NativeAd?.reportAdShow?.({ adId });
  }

  onClinkNativeAd() {
    const adId = this.Native?.adId;
    if (adId) this.NativeAd?.reportAdClick?.({ adId });
    this.bridge?.call('ClickNativeAd');
  }

  // Ads and buttons that only single hosts have

  ShowCustomAd() {}
  HideCustomAd() {}
  ShowCustomsWAd() {}
  HideCustomsWAd() {}
  ShowCustomsLAd() {}
  HideCustomsLAd() {}
  ShowCustomsRAd() {}
  HideCustomsRAd() {}
  ShowCustom_TrgAd() {}
  HideCustom_TrgAd() {}
  ShowGameBannerAd() {}
  HideGameBannerAd() {}
  ShowGamePortalAd() {}
  HideGamePortalAd() {}
  ShowGameRecorderShareButton(_y: number) {}
  HideGameRecorderShareButton() {}
  ShowGameClubButton() {}
  HideGameClubButton() {}

  /** Behind the HUD's button for other games. */
  OpenMore() {
    if (this.isOn(SdkChannel.QQSDK, SdkChannel.WxSDK)) this.ShowCustom_TrgAd();
    else if (this.isOn(SdkChannel.OPPOSDK)) this.ShowGamePortalAd();
    else if (this.isOn(SdkChannel.ToutiaoSDK)) this.navigateToMiniGame();
    else if (this.isOn(SdkChannel.ApkSDKOPPO)) this.OpenMoreGame();
  }
}
