import { ItemConfig } from '../../../core/ItemConfig';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { cheerLevel } from '../../../windows/cheerLevel';
import { showPrice } from '../../../windows/showPrice';
import { ProductionConfig } from '../../ProductionConfig';
import { payPrice } from '../../payPrice';
import type { ProduceView } from '../ProduceView';

/** The building's next level: what it costs and what it brings. */
export class UpgradePanel {
  constructor(private readonly view: ProduceView) {
    bindButtons(view, [
      [view.btn_buildUpgrade, () => this.upgrade()],
      [view.btn_upgradeCancel, () => view.Refresh()],
    ]);
  }

  private get price() {
    const { Config, Level } = this.view.Data;
    return Config.UpgrateRequireItems[Level];
  }

  ShowBuildUpgrade() {
    const { view } = this;
    const { Config, Level } = view.Data;
    view.lab_upBuildName.text = Config.Name;
    view.lab_curbuildLevel.text = `等级${Level}`;
    view.uIcon1.skin = Config.Icon;
    view.uIcon2.skin = Config.Icon;
    view.lab_upCurLevel.text = `等级：${Level}`;
    view.lab_nextLevel.text = `等级：${Level + 1}`;
    view.ulab_curRate.text = `+${ProductionConfig.ProductionRate[Level]}%`;
    view.ulab_lastRate.text = `+${ProductionConfig.ProductionRate[Level + 1]}%`;
    showPrice(view.uListUpgrade, this.price);
    const names = this.GetUnlockItemNameList(Level + 1);
    view.unlcokItemList.renderHandler = ({ parts }, index) => {
      parts.lab_unlock.text = `解锁：${names[index]}`;
    };
    view.unlcokItemList.array = names;
  }

  private GetUnlockItemNameList(level: number): string[] {
    const unlocked = this.view.Data.Config.Items.filter(({ RequireLv }) => RequireLv === level);
    return unlocked.map(({ Id }) => ItemConfig.nameOf(Id));
  }

  private upgrade() {
    const { Data } = this.view;
    if (!payPrice(this.price)) return;
    Data.UpgradeProduction();
    GetSDK().ShowTips(`${Data.Config.Name}建筑升级成功！`);
    this.view.Refresh();
    cheerLevel(this.view.lab_curLevel);
  }
}
