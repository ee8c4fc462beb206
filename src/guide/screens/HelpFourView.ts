import type { ItemData } from '../../core/ItemData';
import { HelpFourUI } from '../ui/HelpFourUI';
import { HelpPage } from './HelpPage';

/** The survival guide on ruins. */
export class HelpFourView extends HelpPage {
  constructor(gift: ItemData | null = null) {
    super(gift, 'HelpFourView', new HelpFourUI(), []);
  }
}
