import { AttributeType } from '../base/AttributeType';
import { DeathType } from '../base/DeathType';
import { EventCenter } from '../base/EventCenter';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { GameData } from './GameData';
import { ItemData } from './ItemData';
import { inPeace } from './inPeace';
import { LevelScene } from './LevelScene';
import { OxygenShieldConfig } from './OxygenShieldConfig';
import { RoleLevelConfig } from './RoleLevelConfig';
import { Screens } from './Screens';
import { SoundManager } from './SoundManager';
import { ItemId } from './tables/ItemId';

/** The attributes that items can change. */
const ATTRIBUTES = {
  [AttributeType.Level]: 'Level',
  [AttributeType.Hp]: 'Hp',
  [AttributeType.ResHeat]: 'HeatResisting',
  [AttributeType.ResCool]: 'ColdResistant',
  [AttributeType.Defense]: 'Defense',
  [AttributeType.AddAttack]: 'AddAttack',
  [AttributeType.Thirst]: 'Thirsty',
  [AttributeType.Satiety]: 'Satiety',
  [AttributeType.Exp]: 'Exp',
  [AttributeType.MaxHealth]: 'HpMaxNum',
  [AttributeType.MaxThirst]: 'ThirstyMaxNum',
  [AttributeType.MaxSatiety]: 'SatietyMaxNum',
  [AttributeType.Oxygen]: 'Oxygen',
  [AttributeType.JumpHight]: 'JumpHight',
} as const;

const isAttribute = (type: number): type is keyof typeof ATTRIBUTES => type in ATTRIBUTES;

/** Below this part of its maximum a meter is low: HP, and food or air. */
const LOW_HP = 0.4;
const LOW = 0.2;
/** What hunger takes off the player's speed. */
const HUNGER_SLOWDOWN = 0.2;
const FIRST_MEAL = [ItemId.BakedPotato, 2] as const;

/** How much of heat or cold gets through a resistance. */
const exposure = (resistance: number) => 0.3 + (70 - resistance) / 70;

/** The player's meters, strength and level. */
export class PlayerAttribute {
  /** A `PlayerMoveState`. */
  declare static ActState: number;
  declare static JumpHight: number;
  declare static HpMaxNum: number;
  declare static Hp: number;
  declare static SatietyMaxNum: number;
  declare static Satiety: number;
  /** The air that the player breathes. */
  declare static ThirstyMaxNum: number;
  declare static Thirsty: number;
  declare static LevelMaxNum: number;
  declare static Level: number;
  /** What the worn tank holds. */
  declare static Oxygen: number;
  declare static Defense: number;
  declare static Attack: number;
  /** Attack that equipment adds. */
  declare static AddAttack: number;
  declare static AttackRange: number;
  declare static Expose: number;
  declare static ColdResistant: number;
  declare static HeatResisting: number;
  declare static MovingSpeed: number;
  /** Experience needed for the next level. */
  declare static ExpMax: number;
  declare static Exp: number;
  /** How much of heat and cold gets through. */
  declare static EquipHeat: number;
  declare static EquipCool: number;
  /** Most buildings that make something at once. */
  declare static ProduceWorkingMax: number;
  /** What the station's shield holds. */
  declare static OxygenShieldValue: number;
  declare static OxygenShieldLevel: number;

  static readonly OxygenItemId = ItemId.OxygenTank;
  /** The most that the tank holds. */
  static readonly OxygenMaxNum = 250;

  /** The warnings of hunger and of thin air were given. */
  static Hungry = false;
  static Thirstx = false;
  static OxygenShieldRangeSquare = 0;
  /** Running generators. */
  static EngineWorking = 0;

  private static produceWorking = 0;

  static getDamage(): number {
    return Math.max(1, PlayerAttribute.Attack + PlayerAttribute.AddAttack);
  }

  static setActState(state: number) {
    PlayerAttribute.ActState = state;
  }

  static getActState(): number {
    return PlayerAttribute.ActState;
  }

  static get isHungry(): boolean {
    return PlayerAttribute.Satiety < LOW * PlayerAttribute.SatietyMaxNum;
  }

