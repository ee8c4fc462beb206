import { EventCenter } from '../base/EventCenter';
import { BaseSDK } from './BaseSDK';

/** A plain browser: the local test channel. It has no ads, so every reward is free. */
export class DummyAdapter extends BaseSDK {
  /** The story in pictures takes its place. */
  override PlayVideo() {
    EventCenter.Ins.event(this.KStoryVideo, false);
  }

  override setClipboardData(text: string) {
    navigator.clipboard?.writeText(text).catch((fault) => console.warn('Not copied', fault));
  }
}
