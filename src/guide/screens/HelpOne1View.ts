import type { ItemData } from '../../core/ItemData';
import { HelpOne1UI } from '../ui/HelpOne1UI';
import { HelpPage } from './HelpPage';
import { danger } from './helpWords';

/** The survival guide on falling. */
export class HelpOne1View extends HelpPage {
  constructor(gift: ItemData | null = null) {
    super(gift, 'HelpOne1View', new HelpOne1UI(), [['千万小心!'], ['从边缘跌落会导致', danger('死亡!')]]);
  }
}
