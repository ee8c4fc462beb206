import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { RichTextUtil, type TextPiece } from '../../core/RichTextUtil';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { Box, timer, type View } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { HelpPageUI } from '../ui/HelpPageUI';

const TABS = ['HelpOne1View', 'HelpTwo1View', 'HelpThree1View', 'HelpFourView'] as const;
/** From the end of a page to the gift that it brought. */
const GIFT_DELAY = 500;

/** A page of the survival guide, perhaps with a gift for who has read it. */
export abstract class HelpPage extends HelpPageUI {
  private isClosing = false;

  /** `item` is the gift. The n-th line stands in the box `txtBox<n>` of the panels. */
  constructor(
    readonly item: ItemData | null,
    own: (typeof TABS)[number],
    panels: View,
    txtArray: readonly (readonly (TextPiece | string)[])[],
  ) {
    super();
    this.content.addChild(panels);
    txtArray.forEach((line, index) => {
      const box = panels.find(`txtBox${index + 1}`, Box);
      const pieces = line.map((piece) => (typeof piece === 'string' ? { txt: piece } : piece));
      box.addChild(RichTextUtil.SetHighlightText(pieces, 22, box.width, true));
    });
    const tabs = [this.help1Btn, this.help2Btn, this.help3Btn, this.help4Btn];
    TABS.forEach((page, index) => {
      const tab = tabs[index];
      if (page !== own) tab.events.on('click', this, () => this.turnTo(page));
      else Object.assign(tab, { skin: 'subpkg/GameUI/backpack_bt_tab1.png', labelColors: '#ff871b', labelSize: 26 });
    });
    this.backBtn.events.on('click', this, this.BackBtn);
    GetSDK()?.ShowBannerAd();
  }

  /** The gift goes along. */
  private turnTo(page: (typeof TABS)[number]) {
    if (this.isClosing) return;
    SoundManager.PlaySound('Button');
    this.onLeave();
    Screens.Open(page, this.item);
  }

  /** Whoever closes a page for the first time sees where to find it again. */
  private BackBtn() {
    if (this.isClosing) return;
    SoundManager.PlaySound('Button');
    this.isClosing = true;
    if (!GameData.FirstHelp) {
      this.Death();
      return;
    }
    GameData.FirstHelp = false;
    this.ani1.onComplete = () => this.Death();
    this.ani1.play();
  }

  /** Closed by others, it takes its gift along; once the player has closed it, nothing holds the gift back. */
  onLeave() {
    if (!this.isClosing) Screens.Close(this);
  }

  private Death() {
    const { item } = this;
    EventCenter.Ins.event(EventCenter.kShowHelpBtn);
    Screens.Close(this);
    if (!item) return;
    const give = () => Screens.Open('GetRewardsView', [item], () => PackageManager.AddItemOrMail('礼包奖励', [item]));
    timer.after(GIFT_DELAY, item, give);
  }
}
