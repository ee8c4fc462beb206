import { SoundManager } from '../../../core/SoundManager';
import type { ShopTabInfo } from '../ShopConfig';
import type { GoodCards } from './GoodCards';
import type { ShopView } from './ShopView';

/** The kinds of goods of a shop; a tap on one shows its goods. */
export class ShopTabs {
  private selected: ShopTabInfo;

  constructor(
    private readonly list: ShopView['TypeList'],
    tabs: readonly ShopTabInfo[],
    private readonly cards: GoodCards,
    first = tabs[0],
  ) {
    this.selected = first;
    list.renderHandler = ({ parts: { imgBg, imgSelect, icon } }, index) => {
      const { TName, Icon } = tabs[index];
      const isSelected = tabs[index] === this.selected;
      imgBg.label = TName;
      imgSelect.label = TName;
      imgBg.visible = !isSelected;
      imgSelect.visible = isSelected;
      icon.skin = Icon;
    };
    list.clickHandler = (index) => {
      SoundManager.PlaySound('Button');
      this.show(tabs[index]);
    };
    list.array = tabs;
    cards.show(this.selected.GoodIdList);
  }

  private show(tab: ShopTabInfo) {
    this.selected = tab;
    this.list.refresh();
    this.cards.show(tab.GoodIdList);
  }
}
