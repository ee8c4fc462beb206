import { vi } from 'vitest';
import { ActivityData } from '../src/progression/festival/ActivityData';

/** The festival of the tests, whatever dates the next one has; it lasts until the mocks are restored. */
export function scheduleFestival(year = 2021) {
  vi.spyOn(ActivityData, 'StartDate', 'get').mockReturnValue(`${year}-02-05 00:00:00`);
  vi.spyOn(ActivityData, 'EndPartDate', 'get').mockReturnValue(`${year}-02-18 23:59:50`);
  vi.spyOn(ActivityData, 'EndDate', 'get').mockReturnValue(`${year}-02-21 23:59:50`);
}
