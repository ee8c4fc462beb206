import { vi } from 'vitest';
import { ActivityData } from '../src/progression/festival/ActivityData';

/** The festival of the tests, whatever dates the next one has; it lasts until the mocks are restored. */
export function scheduleFestival() {
  vi.spyOn(ActivityData, 'StartDate', 'get').mockReturnValue('2021-02-05 00:00:00');
  vi.spyOn(ActivityData, 'EndPartDate', 'get').mockReturnValue('2021-02-18 23:59:50');
  vi.spyOn(ActivityData, 'EndDate', 'get').mockReturnValue('2021-02-21 23:59:50');
}
