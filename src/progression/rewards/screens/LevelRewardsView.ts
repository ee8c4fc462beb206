import { BuildConfig } from '../../../base/BuildConfig';
import { EventCenter } from '../../../base/EventCenter';
import { ItemConfig } from '../../../core/ItemConfig';
import type { ItemData } from '../../../core/ItemData';
import { PlayerAttribute } from '../../../core/PlayerAttribute';
import { RoleLevelConfig } from '../../../core/RoleLevelConfig';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { Tween } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { VideoSpot } from '../../../platform/VideoSpot';
import { flyToBackpack, placeOf } from '../../../windows/flyToBackpack';
import { LevelRewardConfig } from '../LevelRewardConfig';
import { LevelRewardManager } from '../LevelRewardManager';
import { LevelRewardsUI } from '../ui/LevelRewardsUI';

const PITCH = 115;
const STAMP = { from: 2.2, ms: 260 };

type Column = LevelRewardsView['levelRewardsList']['cells'][number];
type Cell = Column['parts']['extraRewardsList']['cells'][number]['parts'];

/** What each level brings: some for free, more for a video. */
export class LevelRewardsView extends LevelRewardsUI {
  constructor() {
    super();
    this.panel.centerY = Math.min(0, BuildConfig.windowY);
    EventCenter.Ins.on(EventCenter.kRefreshLevelRewardsList, this, this.refresh);
    this.btnClose.events.on('click', this, this.onLeave);
    this.showLevel();
    this.levelRewardsList.renderHandler = (column, index) => this.drawColumn(column, index);
    this.levelRewardsList.array = LevelRewardConfig.TableLevelConfig;
    this.levelRewardsList.scrollPosition = PITCH * Math.max(0, LevelRewardManager.GetCanGetLevelRewardsIndex());
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
  }

  private showLevel() {
    const { Level, Exp, ExpMax, levelShare } = PlayerAttribute;
    const isTop = Level >= RoleLevelConfig.GetRoleLevelMax();
    this.levelProgress.value = levelShare;
    this.lab_levelProgress.text = isTop ? 'MAX' : `${Exp}/${ExpMax}`;
    this.PlayerLevel.text = String(Level);
  }

  /** A check mark lands on what was just claimed. */
  private refresh(isAtHand: boolean) {
    const list = this.levelRewardsList;
    const rewards = list.cells.flatMap((column) => {
      const { BaseReward, ExtraReward } = LevelRewardConfig.TableLevelConfig[list.rowOf(column)];
      const extra = column.parts.extraRewardsList.cells.map(({ parts }, row) => ({ parts, item: ExtraReward[row] }));
      return [{ parts: column.parts, item: BaseReward[0] }, ...extra];
    });
    const open = rewards.filter(({ parts }) => !parts.geted.visible);
    list.refresh();
    const claimed = open.filter(({ parts }) => parts.geted.visible);
    for (const { parts } of claimed) {
      Object.assign(parts.check, { scaleX: STAMP.from, scaleY: STAMP.from });
      Tween.to(parts.check, { scaleX: 1, scaleY: 1 }, STAMP.ms, { ease: 'backOut' });
    }
    if (!isAtHand) return;
    const items = claimed.map(({ item }) => item);
    const places = claimed.map(({ parts }) => placeOf(parts.icon));
    flyToBackpack(items, places);
  }

  private drawColumn({ parts }: Column, index: number) {
    const { lv, BaseReward, ExtraReward } = LevelRewardConfig.TableLevelConfig[index];
    const info = LevelRewardManager.GetLevelRewardInfo(lv);
    const isReached = lv <= PlayerAttribute.Level;
    const { level, baseReward, btnBaseGet, extraRewardsList, btn_getExtraRewards } = parts;
    level.text = `${lv}级`;
    LevelRewardsView.drawReward(parts, BaseReward[0], info?.IfGetBaseReward ?? false);
    btnBaseGet.visible = isReached && !info?.IfGetBaseReward;
    // Its column may have shown a longer list before.
    extraRewardsList.array = [];
    extraRewardsList.renderHandler = (cell, row) =>
      LevelRewardsView.drawReward(cell.parts, ExtraReward[row], info?.IfGetExtraReward ?? false);
    extraRewardsList.array = ExtraReward;
    btn_getExtraRewards.visible = isReached && !info?.IfGetExtraReward;

    for (const control of [baseReward, btnBaseGet, btn_getExtraRewards]) control.events.offAllCaller(this);
    baseReward.events.on('click', this, () => LevelRewardsView.showItem(BaseReward[0]));
    extraRewardsList.clickHandler = (row) => LevelRewardsView.showItem(ExtraReward[row]);
    btnBaseGet.events.on('click', this, () => LevelRewardManager.GetBaseReward(lv));
    btn_getExtraRewards.events.on('click', this, () => this.watchFor(lv));
  }

  private static drawReward({ icon, num, geted }: Cell, { Id, Num }: ItemData, isClaimed: boolean) {
    icon.skin = ItemConfig.iconOf(Id);
    num.text = String(Num);
    geted.visible = isClaimed;
  }

  private static showItem({ Id }: ItemData) {
    EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [Id]);
  }

  private watchFor(lv: number) {
    GetSDK().watchVideo(this, VideoSpot.Video1, () => LevelRewardManager.GetExtraRewards(lv));
  }

  onLeave() {
    SoundManager.PlaySound('Button');
    EventCenter.Ins.event(EventCenter.kShowTXDot);
    Screens.Close(this);
  }
}
