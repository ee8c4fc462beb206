import { defineLayout } from '../../../engine';
import { signWeek } from '../../rewards/ui/signWeek';
import { CARD, festivalWindow } from './festivalWindow';

export const ActivitySignUI = defineLayout(
  'ActivitySignUI',
  festivalWindow('签到', signWeek(4, 74, '双倍签到', { face: CARD, cover: 'subpkg/Activity/card_dark.png' })),
);
