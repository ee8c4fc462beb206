import { RichTextUtil } from '../../core/RichTextUtil';
import { Screens } from '../../core/Screens';
import { bindButtons } from '../../windows/bindButtons';
import { showThings } from '../../windows/showThings';
import { PVPSeasonConfig } from '../PVPSeasonConfig';
import { RiftRules } from '../tables/RiftRules';
import { ExplainPVPUI } from '../ui/ExplainPVPUI';

const LINE_GAP = 6;

/** Tells the rules of the rift. */
export class ExplainPVPView extends ExplainPVPUI {
  constructor() {
    super();
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    this.showRules();
    const rows = PVPSeasonConfig.RankReward;
    this.rewardList.renderHandler = ({ parts }, index) => {
      const { StartNo, EndNo, Reward } = rows[index];
      parts.placeLabel.text = StartNo === EndNo ? `第${StartNo}名：` : `第${StartNo}-${EndNo}名：`;
      showThings(parts.itemList, Reward);
    };
    this.rewardList.array = rows;
  }

  private showRules() {
    const { ruleBox, rewardLabel, rewardList } = this;
    let y = 0;
    for (const [index, rule] of RiftRules.entries()) {
      const text = RichTextUtil.SetHighlightText([`（${index + 1}）`, ...rule], 24, ruleBox.width, true);
      const line = ruleBox.addChild(text);
      line.y = y;
      y += line.height + LINE_GAP;
    }
    rewardLabel.y = ruleBox.y + y + 20;
    rewardList.y = rewardLabel.y + 44;
  }

  onLeave() {
    Screens.Close(this);
  }
}
