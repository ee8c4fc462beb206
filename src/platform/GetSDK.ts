import { BuildConfig } from '../base/BuildConfig';
import { SdkChannel } from '../base/SdkChannel';
import type { BaseSDK } from './BaseSDK';
import { findHost } from './findHost';

/** None for the channels that the game isn't made for. */
export type Adapters = Readonly<Record<SdkChannel, (new () => BaseSDK) | undefined>>;

let adapter: BaseSDK | undefined;

/** Finds the host of this run before anybody asks for it; false on those that the game isn't made for. */
export function meetHost(adapters: Adapters): boolean {
  if (adapter) return true;
  const channel = findHost();
  const Adapter = channel === undefined ? undefined : adapters[channel];
  if (channel === undefined || !Adapter) return false;
  BuildConfig.kPlatformSDK = channel;
  // On phones nobody reads it, and some hosts stop for it.
  if (channel !== SdkChannel.DummySDK) {
    console.warn = () => {};
    console.assert = () => {};
  }
  adapter = new Adapter();
  return true;
}

/** The way to the game's host. */
export function GetSDK(): BaseSDK {
  if (!adapter) throw new Error('The game asks for its host before it has met it');
  return adapter;
}
