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
  /** Most production slots that work at once. */
  declare static ProduceWorkingMax: number;
  /** What the station's shield holds. */
  declare static OxygenShieldValue: number;
  declare static OxygenShieldLevel: number;
}
