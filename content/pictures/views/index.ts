import { beginning } from './beginning';
import { festival } from './festival';
import { lessons } from './lessons';
import { people } from './people';
import { ruins } from './ruins';
import { shares } from './shares';
import { stationViews } from './station';
import type { View } from './View';

export const views: Record<string, View> = {
  ...stationViews,
  ...beginning,
  ...people,
  ...ruins,
  ...lessons,
  ...shares,
  ...festival,
};
