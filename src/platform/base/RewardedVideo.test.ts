import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tipTexts } from '../../../tests/adapter';
import { EventCenter } from '../../base/EventCenter';
import { SdkChannel } from '../../base/SdkChannel';
import { engine } from '../../engine';
import type { HostAdError } from './HostPlatform';

const BUSY = '视频拉取繁忙，请稍后再试或尝试重启!';
const listener = {};
const watched = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  EventCenter.Ins.on('SDKVideoShowEnd', listener, watched);
});

afterEach(() => {
  EventCenter.Ins.offAllCaller(listener);
  watched.mockClear();
  clearStage();
  vi.useRealTimers();
});

test('without ads the reward is free, 40 ms later, for the last request', () => {
  const sdk = startAdapter();
  const [first, second] = [vi.fn(), vi.fn()];
  sdk.ShowVideoAd(3, first);
  sdk.ShowVideoAd(3, second);
  expect(second).not.toHaveBeenCalled();
  vi.advanceTimersByTime(40);
  expect([first.mock.calls, second.mock.calls, watched.mock.calls]).toEqual([[], [[true, false]], [[]]]);
});

interface ShownAd {
  close(isEnded: boolean): void;
  fail(error: HostAdError): void;
}

/** A host whose ads load at once and do what the test says when they are shown. */
function hostWithAd(onShown: (ad: ShownAd) => unknown) {
  const ad: ShownAd = { close() {}, fail() {} };
  let loaded = () => {};
  return startAdapter(SdkChannel.WxSDK, {
    createRewardedVideoAd: () => ({
      load: () => loaded(),
      show: () => onShown(ad),
      onLoad: (handler) => {
        loaded = handler;
      },
      onClose: (handler) => {
        ad.close = (isEnded) => handler({ isEnded });
      },
      onError: (handler) => {
        ad.fail = handler;
      },
    }),
  });
}

const throwing = () => {
  throw new Error('no');
};
const failingLate = (ad: ShownAd) => {
  ad.close(true);
  ad.fail({});
};

test.each<[string, (ad: ShownAd) => unknown, ended: boolean, failed: boolean, told: string[]]>([
  ['watched', (ad) => ad.close(true), true, false, []],
  ['closed early', (ad) => ad.close(false), false, false, []],
  ['a fault after the start', (ad) => ad.fail({ errCode: 1004 }), false, true, ['无合适的广告']],
  ['a refused show', () => Promise.reject({ errCode: 2000 }), false, true, [BUSY]],
  ['a show that throws', throwing, false, true, [BUSY]],
  ['a fault after the end', failingLate, true, false, []],
])('the game plays on before it hears of the video: %s', async (_, onShown, ended, failed, told) => {
  const sdk = hostWithAd(onShown);
  sdk.Videoid = 'unit';
  const audio = vi.fn();
  EventCenter.Ins.on('SDKAudiovolume', listener, audio);
  const done = vi.fn(() => expect([engine.paused, sdk.IsShowVideoIn]).toEqual([false, false]));

  sdk.ShowVideoAd(3, done);
  expect(engine.paused).toBe(true);
  await vi.advanceTimersByTimeAsync(40);
  expect(done.mock.calls).toEqual([[ended, failed]]);
  expect(audio.mock.calls).toEqual([[false], [true]]);
  expect(tipTexts()).toEqual(told);
  expect(watched).toHaveBeenCalledTimes(ended ? 1 : 0);
});

test('an app that reports both an end and a fault has failed', () => {
  const sdk = startAdapter(SdkChannel.ApkSDK4399);
  sdk.bridge = { call: (_, reply) => reply?.('{"end":true,"err":true}') };
  const done = vi.fn();
  sdk.ShowVideoAd(3, done);
  vi.advanceTimersByTime(40);
  expect(done.mock.calls).toEqual([[false, true]]);
  expect(tipTexts()).toEqual([BUSY]);
});
