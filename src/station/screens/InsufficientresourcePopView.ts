import { EventCenter } from '../../base/EventCenter';
import { ItemConfig } from '../../core/ItemConfig';
import type { ItemData } from '../../core/ItemData';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { bindButtons } from '../../windows/bindButtons';
import { InsufficientresourcePopUI } from '../ui/InsufficientresourcePopUI';

/** What a line of text adds to the window's height. */
const LINE = 30;

/** Shows what is missing of a price, where it comes from, and the way to the shop. */
export class InsufficientresourcePopView extends InsufficientresourcePopUI {
  constructor(private readonly missing: readonly ItemData[]) {
    super();
    this.listItems.renderHandler = ({ parts: { pIcon, lab_num } }, index) => {
      pIcon.skin = ItemConfig.iconOf(missing[index].Id);
      lab_num.text = String(missing[index].Num);
    };
    this.listItems.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [missing[index].Id]);
    this.listItems.repeatX = missing.length;
    this.listItems.array = missing;
    this.panel.height += LINE * missing.length;
    this.wayList.renderHandler = ({ parts: { wayLabel } }, index) => {
      const { Name = '', GetLabel = [] } = ItemConfig.GetItemConfigById(missing[index].Id) ?? {};
      wayLabel.text = `${Name}：${GetLabel.join('、')}`;
    };
    this.wayList.array = missing;
    bindButtons(this, [[this.btn_shop, () => this.goToShop()]]);
    this.btn_close.events.on('click', this, this.onLeave);
    GetSDK().announceWindow(PopupViewType.Open7);
  }

  /** The screen that asked for the price makes room. */
  private goToShop() {
    EventCenter.Ins.event(EventCenter.kClosePro);
    this.onLeave();
    Screens.Open('ShopView', this.missing);
  }

  onLeave() {
    Screens.Close(this);
  }
}
