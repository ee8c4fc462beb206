import { afterEach, expect, test, vi } from 'vitest';
import { BuildConfig } from '../base/BuildConfig';
import { SdkChannel } from '../base/SdkChannel';
import { SavedFields } from '../core/SavedFields';
import { AdapterTable } from '../game/tables/AdapterTable';
import { findHost } from './findHost';
import { GetSDK, meetHost } from './GetSDK';

afterEach(() => vi.unstubAllGlobals());

test('who meets the host finds the channel and makes the one adapter, which keeps the saves', () => {
  expect(BuildConfig.kPlatformSDK).toBe(17);
  expect(() => GetSDK()).toThrow();
  expect(meetHost(AdapterTable)).toBe(true);
  const sdk = GetSDK();
  expect(BuildConfig.kPlatformSDK).toBe(0);
  expect(GetSDK()).toBe(sdk);
  sdk.SetStorage('a', 'b');
  expect(SavedFields.Local.getItem('a')).toBe('b');
});

const API = { getSystemInfoSync() {} };
test.each([
  ['a host that also passes for another', { wx: API, ks: API }, '', SdkChannel.KsSDK],
  ['quick games by the browser text', { qg: API }, 'OPPO MiniGame', SdkChannel.OPPOSDK],
  ['a host that the game is not made for', { my: API }, '', undefined],
  ["a page's own variable", { my: {} }, '', SdkChannel.DummySDK],
  ['an app build keeps its channel', { nativeShell: {} }, '', SdkChannel.ApkSDKIOS],
])('%s', (_, globals, userAgent, channel) => {
  BuildConfig.kPlatformSDK = SdkChannel.ApkSDKIOS;
  vi.stubGlobal('navigator', { userAgent });
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  expect(findHost()).toBe(channel);
});
