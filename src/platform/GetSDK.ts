import { BuildConfig } from '../base/BuildConfig';
import { SdkChannel } from '../base/SdkChannel';
import type { BaseSDK } from './BaseSDK';
import { findHost } from './findHost';

/** One for each channel that the game is made for. */
export type Adapters = Partial<Record<SdkChannel, new () => BaseSDK>>;

let adapters: Adapters | undefined;
let adapter: BaseSDK | undefined;

/** Before anybody asks for the host. */
export function offerAdapters(all: Adapters) {
  adapters = all;
}

/** The way to the game's host, found at the first call. None on hosts that the game isn't made for. */
export function GetSDK(): BaseSDK | undefined {
  if (adapter || !adapters) return adapter;
  const channel = findHost();
  if (channel === undefined) return undefined;
  BuildConfig.kPlatformSDK = channel;
  // On phones nobody reads it, and some hosts stop for it.
  if (channel !== SdkChannel.DummySDK) {
    console.warn = () => {};
    console.assert = () => {};
  }
  const Adapter = adapters[channel];
  adapter = Adapter && new Adapter();
  return adapter;
}
