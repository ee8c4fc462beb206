import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { showItem } from './showItem';
import { ProduceItemPopUI } from './ui/ProduceItemPopUI';

/** Tells what an item is, from any list that shows it. */
export class ProduceItemPopView extends ProduceItemPopUI {
  constructor(
    itemId: number,
    private readonly closed?: () => void,
  ) {
    super();
    this.btn_close.events.on('click', this, this.OnCloseSelf);
    this.btn_ok.events.on('click', this, this.OnCloseSelf);
    showItem(this, itemId);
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
