import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TStr_Num } from '../server/timeText';
import { PVPSeasonConfig } from './PVPSeasonConfig';

const HOUR = 3_600_000;
/** Hours are counted from the first opening: summer time shifts those of later dates. */
const hourOf = (hours: number) => TStr_Num(PVPSeasonConfig.PVPStartDate) + hours * HOUR;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [0, 1, true],
  [72.5, 1, false],
  [144.99, 1, true],
  [145.01, 2, false],
  [32_976, 451, true],
  [32_994.99, 451, true],
  [32_995.01, 452, false],
  [32_996, 452, true],
])('%d hours after the first opening it is season %i, and the rift open: %s', (hours, season, isOpen) => {
  vi.setSystemTime(hourOf(hours));
  expect([PVPSeasonConfig.season, PVPSeasonConfig.StartPVP]).toEqual([season, isOpen]);
});

test('a window lasts three days', () => {
  vi.setSystemTime(hourOf(32_976));
  const { StartTime, EndTime } = PVPSeasonConfig;
  expect([StartTime, EndTime]).toEqual([hourOf(32_923), hourOf(32_995) - 1000]);
});

test('places up to the hundredth are paid', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const pay = (place: number) => PVPSeasonConfig.GetPVPReward(place).length;
  expect([0, 1, 3, 4, 10, 11, 100, 101].map(pay)).toEqual([0, 5, 4, 3, 3, 2, 1, 0]);
});
