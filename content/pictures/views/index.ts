import { beginning } from './beginning';
import { festival } from './festival';
import { lessons } from './lessons';
import { people } from './people';
import { ruins } from './ruins';
import { shares } from './shares';
import { station } from './station';
import type { View } from './View';

/** By the modules that they stand in. */
export const views: Record<string, Record<string, View>> = {
  station,
  beginning,
  people,
  ruins,
  lessons,
  shares,
  festival,
};
