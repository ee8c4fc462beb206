import { defineLayout } from '../../../engine';
import { goodList, goodTypes } from '../../shop/ui/shopLists';
import { CARD, festivalWindow } from './festivalWindow';

export const ActivityShopUI = defineLayout(
  'ActivityShopUI',
  festivalWindow('商店', [
    goodTypes({ width: 138, height: 500, left: 46, top: 58 }, false),
    goodList({ height: 534, left: 200, top: 58 }, CARD),
  ]),
);
