import { EventCenter } from '../../base/EventCenter';
import { OxygenSourceType } from '../../base/OxygenSourceType';
import { GameData } from '../../core/GameData';
import { OxygenShieldConfig } from '../../core/OxygenShieldConfig';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { HudPart } from './HudPart';

const LENGTH = 270;
const HP_ROW = 0;
const BLINK_STEP = 0.03;
const FAINTEST = 0.2;

interface Meter {
  value: number;
  cap: number;
  icon?: string;
}

/** HP, satiety and air. */
export class StateBars extends HudPart {
  private hpWarning = false;
  private WarningSpeed = BLINK_STEP;

  override listen() {
    const { stateList } = this.hud;
    stateList.renderHandler = (cell, index) => {
      const { stateImg, stateLabel, statePanel, stateBar } = cell.parts;
      const row = GameData.StateArray[index];
      const { value, cap, icon = row.Img } = StateBars.meter(row.Type);
      stateImg.skin = `subpkg/GameUI/${icon}`;
      stateLabel.text = `${value}/${cap}`;
      statePanel.width = Math.max(1, (value / cap) * LENGTH);
      stateBar.colorMatrix = row.ColorMat;
    };
    stateList.array = GameData.StateArray;
    EventCenter.Ins.on(EventCenter.kRefreshStateList, this, this.RefreshStateList);
  }

  RefreshStateList() {
    this.hud.stateList.refresh();
  }

  /** Once a frame: the HP bar blinks while the player suffocates. */
  blink() {
    const bar = this.hpBar;
    if (!this.hpWarning || !bar) return;
    bar.alpha += this.WarningSpeed;
    if (bar.alpha >= 1) this.WarningSpeed = -BLINK_STEP;
    else if (bar.alpha <= FAINTEST) this.WarningSpeed = BLINK_STEP;
  }

  HpWarning(on: boolean) {
    if (this.hpWarning && !on && this.hpBar) this.hpBar.alpha = 1;
    this.hpWarning = on;
  }

  private get hpBar() {
    return this.hud.stateList.getCell(HP_ROW)?.parts.statePanel;
  }

  private static meter(type: number): Meter {
    const { Hp, HpMaxNum, Satiety, SatietyMaxNum } = PlayerAttribute;
    if (type === 1) return { value: Hp, cap: HpMaxNum };
    if (type === 2) return { value: Satiety, cap: SatietyMaxNum };
    const { Thirsty, ThirstyMaxNum, Oxygen, OxygenMaxNum, OxygenShieldValue, OxygenShieldLevel } = PlayerAttribute;
    switch (GameData.OxygenNowNo) {
      case OxygenSourceType.Altar: {
        const shield = OxygenShieldConfig.GetOxygenShieldLevelInfoFromLevel(OxygenShieldLevel);
        return { value: OxygenShieldValue, cap: shield?.StorageLimits ?? OxygenShieldValue, icon: 'Oxygen_2.png' };
      }
      case OxygenSourceType.Package:
        return { value: Oxygen, cap: OxygenMaxNum, icon: 'Oxygen_3.png' };
      default:
        return { value: Thirsty, cap: ThirstyMaxNum, icon: 'Oxygen_1.png' };
    }
  }
}
