import { type Control, stage } from '../../engine';
import { GameBuffView } from '../GameBuffView';
import { type BuffInfo, BuffTable } from '../tables/BuffTable';
import { HudPart } from './HudPart';

/** Above an icon, a little to the right. */
const PLACE = { x: 20, y: -71 };

/** Heat and cold; a finger on one of them brings up what it does. */
export class BuffIcons extends HudPart {
  private buffUI: GameBuffView | undefined;

  override listen() {
    const { buffList } = this.hud;
    buffList.renderHandler = (cell, index) => {
      const row = BuffTable[index];
      cell.parts.buffImg.skin = row.Img_1;
      cell.events.offAllCaller(this);
      cell.events.on('down', this, () => this.ShowBuffUI(cell, row));
    };
    buffList.array = BuffTable;
  }

  override leave() {
    this.HideBuffUI();
    super.leave();
  }

  private ShowBuffUI(cell: Control, row: BuffInfo) {
    this.buffUI ??= new GameBuffView();
    this.buffUI.onEnter(row);
    Object.assign(this.buffUI, cell.toStagePoint(PLACE));
    stage.events.on('up', this, this.HideBuffUI);
  }

  private HideBuffUI() {
    stage.events.off('up', this, this.HideBuffUI);
    this.buffUI?.onLeave();
    this.buffUI = undefined;
  }
}
