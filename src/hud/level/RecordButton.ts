import { MathUtil } from '../../base/MathUtil';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import type { GameLevelView } from '../GameLevelView';
import { HudPart } from './HudPart';

/** ms that a film has to last. */
const SHORTEST = 3500;

/** Films the game, on hosts that can, and offers to share it. It works also while a rocket is about to leave. */
export class RecordButton extends HudPart<Pick<GameLevelView, 'btnRecord' | 'txtRecordText'>> {
  /** The player has stopped it, and not the host, which ends every long film. */
  private isStopped = false;

  override listen() {
    this.hud.btnRecord.visible = GetSDK().IsSupportRecord();
    this.hud.btnRecord.events.on('click', this, this.OnRecord);
  }

  private OnRecord() {
    const sdk = GetSDK();
    this.isStopped = sdk.IsRecord;
    if (sdk.IsRecord) sdk.StopRecord();
    else sdk.StartRecord(() => this.OnShareRecord());
  }

  private OnShareRecord() {
    const sdk = GetSDK();
    if (sdk.RecordLength() > SHORTEST) Screens[this.isStopped ? 'Open' : 'Bring']('ShareVideoView');
    else sdk.ShowTips('录屏时间太短');
  }

  onUpdate() {
    const { btnRecord, txtRecordText } = this.hud;
    const sdk = GetSDK();
    if (!btnRecord.visible) return;
    btnRecord.skin = `subpkg/GameUI/bt_lp_${sdk.IsRecord ? 2 : 1}.png`;
    txtRecordText.text = sdk.IsRecord ? MathUtil.showTimeStr(sdk.RecordLength() / 1000) : '录屏';
  }
}
