import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { cheerLevel } from '../../windows/cheerLevel';
import { showPrice } from '../../windows/showPrice';
import type { CmpLifeSupport } from '../components/CmpLifeSupport';
import { payPrice } from '../payPrice';
import { GameMaintainUI } from '../ui/GameMaintainUI';

/** Raises the level of a building that raises one of the player's maxima. */
export class GameMaintainView extends GameMaintainUI {
  constructor(private readonly building: CmpLifeSupport) {
    super();
    this.mainBox.centerY = BuildConfig.windowY;
    const { Icon = '', Name = '' } = building.mBuilding.ItemConfig ?? {};
    this.lab_name.text = Name;
    this.icon1.skin = Icon;
    this.icon2.skin = Icon;
    this.titleIcon.skin = `subpkg/GameUI/${building.isBarn ? 'make_ui_12' : 'make_ui_15'}.png`;
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.btn_upgrade, () => this.upgrade()],
    ]);
    EventCenter.Ins.on(EventCenter.kClosePro, this, this.onLeave);
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    this.redraw();
  }

  private redraw() {
    const { building } = this;
    const { Level, isHighest } = building;
    const gain = building.isBarn ? '玩家生命上限+' : '玩家饱食度上限+';
    this.lab_curLevel.text = `等级${Level}`;
    this.lab_level1.text = `等级：${Level}`;
    this.lab_level2.text = isHighest ? '' : `等级：${Level + 1}`;
    this.lab_produceSpeed1.text = isHighest ? '' : gain + building.bonusAt(Level);
    this.lab_produceSpeed2.text = isHighest ? '' : gain + building.bonusAt(Level + 1);
    this.icon2.gray = isHighest;
    this.btn_upgrade.disabled = isHighest;
    showPrice(this.rocketNeedItemList, building.price);
  }

  private upgrade() {
    const { building } = this;
    if (!payPrice(building.price)) return;
    building.UpgradeLevel();
    GetSDK().ShowTips(`${building.mBuilding.ItemConfig?.Name ?? ''}建筑升级成功！`);
    this.redraw();
    cheerLevel(this.lab_curLevel, this.btn_upgrade);
  }

  onLeave() {
    Screens.Close(this);
  }
}
