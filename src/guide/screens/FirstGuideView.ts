import { EventCenter } from '../../base/EventCenter';
import { GameRoot } from '../../core/GameRoot';
import { RichTextUtil } from '../../core/RichTextUtil';
import { SoundManager } from '../../core/SoundManager';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { SubGuideManager } from '../SubGuideManager';
import { SubGuideState } from '../SubGuideState';
import { SubGuideType } from '../SubGuideType';
import { FirstGuideUI } from '../ui/FirstGuideUI';

const ORDER = 998;
/** ms that the words stand at least. */
const READ = 600;
const { Survey } = SubGuideType;
const wordsTo = (name: string) => [
  '恭喜你,',
  { txt: name, color: '#ff871b' },
  '完成了对这个世界的初步探索！接下来就用你的双手，去探索这片未知又迷人的星海吧！加油！\n小提示：“无人深空探测器”探索到新的星系后，就能前往那里了。',
];

/** Once, when the probe stands: the guided part is over, and this is the way on. */
export class FirstGuideView extends FirstGuideUI {
  constructor() {
    super();
    this.zOrder = ORDER;
    GameRoot.Ins.isGuide = true;
    EventCenter.Ins.event(EventCenter.kCloseUI);
    SubGuideManager.SetGuideState(Survey, SubGuideState.Ing);
    SubGuideManager.ResetGuideStep(Survey);
    SubGuideManager.addGuideST(Survey);
    const words = RichTextUtil.SetHighlightText(wordsTo(GetSDK().nickname), 31, this.labelBox0.width, true);
    this.labelBox0.addChild(words).y = (this.labelBox0.height - words.height) / 2;
    SoundManager.PlaySound('speech');
    // A tap that was still meant for the task's card doesn't close it.
    timer.after(READ, this, () => this.events.on('down', this, this.finish));
    GetSDK().HideBannerAd();
  }

  private finish() {
    SubGuideManager.addGuideST(Survey);
    SubGuideManager.SetGuideState(Survey, SubGuideState.Finish);
    GetSDK().ReportGuide(201, '建造探测器');
    this.onLeave();
  }

  onLeave() {
    GameRoot.Ins.isGuide = false;
    this.destroy();
  }
}