  /** `cause` is what the revive screen tells of. */
  static addHp(delta: number, cause = DeathType.Monster) {
    const scene = LevelScene.Ins;
    const { HpMaxNum } = PlayerAttribute;
    const hp = Math.min(PlayerAttribute.Hp + delta, HpMaxNum);
    PlayerAttribute.Hp = Math.max(0, hp);
    const { kShowRedBox, kHideRedBox, kRefreshStateList } = EventCenter;
    EventCenter.Ins.event(hp > 0 && hp < LOW_HP * HpMaxNum ? kShowRedBox : kHideRedBox);
    if (hp <= 0 && scene && !scene.isPlayerDie) {
      scene.isPlayerDie = true;
      scene.ShowDeath(cause);
    }
    EventCenter.Ins.event(kRefreshStateList);
  }

  static addSatiety(delta: number) {
    const scene = LevelScene.Ins;
    const { SatietyMaxNum } = PlayerAttribute;
    const satiety = Math.min(PlayerAttribute.Satiety + delta, SatietyMaxNum);
    PlayerAttribute.Satiety = Math.max(0, satiety);
    if (!PlayerAttribute.isHungry) PlayerAttribute.Hungry = false;
    else if (!PlayerAttribute.Hungry && PlayerAttribute.canWarn(scene)) {
      PlayerAttribute.Hungry = true;
      SoundManager.PlaySound('hungry');
      PlayerAttribute.warn('Hungry', PlayerAttribute.warnOfHunger);
      GetSDK().ShowTips('需要吃点东西了！');
    }
    scene?.mPlayerEntity?.SetSatietyMoveSpeed(satiety > 0 ? 0 : HUNGER_SLOWDOWN);
    EventCenter.Ins.event(EventCenter.kRefreshStateList);
  }

  /** The dead need neither food nor air. */
  private static canWarn(scene: LevelScene | undefined): scene is LevelScene {
    return scene?.isPlayerDie === false && scene.rules.hasNews;
  }

  /** The window waits until the player can look after it, and doesn't come to who has eaten, or breathed, by then. */
  private static warn(need: 'Hungry' | 'Thirstx', open: () => void) {
    const isTrue = () => PlayerAttribute[need] && (!LevelScene.Ins || PlayerAttribute.canWarn(LevelScene.Ins));
    inPeace(isTrue, open);
  }

  private static warnOfHunger() {
    if (GameData.FirstHunger) {
      GameData.FirstHunger = false;
      GetSDK().ReportGuide(103, '饥饿帮助界面');
      Screens.Bring('HelpThree1View', new ItemData(...FIRST_MEAL));
    } else LevelScene.Ins?.mLevelUI?.ShowHungerWarningUI?.(0);
  }

  private static warnOfThinAir() {
    LevelScene.Ins?.mLevelUI?.ShowHungerWarningUI?.(1);
  }

  static addThirsty(delta: number) {
    const scene = LevelScene.Ins;
    const { ThirstyMaxNum } = PlayerAttribute;
    const air = Math.max(0, Math.min(PlayerAttribute.Thirsty + delta, ThirstyMaxNum));
    PlayerAttribute.Thirsty = air;
    if (air >= LOW * ThirstyMaxNum) PlayerAttribute.Thirstx = false;
    else if (!PlayerAttribute.Thirstx && PlayerAttribute.canWarn(scene)) {
      PlayerAttribute.Thirstx = true;
      SoundManager.PlaySound('low_air');
      PlayerAttribute.warn('Thirstx', PlayerAttribute.warnOfThinAir);
      GetSDK().ShowTips('需要补充氧气了！');
    }
    EventCenter.Ins.event(EventCenter.kRefreshStateList);
  }

  static addOxygen(delta: number) {
    PlayerAttribute.Oxygen = Math.max(0, PlayerAttribute.Oxygen + delta);
    EventCenter.Ins.event(EventCenter.kRefreshStateList);
  }

  static addOxygenShieldValue(delta: number) {
    const limit = OxygenShieldConfig.GetOxygenShieldLevelInfoFromLevel(
      PlayerAttribute.OxygenShieldLevel,
    )?.StorageLimits;
    const value = Math.min(PlayerAttribute.OxygenShieldValue + delta, limit ?? 0);
    PlayerAttribute.OxygenShieldValue = Math.max(0, value);
  }

