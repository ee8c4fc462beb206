import { EventCenter } from '../../../base/EventCenter';
import { MathUtil } from '../../../base/MathUtil';
import { GameData } from '../../../core/GameData';
import { ItemConfig } from '../../../core/ItemConfig';
import { ItemData } from '../../../core/ItemData';
import { LevelScene } from '../../../core/LevelScene';
import { PackageManager } from '../../../core/PackageManager';
import { refusePrice } from '../../../core/refusePrice';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { ItemId } from '../../../core/tables/ItemId';
import { AnalyticsEventType } from '../../../platform/AnalyticsEventType';
import { GetSDK } from '../../../platform/GetSDK';
import { VideoSpot } from '../../../platform/VideoSpot';
import { HttpApi } from '../../../server/HttpApi';
import { bindButtons } from '../../../windows/bindButtons';
import { bindTabs } from '../../../windows/bindTabs';
import { CollectionManager } from '../../collections/CollectionManager';
import { ActivityData } from '../../festival/ActivityData';
import { Player3DPreview } from '../Player3DPreview';
import { SkinConfig } from '../SkinConfig';
import { SkinFunctionType } from '../tables/SkinFunctionType';
import type { SkinConfigInfo } from '../tables/SkinTable';
import { SkinUnlockType } from '../tables/SkinUnlockType';
import { SkinUI } from '../ui/SkinUI';

const ENOUGH = '#7fe06a';
const TOO_FEW = '#ff7a68';

/** Skins, put together from fragments and worn. */
export class SkinView extends SkinUI {
  private readonly player3DScene = new Player3DPreview(this.rotateBox);
  private skin = SkinConfig.SkinTable[0];

