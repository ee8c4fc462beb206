import { defineLayout } from '../../../engine';
import { keepOffer } from './keepOffer';

export const ForeverJetUI = defineLayout(
  'ForeverJetUI',
  keepOffer({
    picture: 'subpkg/forever/ui_yjhd_2.png',
    tag: 'subpkg/forever/ui_yjhd_7.png',
    praise: '超大范围 快速抓取',
  }),
);
