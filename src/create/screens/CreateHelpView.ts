import { Screens } from '../../core/Screens';
import { bindButtons } from '../../windows/bindButtons';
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
    bindButtons(this, [
      [this.leftBtn, () => this.show(this.page - 1)],
      [this.rightBtn, () => this.show(this.page + 1)],
    ]);
    this.show(0);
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
