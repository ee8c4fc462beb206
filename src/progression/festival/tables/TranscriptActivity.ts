import { items } from '../../../core/tables/items';
import type { TranscriptInfo } from '../../../world/tables/TranscriptInfoTable';

/** The ruin of the festival's beast. */
export const TranscriptActivity: TranscriptInfo = {
  Id: 20001,
  Name: '年兽',
  Icon: 'subpkg/map/ui_yij_5.png',
  bgIcon: 'subpkg/map/ui_yij_5.png',
  CanGetItems: [],
  Des: '灯笼照亮的浮岛上，年兽正在等着来客。',
  Equip: [],
  Target: [1, 0, 0],
  GoItems: items([2504, 10]),
};