  static refreshOxygenDhieldRange() {
    const shield = OxygenShieldConfig.GetOxygenShieldLevelInfoFromLevel(PlayerAttribute.OxygenShieldLevel);
    if (shield) PlayerAttribute.OxygenShieldRangeSquare = shield.ShieldRange ** 2;
  }

  /** Buildings that are making something. */
  static get ProduceWorking(): number {
    return PlayerAttribute.produceWorking;
  }

  static changeProduceWorking(delta: number) {
    if (delta === 0) return;
    PlayerAttribute.produceWorking += delta;
    EventCenter.Ins.event(EventCenter.kRefreshWorkLabel);
  }

  static AddProduceWorkingMax(delta: number) {
    PlayerAttribute.ProduceWorkingMax += delta;
    EventCenter.Ins.event(EventCenter.kRefreshWorkLabel);
  }

  /** Adds to the attribute that an item names; what stands at 0 is not lowered. */
  static ModifyAttribute(type: number, delta: number) {
    if (!isAttribute(type)) {
      GetSDK().ShowTips(`无效属性类 ${type}`);
      return;
    }
    const name = ATTRIBUTES[type];
    if (delta < 0 && PlayerAttribute[name] === 0) return;
    PlayerAttribute[name] += delta;
    switch (name) {
      case 'HpMaxNum':
      case 'SatietyMaxNum':
      case 'ThirstyMaxNum':
        PlayerAttribute.fitMeters();
        break;
      case 'Oxygen':
        PlayerAttribute.Oxygen = Math.max(0, PlayerAttribute.Oxygen);
        break;
      case 'Exp':
        PlayerAttribute.riseInLevel();
        break;
      case 'HeatResisting':
        PlayerAttribute.EquipHeat = exposure(PlayerAttribute.HeatResisting);
        break;
      case 'ColdResistant':
        PlayerAttribute.EquipCool = exposure(PlayerAttribute.ColdResistant);
        break;
    }
  }

  private static fitMeters() {
    PlayerAttribute.Hp = Math.min(PlayerAttribute.Hp, PlayerAttribute.HpMaxNum);
    PlayerAttribute.Satiety = Math.min(PlayerAttribute.Satiety, PlayerAttribute.SatietyMaxNum);
    PlayerAttribute.Thirsty = Math.min(PlayerAttribute.Thirsty, PlayerAttribute.ThirstyMaxNum);
    EventCenter.Ins.event(EventCenter.kRefreshStateList);
  }

  /** How much of the way to the next level is done, from 0 to 1: all of it at the top. */
  static get levelShare(): number {
    const { Level, Exp, ExpMax } = PlayerAttribute;
    return Level >= RoleLevelConfig.GetRoleLevelMax() ? 1 : Exp / ExpMax;
  }

  /** One gain can be worth several levels; at the top no experience is kept. */
  private static riseInLevel() {
    const top = RoleLevelConfig.GetRoleLevelMax();
    let { Level, Exp, ExpMax } = PlayerAttribute;
    if (Exp >= ExpMax) {
      while (Exp >= ExpMax && Level < top) {
        Exp -= ExpMax;
        ExpMax = RoleLevelConfig.GetRoleUpgradeExp(++Level);
      }
      if (Level >= top) Exp = ExpMax = RoleLevelConfig.GetRoleUpgradeExp(top);
      Object.assign(PlayerAttribute, { Level, Exp, ExpMax });
      if (Level < top) EventCenter.Ins.event(EventCenter.kShowTXDot);
      const sdk = GetSDK();
      sdk.Level = Level;
      sdk.eportAnalytics(AnalyticsEventType.Id83014, { v10: Level });
    }
    EventCenter.Ins.event(EventCenter.kRefreshPlayerExp, true);
    EventCenter.Ins.event(EventCenter.kRefreshStateList);
  }

  /** Coming back to life without help: equipment's effects are gone, meters and level stay. */
  static ResetAllSelf() {
    Object.assign(PlayerAttribute, {
      HeatResisting: 0,
      ColdResistant: 0,
      Expose: 0,
      Defense: 0,
      Oxygen: 0,
      Attack: 1,
      AddAttack: 0,
      AttackRange: 2,
      EquipHeat: 1,
      EquipCool: 1,
    });
  }
}
