import { BuildConfig } from '../../../base/BuildConfig';
import type { Screen } from '../../../core/Screens';
import type { Control } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';

/** Gives a `socialWindow` its place, higher up when there is a banner below, and its way out. */
export function standWindow(window: Screen & { panel: Control; backBtn: Control }, overBanner = -35) {
  GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
  const { windowY } = BuildConfig;
  window.panel.centerY = windowY < 0 ? overBanner : windowY;
  bindButtons(window, [[window.backBtn, () => window.onLeave()]]);
}
