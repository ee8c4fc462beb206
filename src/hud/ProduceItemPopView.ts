import { Screens } from '../core/Screens';
import { bindButtons } from '../windows/bindButtons';
import { showItem } from '../windows/showItem';
import { ProduceItemPopUI } from './ui/ProduceItemPopUI';

/** Tells what an item is, from any list that shows it. */
export class ProduceItemPopView extends ProduceItemPopUI {
  constructor(
    itemId: number,
    private readonly closed?: () => void,
  ) {
    super();
    bindButtons(this, [
      [this.btn_close, () => this.onLeave()],
      [this.btn_ok, () => this.onLeave()],
    ]);
    showItem(this, itemId);
  }

  onLeave() {
    Screens.Close(this);
    this.closed?.();
  }
}
