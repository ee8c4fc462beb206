import { ItemConfig } from '../core/ItemConfig';
import type { ProduceItemPopUI } from '../hud/ui/ProduceItemPopUI';
import { showItemTexts } from './showItemTexts';

/** Fills an `itemWindow`. */
export function showItem(window: InstanceType<typeof ProduceItemPopUI>, itemId: number) {
  const item = ItemConfig.GetItemConfigById(itemId);
  if (!item) return;
  window.pIcon.skin = item.Icon;
  window.lab_pname.text = item.Name;
  window.itemEffect.text = item.Des2;
  showItemTexts(window, item);
}
