import { Screens } from '../../../core/Screens';
import { GetSDK } from '../../../platform/GetSDK';
import { Num_TimeStr } from '../../../server/timeText';
import { bindButtons } from '../../../windows/bindButtons';
import { showThings } from '../../../windows/showThings';
import { FriendModel } from '../../FriendModel';
import type { CmpFriendWork } from '../CmpFriendWork';
import { WorkDetailsUI } from '../ui/WorkDetailsUI';

/** The log of a friend's work. */
export class WorkDetailsView extends WorkDetailsUI {
  constructor({ DetailsArray }: CmpFriendWork) {
    super();
    const log = [...DetailsArray];
    this.noneLabel.visible = log.length === 0;
    this.logList.renderHandler = ({ parts }, index) => {
      const { Time, Name, Des, Item } = log[index];
      parts.timeLabel.text = `[${Num_TimeStr(Time).split(' ')[1]}]`;
      parts.nameLabel.text = FriendModel.AbbreviationId(Name);
      parts.desLabel.text = Des;
      showThings(parts.foundList, Item);
    };
    this.logList.array = log;
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    GetSDK().ShowBannerAd();
  }

  onLeave() {
    Screens.Close(this);
  }
}
