/*
 * Draws a row for each set of `CollectionTable`, with its pages, progress and reward. The state is
 * read from `CollectionManager` by the set's index on every draw; a claim changes it there and
 * refreshes the list. Tapping a page opens one of two tips, and the event `kCloseCollTip` closes
 * the one before, also when the window is left.
 */
import { EventCenter } from '../../../base/EventCenter';
import { MathUtil } from '../../../base/MathUtil';
import { GameData } from '../../../core/GameData';
import { ItemConfig } from '../../../core/ItemConfig';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { bindButtons } from '../../../windows/bindButtons';
import { bindTabs } from '../../../windows/bindTabs';
import { CollectionManager } from '../CollectionManager';
import { type CollectionInfo, CollectionTable } from '../tables/CollectionTable';
import { CollectionUI } from '../ui/CollectionUI';

type Row = CollectionView['collectionList']['cells'][number];

/** The pages found so far, set by set. */
export class CollectionView extends CollectionUI {
  constructor() {
    super();
    this.redSkin.visible = GameData.GetHasUnlockSkin();
    bindTabs(this);
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    // The handler is in place before the array is, so no row can be drawn without it.
    this.collectionList.renderHandler = (row, index) => this.drawSet(row, CollectionTable[index], index);
    this.collectionList.array = CollectionTable;
  }

  private drawSet({ parts }: Row, set: CollectionInfo, index: number) {
    const { nameLabel, rewardImg, rewardLabel, receiveBtn, receiveLabel, redImg } = parts;
    const isClaimed = CollectionManager.CollectionArray[index];
    // With 4 of 5 pages read the name ends in (4/5) and the button is disabled. The fifth makes
    // the set ready, with button and red dot on; once claimed, both are off again.
    const isReady = !isClaimed && CollectionManager.GetCollectionItemActive(index);
    nameLabel.text = `${set.Name}(${CollectionManager.GetCollectionItemActiveNum(index)}/${set.ItemId.length})`;
    rewardImg.skin = ItemConfig.iconOf(set.Reward.Id);
    rewardLabel.text = MathUtil.showFloat(set.Reward.Num);
    receiveLabel.text = isClaimed ? '已领取' : '领取';
    receiveBtn.disabled = !isReady;
    redImg.visible = isReady;
    bindButtons(this, [[receiveBtn, () => this.claim(set)]]);
    this.drawPages(parts, set.ItemId);
  }

  private drawPages({ itemList }: Row['parts'], ids: readonly number[]) {
    // The row may have shown a longer set before.
    itemList.array = [];
    // One column for each page; the table has sets of five to seven.
    itemList.repeatX = ids.length;
    itemList.renderHandler = ({ parts: { itemImg } }, page) => {
      itemImg.skin = ItemConfig.iconOf(ids[page]);
      itemImg.gray = !CollectionManager.GetCollectionItemAct(ids[page]);
    };
    itemList.clickHandler = (page) => this.showPage(ids[page]);
    itemList.array = ids;
  }

  /**
   * The event has to go first: the new tip listens for it as well, and would be closed by it if it
   * came later.
   */
  private showPage(id: number) {
    EventCenter.Ins.event(EventCenter.kCloseCollTip);
    const isRead = CollectionManager.GetCollectionItemAct(id);
    Screens.Open(isRead ? 'CollectionTip1View' : 'CollectionTip2View', id, this.pointPos);
  }

  /**
   * The set is marked as taken by its `Id` and redrawn before the reward is given, so the row no
   * longer offers it.
   */
  private claim({ Id, Reward }: CollectionInfo) {
    CollectionManager.CollectionReceive(Id);
    this.collectionList.refresh();
    PackageManager.GiveReward([Reward]);
  }

  onLeave() {
    EventCenter.Ins.event(EventCenter.kCloseCollTip);
    Screens.Close(this);
  }
}
