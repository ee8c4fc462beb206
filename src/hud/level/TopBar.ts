import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { HudPart } from './HudPart';

/** Gold and workers. */
export class TopBar extends HudPart {
  override listen() {
    EventCenter.Ins.on(EventCenter.kRefreshWorkLabel, this, this.RefreshWorkLabel);
    EventCenter.Ins.on(EventCenter.kRefreshGold, this, this.RefreshGold);
  }

  RefreshWorkLabel() {
    this.hud.workLabel.text = `${PlayerAttribute.ProduceWorking}/${PlayerAttribute.ProduceWorkingMax}`;
  }

  RefreshGold() {
    this.hud.goldNum.text = MathUtil.showFloat(GameData.Gold);
  }
}
