import { BuildConfig } from '../base/BuildConfig';
import { SdkChannel } from '../base/SdkChannel';
import type { BaseSDK } from './BaseSDK';
import { DummyAdapter } from './DummyAdapter';
import { findHost } from './findHost';

let adapter: BaseSDK | undefined;

/** The way to the game's host, found at the first call. None on hosts that the game isn't made for. */
export function GetSDK(): BaseSDK | undefined {
  if (adapter) return adapter;
  const channel = findHost();
  if (channel === undefined) return undefined;
  BuildConfig.kPlatformSDK = channel;
  if (channel === SdkChannel.DummySDK) adapter = new DummyAdapter();
  else {
    console.warn = () => {};
    console.assert = () => {};
  }
  return adapter;
}
