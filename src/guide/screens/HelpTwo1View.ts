import type { ItemData } from '../../core/ItemData';
import { HelpTwo1UI } from '../ui/HelpTwo1UI';
import { HelpPage } from './HelpPage';
import { danger, named } from './helpWords';

/** The survival guide on air. */
export class HelpTwo1View extends HelpPage {
  constructor(gift: ItemData | null = null) {
    super(gift, 'HelpTwo1View', new HelpTwo1UI(), [
      ['氧气为0时生命会一点点减少，最终导致', danger('死亡!')],
      [
        '在',
        named('工作台'),
        '消耗',
        named('岩石碎片'),
        '制作',
        named('星启石'),
        '，再用于',
        named('氧气图腾'),
        '就能补充氧气',
      ],
      ['在太空中捡到的', named('氧气豆'), '，可以用', named('盆栽珍木'), '种出', named('氧气果，'), '同样能补充氧气'],
    ]);
  }
}
