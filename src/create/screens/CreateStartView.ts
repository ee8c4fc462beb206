import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { payGold } from '../../core/payGold';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { cheerLevel } from '../../windows/cheerLevel';
import { CreateState } from '../CreateState';
import { priceAfterVideos } from '../priceAfterVideos';
import { CreateMapTable } from '../tables/CreateMapTable';
import { CreateStartUI } from '../ui/CreateStartUI';

/** Three maps to build on; two have to be opened first. */
export class CreateStartView extends CreateStartUI {
  constructor() {
    super();
    this.mapList.renderHandler = (cell, map) => this.GetMapListData(cell, map);
    this.mapList.array = CreateMapTable;
    bindButtons(this, [
      [this.backBtn, () => this.goBack()],
      [this.goldBox, () => Screens.Open('GameMoneyView')],
    ]);
    EventCenter.Ins.on(EventCenter.kRefreshGold, this, this.RefreshGold);
    this.RefreshGold();
  }

  private RefreshGold() {
    this.goldNum.text = MathUtil.showFloat(GameData.Gold);
  }

  private static priceOf(map: number): number {
    return priceAfterVideos(CreateMapTable[map].GoldNum, CreateState.CreateMapAdNum[map]);
  }

  private GetMapListData({ parts }: (typeof this.mapList.cells)[number], map: number) {
    const isOpen = CreateState.CreateMapUnlock[map];
    const { blackImg, lockImg, unlockBox, lockBox, joinBtn, adBtn, goldBtn } = parts;
    for (const control of [blackImg, lockImg, lockBox]) control.visible = !isOpen;
    unlockBox.visible = isOpen;
    parts.nameLabel.text = `地图${map + 1}`;
    parts.adLabel.text = `解锁(${CreateState.CreateMapAdNum[map]}/${CreateMapTable[map].AdNum})`;
    parts.goldLabel.text = `金币解锁 ${MathUtil.showFloat(CreateStartView.priceOf(map))}`;
    bindButtons(this, [
      [joinBtn, () => this.enter(map)],
      [adBtn, () => this.watchVideo(map)],
      [goldBtn, () => this.buy(map)],
    ]);
  }

  /** A video counts also when the player has left this screen. */
  private watchVideo(map: number) {
    GetSDK().ShowVideoAd(VideoSpot.Video42, (ended) => {
      if (!ended) return;
      CreateState.AddMapAdNum(map);
      if (CreateState.CreateMapAdNum[map] >= CreateMapTable[map].AdNum) this.unlock(map);
      else if (!this.destroyed) this.mapList.refresh();
    });
  }

  private buy(map: number) {
    if (payGold(CreateStartView.priceOf(map))) this.unlock(map);
  }

  private unlock(map: number) {
    CreateState.UnlockMap(map);
    if (this.destroyed) return;
    this.mapList.refresh();
    cheerLevel(this.mapList.cells[map].parts.joinBtn);
  }

  private enter(map: number) {
    CreateState.CreateMapIndex = map;
    this.onLeave();
    GameRoot.Ins.onEnterCreateScene();
    GetSDK().eportAnalytics_ta('create_start');
  }

  private goBack() {
    this.onLeave();
    GameRoot.Ins.createModeUI();
  }

  onLeave() {
    Screens.Close(this);
  }
}
