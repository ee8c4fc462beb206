import { afterEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap } from '../../../tests/adapter';
import { SdkChannel } from '../../base/SdkChannel';
import type { NativeAdList } from './HostPlatform';

afterEach(clearStage);

/** A host whose ads are drawn by the game; each load ends at once with the next answer. */
function hostWithNativeAds(...answers: NativeAdList[]) {
  const clicked: string[] = [];
  let loaded = (_: NativeAdList) => {};
  const sdk = startAdapter(SdkChannel.HuaWeiSDK, {
    createNativeAd: () => ({
      load: () => loaded(answers.shift() ?? {}),
      onLoad: (handler) => {
        loaded = handler;
      },
      onError() {},
      reportAdClick: ({ adId }) => clicked.push(adId),
    }),
  });
  sdk.Nativeid = 'unit';
  sdk.Initialize();
  const shown = () => [sdk.NInsertAdUI?.visible, sdk.NBannerAdUI?.visible];
  return { sdk, clicked, shown };
}

test('a full-screen ad that never came is not shown in place of a later banner', () => {
  const { sdk, clicked, shown } = hostWithNativeAds({ adList: [] }, { adList: [{ adId: 'a', title: '新飞船' }] });
  sdk.ShowInterstitialAd();
  expect(shown()).toEqual([false, false]);
  sdk.ShowBannerAd();
  expect(shown()).toEqual([false, true]);
  expect(sdk.NBannerAdUI?.Title.text).toBe('新飞船');
  if (sdk.NBannerAdUI) tap(sdk.NBannerAdUI.Title);
  expect([shown(), clicked]).toEqual([[false, false], ['a']]);
});

test('a full-screen ad keeps banners away until it is gone, and its taps count for itself', () => {
  const { sdk, clicked, shown } = hostWithNativeAds({ adList: [{ adId: 'a' }] }, { adList: [{ adId: 'b' }] });
  sdk.ShowInterstitialAd();
  sdk.ShowBannerAd();
  expect(shown()).toEqual([true, false]);
  if (sdk.NInsertAdUI) tap(sdk.NInsertAdUI.img);
  expect([shown(), clicked]).toEqual([[false, false], ['a']]);
});

test.each([true, false])(
  "an ad to draw that the host refuses makes room for the host's own, once; it is told: %s",
  async (isTold) => {
    let failed = () => {};
    const sdk = startAdapter(SdkChannel.HuaWeiSDK, {
      createNativeAd: () => ({
        load: async () => {
          if (isTold) failed();
          throw new Error('no fill');
        },
        onLoad() {},
        onError: (handler) => {
          failed = handler;
        },
      }),
    });
    sdk.Nativeid = 'unit';
    const banner = vi.spyOn(sdk, 'ShowBanner');
    sdk.ShowBannerAd();
    await new Promise(setImmediate);
    expect(banner).toHaveBeenCalledOnce();
  },
);
