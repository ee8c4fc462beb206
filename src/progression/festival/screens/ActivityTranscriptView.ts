import { EventCenter } from '../../../base/EventCenter';
import { SceneType } from '../../../base/SceneType';
import { GameRoot } from '../../../core/GameRoot';
import { LevelScene } from '../../../core/LevelScene';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { showThings } from '../../../windows/showThings';
import { HandContent } from '../../../world/HandContent';
import { ActivityConfig } from '../ActivityConfig';
import { ActivityData } from '../ActivityData';
import { ActivityTranscriptUI } from '../ui/ActivityTranscriptUI';
import { FestivalTabs } from './FestivalTabs';

/** Where the button stands: a note comes below it once the beast is gone. */
const BOTTOM = { open: 30, over: 50 };

/** Leads to the festival's beast, which can be driven out once a day. */
export class ActivityTranscriptView extends ActivityTranscriptUI {
  private readonly tabs = new FestivalTabs(this);

  constructor() {
    super();
    const { GoItems } = ActivityConfig.TranscriptActivity;
    showThings(this.itemList, GoItems);
    bindButtons(this, [[this.joinBtn, () => this.join()]]);
    this.refresh();
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.refresh);
  }

  private refresh() {
    const { isNian } = ActivityData;
    this.joinLabel.text = isNian ? '挑战' : '已挑战';
    this.joinBtn.bottom = isNian ? BOTTOM.open : BOTTOM.over;
    this.joinBtn.gray = !isNian;
    this.nextLabel.visible = !isNian;
  }

  private join() {
    if (LevelScene.Ins?.mType === SceneType.Transcript) GetSDK().ShowTips('你已在副本中！');
    else if (!ActivityData.isNian) GetSDK().ShowTips('请明日再来！');
    else {
      LevelScene.Ins?.ChangeThings(HandContent.Nothing);
      GameRoot.Ins.onEnterTranscriptScene(ActivityConfig.TranscriptActivity.Id);
      this.onLeave();
    }
  }

  onLeave() {
    this.tabs.close();
  }
}
