import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import { GameStorage } from '../../core/GameStorage';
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
    public item: ItemData | null,
    own: (typeof TABS)[number],
    panels: View,
    txtArray: readonly (readonly TextPiece[])[],
  ) {
    super();
    this.content.addChild(panels);
    txtArray.forEach((line, index) => {
      const box = panels.find(`txtBox${index + 1}`, Box);
      box.addChild(RichTextUtil.SetHighlightText(line, 23, box.width, true));
    });
    const tabs = [this.help1Btn, this.help2Btn, this.help3Btn, this.help4Btn];
    TABS.forEach((page, index) => {
      const tab = tabs[index];
      if (page !== own) tab.events.on('click', this, () => this.turnTo(page));
      else Object.assign(tab, { skin: 'subpkg/GameUI/backpack_bt_tab1.png', labelColors: '#ff871b', labelSize: 26 });
    });
    this.backBtn.events.on('click', this, this.close);
    EventCenter.Ins.on('Hide', this, this.payNow);
    GetSDK().ShowBannerAd();
  }

  /** Opens another page, and hands the gift on to it. */
  private turnTo(page: (typeof TABS)[number]) {
    if (this.isClosing) return;
    SoundManager.PlaySound('Button');
    this.onLeave();
    Screens.Open(page, this.item);
  }

  /** Whoever closes a page for the first time sees where to find it again. */
  private close() {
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

  /** When all windows close, the gift is lost, unless the player has closed the page already: then it still comes. */
  onLeave() {
    if (!this.isClosing) Screens.Close(this);
  }

  private Death() {
    EventCenter.Ins.event(EventCenter.kShowHelpBtn);
    this.visible = false;
    timer.after(this.item ? GIFT_DELAY : 0, this, this.payGift);
  }

  private payGift() {
    const { item } = this;
    Screens.Close(this);
    if (item) PackageManager.GiveReward([item]);
  }

  /** The app may never come back: the gift must not be lost with it. */
  private payNow() {
    if (!this.item) return;
    PackageManager.AddItemOrMail('礼包奖励', [this.item]);
    this.item = null;
    GameStorage.Save(true);
  }
}
