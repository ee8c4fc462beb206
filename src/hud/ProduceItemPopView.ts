import { ItemConfig } from '../core/ItemConfig';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { showItemTexts } from './showItemTexts';
import { ProduceItemPopUI } from './ui/ProduceItemPopUI';

/** Tells what an item is, from any list that shows it. */
export class ProduceItemPopView extends ProduceItemPopUI {
  constructor(
    private readonly mItemId: number,
    private readonly closed?: () => void,
  ) {
    super();
    this.btn_close.events.on('click', this, this.OnCloseSelf);
    this.btn_ok.events.on('click', this, this.OnCloseSelf);
    this.fill();
  }

  private fill() {
    const item = ItemConfig.GetItemConfigById(this.mItemId);
    if (!item) return;
    this.pIcon.skin = item.Icon;
    this.lab_pname.text = item.Name;
    this.itemEffect.text = item.Des2;
    showItemTexts(this, item);
  }

  private OnCloseSelf() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
    this.closed?.();
  }
}
