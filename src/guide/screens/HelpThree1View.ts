import type { ItemData } from '../../core/ItemData';
import { HelpThree1UI } from '../ui/HelpThree1UI';
import { HelpPage } from './HelpPage';
import { named } from './helpWords';

/** The survival guide on food. */
export class HelpThree1View extends HelpPage {
  constructor(gift: ItemData | null = null) {
    super(gift, 'HelpThree1View', new HelpThree1UI(), [
      ['在太空中捡到的', named('种子'), '，种进', named('培养基'), '就能收获美味的', named('食物')],
      ['用', named('简易火炉'), '烤出香喷喷的', named('烤番薯'), '，更能填饱肚子，还能', named('回复生命值')],
    ]);
  }
}
