/*
 * Lays out the sign-in week inside the festival window, with card pictures of its own.
 */
import { defineLayout } from '../../engine';
import { CARD, festivalWindow } from './festivalWindow';
import { signWeek } from './signWeek';

export const ActivitySignUI = defineLayout(
  'ActivitySignUI',
  festivalWindow('签到', signWeek(4, 74, '双倍签到', { face: CARD, cover: 'subpkg/Activity/card_dark.png' })),
);
