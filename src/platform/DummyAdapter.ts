import { EventCenter } from '../base/EventCenter';
import { BaseSDK } from './BaseSDK';

/** A plain browser: the local test channel. It has no ads, so every reward is free. */
export class DummyAdapter extends BaseSDK {
  /** Here the id of the device is all the account there is. */
  override get account(): string {
    return this.knownId;
  }

  /** What is tried out here isn't counted. */
  protected override track() {}

  /** The story in pictures takes its place. */
  override PlayVideo() {
    EventCenter.Ins.event(this.KStoryVideo, false);
  }

  /** The menu that the hint sends players to is the hosts'. */
  override showerrModal(...about: Parameters<BaseSDK['showerrModal']>) {
    const modal = super.showerrModal(...about);
    modal.Lab.visible = false;
    return modal;
  }

  override setClipboardData(text: string) {
    navigator.clipboard?.writeText(text).catch((fault) => console.warn('Not copied', fault));
  }
}
