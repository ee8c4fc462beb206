import { SdkChannel } from '../../base/SdkChannel';
import { Apk233Adapter } from '../../platform/apps/Apk233Adapter';
import { Apk4399Adapter } from '../../platform/apps/Apk4399Adapter';
import { ApkIOSAdapter } from '../../platform/apps/ApkIOSAdapter';
import { ApkOPPOAdapter } from '../../platform/apps/ApkOPPOAdapter';
import { ApkVIVOAdapter } from '../../platform/apps/ApkVIVOAdapter';
import { ToviBoxAdapter } from '../../platform/apps/ToviBoxAdapter';
import { DummyAdapter } from '../../platform/DummyAdapter';
import type { Adapters } from '../../platform/GetSDK';
import { BaiduAdapter } from '../../platform/hosts/BaiduAdapter';
import { HuaWeiAdapter } from '../../platform/hosts/HuaWeiAdapter';
import { KsAdapter } from '../../platform/hosts/KsAdapter';
import { MeizuAdapter } from '../../platform/hosts/MeizuAdapter';
import { OPPOAdapter } from '../../platform/hosts/OPPOAdapter';
import { QQAdapter } from '../../platform/hosts/QQAdapter';
import { ToutiaoAdapter } from '../../platform/hosts/ToutiaoAdapter';
import { VivoAdapter } from '../../platform/hosts/VivoAdapter';
import { WxAdapter } from '../../platform/hosts/WxAdapter';

export const AdapterTable: Adapters = {
  [SdkChannel.DummySDK]: DummyAdapter,
  [SdkChannel.WxSDK]: WxAdapter,
  [SdkChannel.QQSDK]: QQAdapter,
  [SdkChannel.ToutiaoSDK]: ToutiaoAdapter,
  [SdkChannel.VivoSDK]: VivoAdapter,
  [SdkChannel.OPPOSDK]: OPPOAdapter,
  [SdkChannel.HuaWeiSDK]: HuaWeiAdapter,
  [SdkChannel.BaiduSDK]: BaiduAdapter,
  [SdkChannel.KsSDK]: KsAdapter,
  [SdkChannel.MeizuSDK]: MeizuAdapter,
  [SdkChannel.ToviBoxSDK]: ToviBoxAdapter,
  [SdkChannel.ApkSDKOPPO]: ApkOPPOAdapter,
  [SdkChannel.ApkSDKVIVO]: ApkVIVOAdapter,
  [SdkChannel.ApkSDK233]: Apk233Adapter,
  [SdkChannel.ApkSDK4399]: Apk4399Adapter,
  [SdkChannel.ApkSDKIOS]: ApkIOSAdapter,
  [SdkChannel.BlBlSDK]: undefined,
  [SdkChannel.ApkSDKHuaWei]: undefined,
};
