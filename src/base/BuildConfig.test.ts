import { afterEach, expect, test, vi } from 'vitest';
import { BuildConfig } from './BuildConfig';
import { SdkChannel } from './SdkChannel';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

test.each([
  ['npm start', SdkChannel.DummySDK, true, '', true],
  ['a published page', SdkChannel.DummySDK, false, '?from=test', false],
  ['a published page with ?test', SdkChannel.DummySDK, false, '?a=1&test', true],
  ['a host', SdkChannel.WxSDK, true, '?test', false],
])('%s', (_, channel, DEV, search, isTestBuild) => {
  BuildConfig.kPlatformSDK = channel;
  vi.stubEnv('DEV', DEV);
  vi.stubGlobal('location', { search });
  expect(BuildConfig.isTestBuild).toBe(isTestBuild);
});
