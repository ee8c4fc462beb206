import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { HttpApi } from '../../server/HttpApi';
import { cheerLevel } from '../../windows/cheerLevel';
import { HudPart } from './HudPart';

/** ms after the burst at which the new number is there. */
const LABEL_DELAY = 10;

/** Face, level and experience. */
export class PlayerBadge extends HudPart {
  override listen() {
    EventCenter.Ins.on(EventCenter.kRefreshPlayerExp, this, this.RefreshPlayerExp);
    EventCenter.Ins.on('SDKChangeAvatar', this, this.ChangeAvatar);
  }

  ShowPlayerLevel() {
    this.ChangeAvatar();
    this.RefreshPlayerExp();
  }

  ChangeAvatar() {
    this.hud.txImg.skin = GetSDK().avatarUrl || `subpkg/tx/tx_${GameData.SelectPlayerId}.png`;
    HttpApi.SynBaseData();
  }

  RefreshPlayerExp(animate = false) {
    const { expPro, levelLabel, txBox } = this.hud;
    const { Level, levelShare: share } = PlayerAttribute;
    const hasRisen = animate && Level > Number(levelLabel.text);
    if (animate) this.ShowExpAni(expPro.x + share * expPro.width, expPro.y);
    timer.after(LABEL_DELAY, this, () => {
      levelLabel.text = String(Level);
      if (hasRisen) cheerLevel(txBox);
      GetSDK().Level = Level;
    });
    expPro.value = share;
  }

  private ShowExpAni(x: number, y: number) {
    Object.assign(this.hud.expBox, { x, y, visible: true });
    this.hud.expAni.play();
  }
}