  constructor() {
    super();
    this.redImg.visible = CollectionManager.JudgeCollection();
    bindTabs(this);
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.useBtn, () => this.wear()],
      [this.unlockBtn, () => this.unlock()],
      [this.adBtn, () => this.watchVideo()],
      [this.goldBtn, () => this.buyFragments()],
      [this.goBtn, () => this.goToSource()],
    ]);
    this.skinList.renderHandler = (cell, index) => this.drawCell(cell, SkinConfig.SkinTable[index]);
    this.skinList.clickHandler = (index) => this.choose(SkinConfig.SkinTable[index]);
    this.skinList.array = SkinConfig.SkinTable;
    this.player3DScene.ChangePlayer3D(this.skin.Model);
    this.showDetails();
  }

  private static fragments({ FragmentId }: SkinConfigInfo): number {
    return GameData.GetFragmentNum(FragmentId)?.Num ?? 0;
  }

  private drawCell({ parts }: (typeof this.skinList.cells)[number], skin: SkinConfigInfo) {
    const { hasLabel, needLabel, numLabel } = parts;
    const count = SkinView.fragments(skin);
    const isOwned = GameData.GetSkinUnlock(skin.Id);
    const isEnough = count >= skin.FragmentNum;
    parts.skinImg.skin = skin.Img;
    parts.nameLabel.text = skin.Name;
    parts.fragmentImg.skin = ItemConfig.iconOf(skin.FragmentId);
    parts.selectImg.visible = skin === this.skin;
    parts.useImg.visible = skin.Id === GameData.SkinNowId;
    parts.redImg.visible = !isOwned && isEnough;
    hasLabel.visible = !isOwned;
    hasLabel.text = String(count);
    hasLabel.color = isEnough ? ENOUGH : TOO_FEW;
    needLabel.visible = !isOwned;
    needLabel.text = `/${skin.FragmentNum}`;
    needLabel.x = hasLabel.x + hasLabel.width;
    numLabel.visible = isOwned;
    numLabel.text = String(count);
  }

  private choose(skin: SkinConfigInfo) {
    SoundManager.PlaySound('Button');
    this.skin = skin;
    this.player3DScene.ChangePlayer3D(skin.Model);
    this.refresh();
  }

  private refresh() {
    this.skinList.refresh();
    this.showDetails();
  }

  private showDetails() {
    const { skin, randomLabel } = this;
    const [low, high] = skin.Random;
    const isOwned = GameData.GetSkinUnlock(skin.Id);
    const isInUse = skin.Id === GameData.SkinNowId;
    this.nameLabel.text = skin.Name;
    this.sourceLabel.text = skin.Source;
    randomLabel.visible = !isOwned && high !== undefined;
    randomLabel.text = high === undefined ? '' : `随机获得${low}-${high - 1}个碎片`;
    this.useBtn.disabled = isInUse;
    this.useLabel.text = isInUse ? '已使用' : '使用';
    this.goldLabel.text = MathUtil.showFloat(skin.Gold);
    const { useBtn, unlockBtn, adBtn, goBtn, goldBtn } = this;
    for (const button of [useBtn, unlockBtn, adBtn, goBtn, goldBtn]) button.visible = button === this.wayOn(isOwned);
  }

  /** The one button that the skin needs next. */
  private wayOn(isOwned: boolean) {
    if (isOwned) return this.useBtn;
    if (SkinView.fragments(this.skin) >= this.skin.FragmentNum) return this.unlockBtn;
    const ways = {
      [SkinUnlockType.None]: undefined,
      [SkinUnlockType.Gold]: this.goldBtn,
      [SkinUnlockType.Ad]: this.adBtn,
      [SkinUnlockType.Function]: this.goBtn,
    };
    return ways[this.skin.Unlock];
  }

  private wear() {
    GameData.SkinNowId = this.skin.Id;
    GetSDK().sex = this.skin.Id;
    HttpApi.SynBaseData();
    this.refresh();
  }

  private unlock() {
    const { Id, FragmentId, FragmentNum } = this.skin;
    GetSDK().eportAnalytics(AnalyticsEventType.Id83024, { v10: Id });
    GetSDK().eportAnalytics_ta('UnlockSkin', { Transcript_id: Id });
    GameData.AddFragment(FragmentId, -FragmentNum);
    GameData.UnlockSkin(Id);
    this.refresh();
  }

  private watchVideo() {
    const { skin } = this;
    GetSDK().watchVideo(this, VideoSpot.Video23, () => this.giveFragments(skin));
  }

  private buyFragments() {
    if (GameData.Gold < this.skin.Gold) {
      refusePrice('金币不足');
      return;
    }
    GameData.AddGold(-this.skin.Gold);
    this.giveFragments(this.skin);
  }

  private giveFragments({ FragmentId, Random: [low = 0, high = 0] }: SkinConfigInfo) {
    PackageManager.GiveReward([new ItemData(FragmentId, MathUtil.RandomInt(low, high))], () => {
      if (!this.destroyed) this.refresh();
    });
  }

  private goToSource() {
    this.onLeave();
    switch (this.skin.Function) {
      case SkinFunctionType.Task:
        Screens.Open('TaskView');
        break;
      case SkinFunctionType.Turn:
        Screens.Open('TurntableView');
        break;
      case SkinFunctionType.Sign:
        Screens.Open('SignView');
        break;
      case SkinFunctionType.Activity:
        if (ActivityData.StartActivity) Screens.Open('ActivityShopView');
        else GetSDK().ShowTips('活动尚未开启');
        break;
      case SkinFunctionType.Businessman:
        SkinView.visitMerchant();
        break;
    }
  }

  private static visitMerchant() {
    const merchant = LevelScene.Ins?.BuildingSys?.getBuildigByConfigId(ItemId.Merchant);
    if (merchant) merchant.open();
    else GetSDK().ShowTips('请耐心等待太空商人的到来');
  }

  onLeave() {
    EventCenter.Ins.event(EventCenter.kCloseCollTip);
    this.player3DScene.onUninit();
    Screens.Close(this);
  }
}
