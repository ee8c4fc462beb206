import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { ItemConfig } from '../../core/ItemConfig';
import { OxygenShieldConfig } from '../../core/OxygenShieldConfig';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { Tween } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { cheerLevel } from '../../windows/cheerLevel';
import { colourHeld, showPrice } from '../../windows/showPrice';
import { CmpOxygenTotem } from '../components/CmpOxygenTotem';
import type { OxygenShieldLevelInfo } from '../tables/OxygenShieldLevelTable';
import { GameOxygenUI } from '../ui/GameOxygenUI';

const { ItemId } = OxygenShieldConfig.kSupplementOxygen;
/** Where the upgrade's button stands when a text is to its left. */
const BESIDE_CONDITION = 112;

/** ms in which the bar gets to what it shows. */
const FILL = 300;

const rangeText = ({ ShieldRange }: OxygenShieldLevelInfo) => `氧气护罩范围：${ShieldRange}*${ShieldRange}`;

/** Fills the station's shield with air and makes it stronger. */
export class GameOxygenView extends GameOxygenUI {
  constructor(private readonly totem: CmpOxygenTotem) {
    super();
    const { Icon = '' } = totem.mBuilding.ItemConfig ?? {};
    for (const picture of [this.oxIcon, this.oxIcon1, this.oxIcon2, this.oxicon]) picture.skin = Icon;
    this.itemImg.skin = ItemConfig.iconOf(ItemId);
    this.itemImg.events.on('click', this, () => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [ItemId]));
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.btn_addOxygen, () => totem.OnSupplementOxygen()],
      [this.btn_oneKeyAdd, () => totem.OnSupplementOxygen(true)],
      [this.btnUpgrade, () => totem.OnUpgradeOxygenShield() && cheerLevel(this.lab_curOxLevel, this.btnUpgrade)],
    ]);
    EventCenter.Ins.on(EventCenter.kRefreshOxygenShield, this, this.redraw);
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    this.redraw();
  }

  private redraw() {
    const { totem } = this;
    const { mCurOxygenShield: shield, nextShield } = totem;
    const { OxygenShieldValue } = PlayerAttribute;
    const held = PackageManager.GetPackageItemById(ItemId).Num;
    Tween.to(this.progressValue, { value: OxygenShieldValue / shield.StorageLimits }, FILL, { ease: 'quadOut' });
    this.lab_progressValue.text = `${OxygenShieldValue}/${shield.StorageLimits}`;
    this.lab_depletionRate.text = `氧气消耗速度：${shield.DepletionRate}/${CmpOxygenTotem.DrainTime / 1000}s`;
    this.lab_OxygenRange.text = rangeText(shield);
    this.lab_hp.text = this.hpText(shield);
    this.lab_curOxLevel.text = `等级：${shield.Level}`;
    this.lab_ItemNum.text = `${held}/${totem.missingItems}`;
    colourHeld(this.lab_ItemNum, held > 0);
    this.btn_addOxygen.disabled = held <= 0;
    this.btn_oneKeyAdd.disabled = held <= 0;
    this.upgrade.visible = nextShield !== undefined;
    this.maxLevel.visible = nextShield === undefined;
    if (nextShield) this.showNext(shield, nextShield);
    else this.showHighest(shield);
  }

  private hpText({ Level }: OxygenShieldLevelInfo): string {
    return `图腾血量：${this.totem.mBuilding.Config.Hp.at(Level - 1) ?? 'MAX'}`;
  }

  private showNext(shield: OxygenShieldLevelInfo, next: OxygenShieldLevelInfo) {
    this.lab_curLeve.text = `等级${shield.Level}`;
    this.lab_curOxMax.text = `氧气存储上限：${shield.StorageLimits}`;
    this.lab_curOxRange.text = rangeText(shield);
    this.lab_nextL.text = `等级${next.Level}`;
    this.lab_nextLevelOxMax.text = `氧气存储上限：${next.StorageLimits}`;
    this.lab_nextLevelOxRange.text = rangeText(next);
    this.lab_nextLevelhp.text = this.hpText(next);
    showPrice(this.itemList, shield.NeedItems);
    const isTooEarly = PlayerAttribute.Level < shield.UpgradeNeedPlayerLevel;
    this.btnUpgrade.disabled = isTooEarly;
    this.btnUpgrade.centerX = isTooEarly ? BESIDE_CONDITION : 0;
    this.lab_upgradeConditon.visible = isTooEarly;
    this.lab_upgradeConditon.text = `玩家等级达到${shield.UpgradeNeedPlayerLevel}`;
  }

  private showHighest(shield: OxygenShieldLevelInfo) {
    this.mLevel.text = String(shield.Level);
    this.maxOxLimit.text = `氧气存储上限:${shield.StorageLimits}`;
    this.maxOxRange.text = rangeText(shield);
    this.maxhp.text = this.hpText(shield);
  }

  onLeave() {
    Screens.Close(this);
  }
}
