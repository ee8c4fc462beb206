import { GameData } from '../../core/GameData';
import { Color, type Node3D } from '../../engine';
import { SkinTable } from '../../progression/skins/tables/SkinTable';

/** The arms before the player's eyes wear the colour of the costume. */
export class Cuffs {
  private skin = 0;

  constructor(private readonly trims: Node3D | undefined) {}

  onUpdate() {
    const { SkinNowId } = GameData;
    if (this.skin === SkinNowId) return;
    this.skin = SkinNowId;
    const color = new Color(SkinTable.find(({ Id }) => Id === SkinNowId)?.Trim);
    for (const renderer of this.trims?.renderers ?? []) renderer.tint = color;
  }
}
