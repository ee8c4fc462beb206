import { UIEffectManager } from '../../base/effects/UIEffectManager';
import { ItemConfig } from '../../core/ItemConfig';
import type { Control } from '../../engine';

/** Where the HUD has the backpack, from the middle of the lower edge. */
const BACKPACK = { right: 365, up: 52 };
const FLIGHT = { time: 450, angle: -50 };

/** Shows where something has gone that lay in a cell of a screen. */
export function flyToBackpack(itemId: number, cell: Control, screen: Control) {
  const icon = ItemConfig.GetItemConfigById(itemId)?.Icon;
  if (!icon) return;
  const from = cell.toStagePoint({ x: cell.width / 2, y: cell.width / 2 });
  const to = { x: screen.width / 2 + BACKPACK.right, y: screen.height - BACKPACK.up };
  UIEffectManager.instance.playTrailing(from.x, from.y, to.x, to.y, FLIGHT.time, FLIGHT.angle, icon, screen);
}
