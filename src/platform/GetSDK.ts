import { BuildConfig } from '../base/BuildConfig';
import type { SdkChannel } from '../base/SdkChannel';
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
  const Adapter = adapters[channel];
  if (Adapter) adapter = new Adapter();
  else {
    console.warn = () => {};
    console.assert = () => {};
  }
  return adapter;
}
