import { BaseSDK } from './BaseSDK';

/** A plain browser: the local test channel. It has no ads, so every reward is free. */
export class DummyAdapter extends BaseSDK {
  override setClipboardData(text: string) {
    navigator.clipboard?.writeText(text).catch((fault) => console.warn('Not copied', fault));
  }
}
