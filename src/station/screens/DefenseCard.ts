import { PackageManager } from '../../core/PackageManager';
import { refusePrice } from '../../core/refusePrice';
import { SoundManager } from '../../core/SoundManager';
import type { Box, Label, List } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { cheerLevel } from '../../windows/cheerLevel';
import { showPrice } from '../../windows/showPrice';
import type { CmpDefense } from '../components/CmpDefense';
import type { CannonUI } from '../ui/CannonUI';

type NatureList = List<Box & { parts: { keyLabel: Label; valueLabel: Label } }>;

function showNature(list: NatureList, lines: readonly { label: string; value: string }[]) {
  list.renderHandler = ({ parts: { keyLabel, valueLabel } }, index) => {
    keyLabel.text = lines[index].label;
    valueLabel.text = lines[index].value;
  };
  list.array = [...lines];
}

/** What a building that defends the station can do, and the way to its next level. */
export class DefenseCard {
  constructor(
    private readonly ui: Omit<InstanceType<typeof CannonUI>, 'eqitBtn'>,
    private readonly defense: CmpDefense,
    private readonly isFree = false,
  ) {
    const { Icon = '', Name = '', Des1 = '' } = defense.mBuilding.ItemConfig ?? {};
    ui.itemImg.skin = Icon;
    ui.nameLabel.text = Name;
    ui.resLabel.text = Des1;
    ui.bingoBtn.events.on('click', this, this.askUpgrade);
    bindButtons(ui, [
      [ui.backBtn, () => this.showUpgrade(false)],
      [ui.upgradeBtn, () => this.upgrade()],
    ]);
    this.RefreshList();
  }

  private RefreshList() {
    const { defense, ui } = this;
    const { Level, isHighest } = defense;
    const now = defense.natureAt(Level);
    ui.levelLabel.text = `等级 ${Level}`;
    ui.bingoBtn.gray = isHighest;
    showNature(ui.natureList, now);
    showNature(ui.nature1List, [{ label: '等级', value: String(Level) }, ...now]);
    showNature(ui.nature2List, [{ label: '等级', value: String(Level + 1) }, ...defense.natureAt(Level + 1)]);
    showPrice(ui.itemList, defense.price);
    if (isHighest) this.showUpgrade(false);
  }

  private showUpgrade(on: boolean) {
    this.ui.natureBox.visible = !on;
    this.ui.upgradeBox.visible = on;
  }

  private askUpgrade() {
    if (this.defense.isHighest) {
      GetSDK().ShowTips('已达满级');
      return;
    }
    SoundManager.PlaySound('Button');
    this.showUpgrade(true);
  }

  private upgrade() {
    const { defense } = this;
    if (!this.isFree) {
      if (PackageManager.ItemEnough(defense.price).length > 0) {
        refusePrice('材料不足');
        return;
      }
      PackageManager.UseItem(defense.price);
    }
    defense.UpgradeLevel();
    this.RefreshList();
    const { natureBox, levelLabel, nature1List, upgradeBtn } = this.ui;
    cheerLevel(natureBox.visible ? levelLabel : nature1List, upgradeBtn);
  }
}
