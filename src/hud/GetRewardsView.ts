import { EventCenter } from '../base/EventCenter';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { ItemId } from '../core/tables/ItemId';
import { GetSDK } from '../platform/GetSDK';
import { bindButtons } from '../windows/bindButtons';
import { GetRewardsUI } from './ui/GetRewardsUI';

const CELL = 140;
const GAP = 10;
/** More than these are scrolled through. */
const MOST_IN_VIEW = 5;
const SCROLLED_WIDTH = 592;
/** How callers without an item for it write gold. */
const GOLD = -1;
const GOLD_ICON = 'subpkg/GameUI/dajinbi.png';
const UNKNOWN_ICON = 'subpkg/GameUI/missing.png';

/** Shows rewards that the player already has. However it closes, `onClose` then leads on. */
export class GetRewardsView extends GetRewardsUI {
  constructor(
    private readonly items: ItemData[],
    private onClose?: () => void,
  ) {
    super();
    for (const item of items) if (item.Id === GOLD) item.Id = ItemId.Gold;
    bindButtons(this, [
      [this.btn_confirm, () => this.onLeave()],
      [this.btn_close, () => this.onLeave()],
    ]);

    const { listItems } = this;
    const count = items.length;
    listItems.width = count > MOST_IN_VIEW ? SCROLLED_WIDTH : Math.max(0, CELL * count + GAP * (count - 1));
    listItems.elasticEnabled = true;
    listItems.renderHandler = this.updateItem;
    listItems.clickHandler = (index) => this.explain(items[index].Id);
    listItems.array = items;
    GetSDK().ShowBannerAd();
    SoundManager.PlaySound('UI_zz');
  }

  private readonly updateItem = (cell: (typeof this.listItems.cells)[number], index: number) => {
    const { Id, Num } = this.items[index];
    const { pIcon, lab_num } = cell.parts;
    pIcon.skin = Id === ItemId.Gold ? GOLD_ICON : (ItemConfig.GetItemConfigById(Id)?.Icon ?? UNKNOWN_ICON);
    lab_num.text = String(Num);
  };

  private explain(id: number) {
    if (id === ItemId.Gold || !ItemConfig.GetItemConfigById(id)) return;
    EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [id]);
  }

  onLeave() {
    const leadOn = this.onClose;
    this.onClose = undefined;
    leadOn?.();
    Screens.Close(this);
  }
}
