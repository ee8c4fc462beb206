import { SdkChannel } from './SdkChannel';

const CONTENT_HOST = import.meta.env?.VITE_CONTENT_HOST ?? 'https://content.invalid';
const SERVER_HOST = import.meta.env?.VITE_SERVER_HOST ?? 'https://server.invalid';

const APP_BUILDS = [
  SdkChannel.ApkSDKOPPO,
  SdkChannel.ApkSDKVIVO,
  SdkChannel.ApkSDKHuaWei,
  SdkChannel.ApkSDKIOS,
  SdkChannel.ApkSDK233,
  SdkChannel.ApkSDK4399,
];

const CHANNEL_TEXTS = new Map([
  [SdkChannel.BaiduSDK, '百度'],
  [SdkChannel.OPPOSDK, 'oppo'],
  [SdkChannel.ToutiaoSDK, '头条'],
  [SdkChannel.MeizuSDK, '魅族'],
  [SdkChannel.VivoSDK, 'vivo'],
  [SdkChannel.QQSDK, '手Q'],
  [SdkChannel.WxSDK, '微信'],
  [SdkChannel.ToviBoxSDK, 'Tovi盒子'],
  [SdkChannel.HuaWeiSDK, '华为快游戏'],
  [SdkChannel.ApkSDKVIVO, 'vivo超休闲'],
  [SdkChannel.ApkSDKOPPO, 'oppo超休闲'],
  [SdkChannel.ApkSDK233, '233'],
  [SdkChannel.ApkSDK4399, '4399'],
  [SdkChannel.ApkSDKIOS, 'IOS_Store'],
  [SdkChannel.BlBlSDK, '哔哩哔哩'],
]);

/** The constants of this build. */
export class BuildConfig {
  /** App builds are told theirs. Replaced by the channel found at the start, so never copy it at module level. */
  static kPlatformSDK: SdkChannel = Number(import.meta.env?.VITE_CHANNEL ?? SdkChannel.ApkSDK4399);
  static readonly kShootName = 'vorlenia';
  static readonly Version = 5;
  static readonly VersionL = 6;
  static readonly Videosrc = `${CONTENT_HOST}/Tovi/CDN/Video4.mp4`;
  static readonly zipUrlR = `${CONTENT_HOST}/Tovi/CDN/`;
  /** Packages are built with numbers that change with what is in the packs. */
  static readonly subpkgVersion = Number(import.meta.env?.VITE_SUBPKG_VERSION ?? 36);
  static readonly ResourcesVersion = Number(import.meta.env?.VITE_RESOURCES_VERSION ?? 27);
  /** Tests set it to a server of their own. */
  static SerUrl = import.meta.env?.VITE_SERVER_URL ?? `${SERVER_HOST}:5510/`;
  /** Before the addresses that the server gives for the chat. */
  static readonly ChatScheme = SERVER_HOST.startsWith('https') ? 'wss://' : 'ws://';
  static readonly ChatUrl = import.meta.env?.VITE_CHAT_URL ?? `${SERVER_HOST.replace('http', 'ws')}:5600`;
  /** The number of the players' group; without one it isn't shown. */
  static readonly group = import.meta.env?.VITE_GROUP ?? '';
  /** Who builds without a server's address has none to ask. */
  static readonly OpenSaveSerData = Boolean(import.meta.env?.VITE_SERVER_HOST || import.meta.env?.VITE_SERVER_URL);

  /** Developers' shortcuts show with `npm start` and with `?test` in the address, never to a website's players. */
  static get isTestBuild(): boolean {
    if (BuildConfig.kPlatformSDK !== SdkChannel.DummySDK) return false;
    return import.meta.env?.DEV || new URLSearchParams(globalThis.location?.search).has('test');
  }

  static get Isapk(): boolean {
    return APP_BUILDS.includes(BuildConfig.kPlatformSDK);
  }

  static get ShowQQQ(): boolean {
    return [SdkChannel.QQSDK, SdkChannel.WxSDK, SdkChannel.ToviBoxSDK].includes(BuildConfig.kPlatformSDK);
  }

  static get ShowBanner(): boolean {
    return ![SdkChannel.WxSDK, SdkChannel.ToutiaoSDK].includes(BuildConfig.kPlatformSDK);
  }

  /** Where the middle of a large window stands: it leaves room for a banner below. A browser has none. */
  static get windowY(): number {
    if (BuildConfig.kPlatformSDK === SdkChannel.DummySDK) return 0;
    return BuildConfig.ShowBanner ? -35 : 35;
  }

  static get channel(): string {
    return CHANNEL_TEXTS.get(BuildConfig.kPlatformSDK) ?? '本地测试';
  }

  /** The icon of a reward button: watch a video, or share. */
  static adImg(video: boolean): string {
    return video ? 'subpkg/GameUI/mode_icon_01.png' : 'subpkg/GameUI/shareImg.png';
  }
}
