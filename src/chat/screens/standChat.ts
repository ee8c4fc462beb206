/*
 * Sets up a chat window: shows the banner ad, sizes the panel by platform and has the back button
 * call the window's own `onLeave`.
 */
import { BuildConfig } from '../../base/BuildConfig';
import { SdkChannel } from '../../base/SdkChannel';
import type { Screen } from '../../core/Screens';
import type { Control } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';

/** Gives a chat window its place, over the banner, and its way out. */
export function standChat(window: Screen & { panel: Control; backBtn: Control }) {
  GetSDK().ShowBannerAd();
  const hasHighBanner = BuildConfig.kPlatformSDK === SdkChannel.WxSDK;
  // The lower edge lies 185 below the middle instead of 265 (550 / 2 - 90 against 600 / 2 - 35).
  Object.assign(window.panel, hasHighBanner ? { height: 550, centerY: -90 } : { height: 600, centerY: -35 });
  bindButtons(window, [[window.backBtn, () => window.onLeave()]]);
}
