import { BuildConfig } from '../../base/BuildConfig';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import type { Box, Label, List } from '../../engine';
import { showPrice } from '../../hud/showPrice';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import type { CmpDefense } from '../components/CmpDefense';
import { CannonUI } from '../ui/CannonUI';

type NatureList = List<Box & { parts: { keyLabel: Label; valueLabel: Label } }>;

function showNature(list: NatureList, lines: readonly { label: string; value: string }[]) {
  list.renderHandler = ({ parts: { keyLabel, valueLabel } }, index) => {
    keyLabel.text = lines[index].label;
    valueLabel.text = lines[index].value;
  };
  list.array = [...lines];
}

/** Shows a building that defends the station, and raises its level. */
export class CannonView extends CannonUI {
  constructor(private readonly defense: CmpDefense) {
    super();
    this.mainBox.centerY = BuildConfig.ShowBanner ? -35 : 35;
    const { Icon = '', Name = '', Des1 = '' } = defense.mBuilding.ItemConfig ?? {};
    this.itemImg.skin = Icon;
    this.nameLabel.text = Name;
    this.resLabel.text = Des1;
    this.bingoBtn.events.on('click', this, this.askUpgrade);
    this.press(this.backBtn, () => this.showUpgrade(false));
    this.press(this.upgradeBtn, () => this.upgrade());
    this.press(this.eqitBtn, () => this.onLeave());
    GetSDK()?.ShowBannerAd();
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open25 });
    this.RefreshList();
  }

  private press(button: typeof this.backBtn, act: () => void) {
    button.events.on('click', this, () => {
      SoundManager.PlaySound('Button');
      act();
    });
  }

  private RefreshList() {
    const { defense } = this;
    const { Level, isHighest } = defense;
    const now = defense.natureAt(Level);
    this.levelLabel.text = `等级 ${Level}`;
    this.bingoBtn.gray = isHighest;
    showNature(this.natureList, now);
    showNature(this.nature1List, [{ label: '等级', value: String(Level) }, ...now]);
    showNature(this.nature2List, [{ label: '等级', value: String(Level + 1) }, ...defense.natureAt(Level + 1)]);
    showPrice(this.itemList, defense.price);
    if (isHighest) this.showUpgrade(false);
  }

  private showUpgrade(on: boolean) {
    this.natureBox.visible = !on;
    this.upgradeBox.visible = on;
  }

  private askUpgrade() {
    if (this.defense.isHighest) {
      GetSDK()?.ShowTips('已达满级');
      return;
    }
    SoundManager.PlaySound('Button');
    this.showUpgrade(true);
  }

  private upgrade() {
    const { defense } = this;
    if (!BuildConfig.isTestBuild) {
      if (PackageManager.ItemEnough(defense.price).length > 0) {
        GetSDK()?.ShowTips('材料不足');
        return;
      }
      PackageManager.UseItem(defense.price);
    }
    defense.UpgradeLevel();
    this.RefreshList();
  }

  onLeave() {
    Screens.Close(this);
  }
}
