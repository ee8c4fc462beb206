import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { CreateHelpUI } from '../ui/CreateHelpUI';

const PAGES = [1, 2, 3].map((page) => `subpkg/createhelp/createhelp_${page}.png`);

/** How to build, on three pictures. */
export class CreateHelpView extends CreateHelpUI {
  private page = 0;

  constructor() {
    super();
    this.optionList.renderHandler = ({ parts }, index) => {
      parts.dotImg.skin = `subpkg/createhelp/createdot_${index === this.page ? 1 : 2}.png`;
    };
    this.optionList.clickHandler = (index) => this.show(index);
    this.optionList.array = PAGES;
    this.bg.events.on('click', this, this.onLeave);
    this.leftBtn.events.on('click', this, () => this.leaf(-1));
    this.rightBtn.events.on('click', this, () => this.leaf(1));
    this.show(0);
  }

  private leaf(pages: -1 | 1) {
    SoundManager.PlaySound('Button');
    this.show(this.page + pages);
  }

  private show(page: number) {
    this.page = page;
    this.helpImg.skin = PAGES[page];
    this.optionList.refresh();
    this.leftBtn.visible = page > 0;
    this.rightBtn.visible = page < PAGES.length - 1;
  }

  onLeave() {
    Screens.Close(this);
  }
}
