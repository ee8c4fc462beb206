import { EventCenter } from '../base/EventCenter';
import { SoundManager } from '../core/SoundManager';
import type { View } from '../engine';
import { GetSDK } from '../platform/GetSDK';

/** Takes a pop-up away for good, with its listeners and the banner below it. */
export function closePopup(view: View) {
  EventCenter.Ins.offAllCaller(view);
  GetSDK()?.HideBannerAd();
  view.destroy();
}

/** The player says no to what a pop-up offers. */
export function declineOffer(view: View) {
  SoundManager.PlaySound('Button');
  EventCenter.Ins.event(EventCenter.kShowHpAll);
  closePopup(view);
}
