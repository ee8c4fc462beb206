import { afterEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tipTexts } from '../../../tests/adapter';
import { EventCenter } from '../../base/EventCenter';
import { SdkChannel } from '../../base/SdkChannel';

afterEach(() => {
  clearStage();
  vi.useRealTimers();
});

test('in a browser a share has succeeded at once', () => {
  const done = vi.fn();
  startAdapter().ShareGame(done);
  expect(done.mock.calls).toEqual([[true]]);
});

test.each([
  [2999, false, ['分享失败,请尝试分享不同的好友或群']],
  [3000, true, []],
])('a share that took %i ms', (ms, ok, told) => {
  vi.useFakeTimers();
  let comeBack = () => {};
  const sdk = startAdapter(SdkChannel.WxSDK, {
    shareAppMessage() {},
    onShow: (handler) => {
      comeBack = handler;
    },
  });
  sdk.Initialize();
  const done = vi.fn();
  sdk.ShareGame(done);
  vi.advanceTimersByTime(ms);
  comeBack();
  comeBack();
  expect(done.mock.calls).toEqual([[ok]]);
  expect(tipTexts()).toEqual(told);
});

test('a recording is as long as its stretches, and stops once', () => {
  vi.useFakeTimers();
  const sdk = startAdapter(SdkChannel.ToutiaoSDK, {
    getGameRecorderManager: () => ({
      start: () => sdk.RecStart(),
      stop: () => sdk.RecStop({ videoPath: 'film' }),
      onStart() {},
      onResume() {},
      onPause() {},
      onStop() {},
      onError() {},
    }),
  });
  const [stopped, shared] = [vi.fn(), vi.fn()];
  sdk.StartRecord(stopped);
  vi.advanceTimersByTime(5000);
  sdk.RecPause();
  vi.advanceTimersByTime(10000);
  sdk.RecResume();
  vi.advanceTimersByTime(5000);
  expect(sdk.RecordLength()).toBe(10000);
  sdk.StopRecord();
  expect([sdk.RecordLength(), sdk.videoPath, stopped.mock.calls.length]).toEqual([10000, 'film', 1]);
  EventCenter.Ins.on('SDKShareRec', shared, shared);
  sdk.ShareRecend(true);
  expect([sdk.videoPath, shared.mock.calls]).toEqual([undefined, [[true]]]);
});
