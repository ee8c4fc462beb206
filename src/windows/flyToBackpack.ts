import { UIEffectManager } from '../base/effects/UIEffectManager';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { SoundManager } from '../core/SoundManager';
import type { Control } from '../engine';

/** Where the HUD has the backpack, from the middle of the lower edge. */
const BACKPACK = { right: 365, up: 52 };
const FLIGHT = { time: 450, angle: -50 };

/** Shows, and lets hear, where the things have gone that lay in these cells of a screen. */
export function flyToBackpack(things: readonly Pick<ItemData, 'Id'>[], cells: readonly Control[], screen: Control) {
  if (things.length > 0) SoundManager.PlaySound('getitem');
  const to = { x: screen.width / 2 + BACKPACK.right, y: screen.height - BACKPACK.up };
  things.forEach(({ Id }, index) => {
    const cell = cells.at(index);
    const icon = ItemConfig.GetItemConfigById(Id)?.Icon;
    if (!cell || !icon) return;
    const from = cell.toStagePoint({ x: cell.width / 2, y: cell.width / 2 });
    UIEffectManager.instance.playTrailing(from.x, from.y, to.x, to.y, FLIGHT.time, FLIGHT.angle, icon, screen);
  });
}
