import { defineLayout } from '../../../engine';
import { keepOffer } from './keepOffer';

export const ForeverSwordUI = defineLayout(
  'ForeverSwordUI',
  keepOffer({
    picture: 'subpkg/forever/ui_yjhd_3.png',
    tag: 'subpkg/forever/ui_yjhd_6.png',
    praise: '攻击 +20 无限耐久',
  }),
);
