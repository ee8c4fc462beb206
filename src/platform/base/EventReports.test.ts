import { afterEach, expect, test, vi } from 'vitest';
import { startAdapter } from '../../../tests/adapter';
import { soon } from '../../../tests/soon';
import { EventCenter } from '../../base/EventCenter';
import { SdkChannel } from '../../base/SdkChannel';
import { MemoryStore } from '../../engine';
import { AnalyticsClient } from '../AnalyticsClient';
import { AnalyticsEventType } from '../AnalyticsEventType';
import { PopupViewType } from '../PopupViewType';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const setup = { appId: 'game', serverUrl: 'https://collector' };

test('pop-ups are named, and the end of a mode says how long it lasted', () => {
  vi.useFakeTimers();
  const sdk = startAdapter(SdkChannel.WxSDK);
  sdk.analytics = new AnalyticsClient(setup, new MemoryStore());
  const track = vi.spyOn(sdk.analytics, 'track').mockImplementation(() => {});
  sdk.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open9 });
  sdk.eportAnalytics_ta('create_start');
  vi.advanceTimersByTime(90_000);
  sdk.eportAnalytics_ta('create_end', { number: 7 });
  expect(track.mock.calls).toEqual([
    ['ui_click', { ui_name: '设置' }],
    ['create_start', undefined],
    ['create_end', { online_time: 90, number: 0, visiting_time: 0 }],
  ]);
});

test('what is reported of the leaving goes out with it', async () => {
  const fetched = vi.fn().mockResolvedValue(new Response(''));
  vi.stubGlobal('fetch', fetched);
  const client = new AnalyticsClient(setup, new MemoryStore());
  client.init();
  EventCenter.Ins.on('Hide', client, () => client.track('survival_end'));
  EventCenter.Ins.event('Hide');
  await soon(() => expect(fetched).toHaveBeenCalled());
  expect(fetched.mock.calls[0][1].body).toContain('survival_end');
  EventCenter.Ins.offAllCaller(client);
});

test('events travel together, and wait while the collector is out of reach', async () => {
  vi.useFakeTimers();
  const sent: string[][] = [];
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    sent.push(JSON.parse(body).data.map((entry: { name: string }) => entry.name));
    return new Response('', { status: sent.length === 1 ? 500 : 200 });
  });
  const client = new AnalyticsClient(setup, new MemoryStore());
  client.track('a');
  client.track('b');
  await vi.advanceTimersByTimeAsync(10_000);
  client.track('c');
  await vi.advanceTimersByTimeAsync(30_000);
  expect(sent).toEqual([
    ['a', 'b'],
    ['a', 'b', 'c'],
  ]);
});
