import { RichTextUtil } from '../../core/RichTextUtil';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { FriendModel } from '../../friends/FriendModel';
import { bindButtons } from '../../windows/bindButtons';
import { PVPChallengeData } from '../PVPChallengeData';
import { TipPVPUI } from '../ui/TipPVPUI';

/** Tells who raided the base while the player was away. */
export class TipPVPView extends TipPVPUI {
  constructor() {
    super();
    const { IsHarmed } = PVPChallengeData;
    if (!IsHarmed) this.sceneImg.skin = 'subpkg/GameUI/ui_bz_3.png';
    const pieces = [
      '你不在的这段时间,\n基地被',
      { txt: FriendModel.AbbreviationId(PVPChallengeData.HitName ?? ''), color: '#ff5100' },
      IsHarmed ? '偷袭,损失惨重' : '偷袭,\n您成功将其击退',
    ];
    const { textBox } = this;
    textBox.addChild(RichTextUtil.SetHighlightText(pieces, 32, textBox.width, true, undefined, 'center'));
    bindButtons(this, [[this.goBtn, () => this.look()]]);
    SoundManager.PlaySound('warning');
  }

  /** The news was seen. */
  private look() {
    PVPChallengeData.IsHit = false;
    Screens.Open('ReportPVPView');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
