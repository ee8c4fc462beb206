import { EventCenter } from '../../../base/EventCenter';
import { GuideStep } from '../../../base/GuideStep';
import { TimeFormatHM } from '../../../base/TimeFormatHM';
import { GameData } from '../../../core/GameData';
import { ItemConfig } from '../../../core/ItemConfig';
import { PlayerAttribute } from '../../../core/PlayerAttribute';
import { Screens } from '../../../core/Screens';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { showPrice } from '../../../windows/showPrice';
import { ProductionConfig } from '../../ProductionConfig';
import { payPrice } from '../../payPrice';
import { WorkTitle } from '../GameWorkView';
import type { ProduceView } from '../ProduceView';

/** The building's level, and the chosen recipe with the button that begins it. */
export class MakingPanel {
  constructor(private readonly view: ProduceView) {
    bindButtons(view, [
      [view.btn_create, () => this.make()],
      [view.uBtn_ConfirmUpgrade1, () => view.openUpgrade()],
    ]);
    view.productIcon.events.on('click', this, () =>
      EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [view.recipe.ProductId]),
    );
  }

  Refresh() {
    this.InitBuild();
    this.InitProduceNeedData();
  }

  private InitBuild() {
    const { view } = this;
    const { Config, Level, Exp } = view.Data;
    const isLast = Level >= Config.UpgrateRequireItems.length;
    const playerLevel = Config.NeedPlayerLevelList[Level];
    const isTooYoung = !isLast && PlayerAttribute.Level < playerLevel;
    view.lab_curLevel.text = `等级${Level}`;
    view.lab_buildName.text = Config.Name;
    view.lab_UpgradePlayerLevel.visible = isTooYoung;
    view.lab_UpgradePlayerLevel.text = `需要玩家等级达到${playerLevel}级`;
    const needed = ProductionConfig.UpgradeProductExp[Level + 1];
    view.buildProgress.value = isLast ? 1 : Exp / needed;
    view.lab_makeMore.visible = view.buildProgress.value < 1 && !isTooYoung;
    view.lab_makeMore.text = `再制造${needed - Exp}次可升级`;
    view.maxLevel.visible = isLast;
    view.uBtn_ConfirmUpgrade1.visible = !isLast;
    view.uBtn_ConfirmUpgrade1.disabled = view.buildProgress.value < 1 || isTooYoung;
  }

  private InitProduceNeedData() {
    const { view } = this;
    const { recipe, Data } = view;
    const isAvailable = view.isAvailable(recipe);
    view.btn_create.disabled = !isAvailable;
    view.lab_makeTip.visible = !isAvailable;
    view.lab_makeTip.text = `${Data.Config.Name}${recipe.RequireLv}级解锁`;
    view.productIcon.skin = ItemConfig.iconOf(recipe.ProductId);
    view.lab_pItemName.text = ItemConfig.nameOf(recipe.ProductId);
    view.lab_productNum.text = String(recipe.ProductNum);
    view.lab_produceTime.text = TimeFormatHM(recipe.ProductTime * 1000);
    showPrice(view.listNeedProduceItems, recipe.RequireItems);
  }

  private make() {
    if (GameData.guideStep === GuideStep.StartProduct) EventCenter.Ins.event(EventCenter.kNextStep);
    const { Data, recipe } = this.view;
    const free = Data.GetProduceSlot();
    if (free < 0) {
      const isAllOpen = Data.Slots.every(({ IsLock }) => IsLock);
      const text = isAllOpen ? '生产队列已满，请先收取完成品。' : '生产队列现已满，等到生产结束或通过金币加快生产过程';
      Screens.Open('PromptBoxView', text);
    } else if (!Data.findsWorker) {
      Screens.Open('GameWorkView', WorkTitle.NoneFree);
    } else if (payPrice(recipe.RequireItems)) {
      Data.StartCreate(recipe, free);
      this.view.Refresh();
      this.view.slots.popIn(free);
      if (!Data.hasPower) GetSDK().ShowTips('缺少电力，需要发电机供电');
    }
  }
}
