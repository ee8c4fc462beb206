import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PVPSeasonConfig } from './PVPSeasonConfig';

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

test.each([
  ['2021-03-29 00:00:00', 1, true],
  ['2021-04-01 00:30:00', 1, false],
  ['2021-04-04 00:59:58', 1, true],
  ['2021-04-04 01:00:01', 2, false],
  ['2025-01-01 00:00:00', 451, true],
  ['2025-01-01 18:59:58', 451, true],
  ['2025-01-01 19:00:30', 452, false],
  ['2025-01-01 20:00:00', 452, true],
])('%s is season %i, and the rift open: %s', (time, season, isOpen) => {
  vi.setSystemTime(new Date(time));
  expect([PVPSeasonConfig.season, PVPSeasonConfig.StartPVP]).toEqual([season, isOpen]);
});

test('a window lasts three days', () => {
  vi.setSystemTime(new Date('2025-01-01 00:00:00'));
  const { StartTime, EndTime } = PVPSeasonConfig;
  expect([StartTime, EndTime]).toEqual([+new Date('2024-12-29 19:00:00'), +new Date('2025-01-01 18:59:59')]);
});

test('places up to the hundredth are paid', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const pay = (place: number) => PVPSeasonConfig.GetPVPReward(place).length;
  expect([0, 1, 3, 4, 10, 11, 100, 101].map(pay)).toEqual([0, 5, 4, 3, 3, 2, 1, 0]);
});
