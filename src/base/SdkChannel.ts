/** The platforms that the game knows; the value of `BuildConfig.kPlatformSDK`. */
export enum SdkChannel {
  /** A plain browser. */
  DummySDK = 0,
  BaiduSDK = 1,
  OPPOSDK = 2,
  ToutiaoSDK = 3,
  MeizuSDK = 4,
  VivoSDK = 5,
  QQSDK = 6,
  WxSDK = 7,
  HuaWeiSDK = 8,
  ToviBoxSDK = 9,
  BlBlSDK = 10,
  KsSDK = 11,
  ApkSDKVIVO = 12,
  ApkSDKOPPO = 13,
  ApkSDKHuaWei = 14,
  ApkSDK233 = 15,
  ApkSDKIOS = 16,
  ApkSDK4399 = 17,
}
