import { EventCenter } from '../../../base/EventCenter';
import { TimelinessType } from '../../../base/TimelinessType';
import { GameClock } from '../../../core/GameClock';
import { ItemData } from '../../../core/ItemData';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { ItemId } from '../../../core/tables/ItemId';
import { PopupViewType } from '../../../platform/PopupViewType';
import { VideoSpot } from '../../../platform/VideoSpot';
import { BonusRewardData } from '../BonusRewardData';
import { ForeverJetUI } from '../ui/ForeverJetUI';
import { KeepOffer } from './KeepOffer';

/** The better grab tool, for good. */
export class ForeverJetView extends ForeverJetUI {
  constructor() {
    super();
    new KeepOffer(this, {
      end: () => BonusRewardData.JetDisappearTime,
      spot: VideoSpot.Video30,
      reportedAs: PopupViewType.Open20,
      claim: ForeverJetView.claim,
    });
  }

  private static claim() {
    BonusRewardData.JetDisappearTime = 0;
    Object.assign(PackageManager.grabToolCell, {
      Itemid: ItemId.GravityGun,
      GetTime: GameClock.GameTime,
      Timeliness: TimelinessType.Forever,
    });
    EventCenter.Ins.event(EventCenter.kThingsBtn, true);
    // A trial would only turn it into a loan.
    EventCenter.Ins.event(EventCenter.kHideJetBox);
    Screens.Open('GetRewardsView', [new ItemData(ItemId.GravityGun, 1)]);
  }

  onLeave() {
    Screens.Close(this);
  }
}
