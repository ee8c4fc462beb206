import { ToolType } from '../../base/ToolType';
import type { AnimationType } from '../AnimationType';
import { AttackType } from './AttackType';

/** Something that is held and used: a weapon, a tool, a throwable. */
export interface WeaponInfo {
  Id: number;
  ItemId: number;
  AttackType: AttackType;
  ToolType: ToolType;
  Damage?: number;
  /** Reach of a blow, radius of a burst, length of a flame. */
  AtkRange: number;
  /** How far it aims, flies or pulls. */
  AtkDistance?: number;
  /** ms between shots. */
  AtkInterval?: number;
  /** ms from the press to the shot. */
  DelayTime: number;
  /** Its row of the bullet table, or -1. */
  BulletId: number;
  /** Units a second. */
  MoveSpeed?: number;
  /** Width of the cone in degrees. */
  Angle?: number;
  /** ms for which a magnetic burst stops a building. */
  DurationTime?: number;
  ModelName: string;
  /** Clip of the hand. */
  AnimationType: `${AnimationType}`;
  /** Played by a shot and by a hit. Instead of the first, guns have a sound of their own in the `GunSoundTable`. */
  SoundNames: [string, string];
  FireMesh?: string;
  ExplodeMesh?: string;
}

type Row = Omit<WeaponInfo, 'ToolType'> & Partial<WeaponInfo>;

// biome-ignore format: a row a line
const ROWS: Row[] = [
  { Id: 5000, ItemId: 9999, AttackType: AttackType.MeleeWeapon, Damage: 2, AtkRange: 2, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Shou01', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5002, ItemId: 2201, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Shovel, Damage: 8, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon03', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5003, ItemId: 2202, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Pick, Damage: 5, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon02', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5004, ItemId: 2203, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Axe, Damage: 5, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon09', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5005, ItemId: 2204, AttackType: AttackType.MeleeWeapon, Damage: 12, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon15', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5006, ItemId: 2206, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Shovel, Damage: 15, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon03', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5007, ItemId: 2207, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Pick, Damage: 10, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon02', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5008, ItemId: 2208, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Axe, Damage: 10, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon09', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5009, ItemId: 2209, AttackType: AttackType.MeleeWeapon, Damage: 25, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon15', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5010, ItemId: 2211, AttackType: AttackType.MeleeWeapon, Damage: 40, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon01', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5011, ItemId: 2213, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Pick, Damage: 20, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon12', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5012, ItemId: 2214, AttackType: AttackType.MeleeWeapon, ToolType: ToolType.Axe, Damage: 20, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon10', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5013, ItemId: 2216, AttackType: AttackType.MeleeWeapon, Damage: 60, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon11', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5014, ItemId: 2212, AttackType: AttackType.LongWeapon, Damage: 15, AtkRange: 0, AtkDistance: 15, AtkInterval: 800, DelayTime: 0, BulletId: 101, ModelName: 'Weapon08', AnimationType: 'Stand', FireMesh: 'EFireA', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5015, ItemId: 2215, AttackType: AttackType.LongWeapon, Damage: 35, AtkRange: 0, AtkDistance: 15, AtkInterval: 500, DelayTime: 0, BulletId: 102, ModelName: 'Chonjiqiang', AnimationType: 'Stand', FireMesh: 'EFireA', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5016, ItemId: 2217, AttackType: AttackType.LongWeapon, Damage: 25, AtkRange: 0, AtkDistance: 15, AtkInterval: 150, DelayTime: 0, BulletId: 101, ModelName: 'Weapon07', AnimationType: 'Stand', FireMesh: 'EFireA', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5017, ItemId: 2501, AttackType: AttackType.LongWeapon, Damage: 25, AtkRange: 0, AtkDistance: 15, AtkInterval: 1000, DelayTime: 300, BulletId: 103, ModelName: 'Baozhu', AnimationType: 'Attack4', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5020, ItemId: 2220, AttackType: AttackType.Grenade, Damage: 45, AtkRange: 2, AtkDistance: 15, DelayTime: 300, BulletId: -1, MoveSpeed: 20, ModelName: 'Baozha', AnimationType: 'Attack4', ExplodeMesh: 'EBomb2Explode', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5021, ItemId: 2221, AttackType: AttackType.LongWeapon, Damage: 50, AtkRange: 2, AtkDistance: 15, AtkInterval: 2500, DelayTime: 500, BulletId: 104, ModelName: 'Jiguang', AnimationType: 'Attack6', ExplodeMesh: 'EBallExplode', SoundNames: ['laser', 'smg_hit'] },
  { Id: 5022, ItemId: 2222, AttackType: AttackType.C4, Damage: 150, AtkRange: 3, AtkDistance: 15, DelayTime: 0, BulletId: 101, ModelName: 'C4', AnimationType: 'Stand', ExplodeMesh: 'EBomb2Explode', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5023, ItemId: 2223, AttackType: AttackType.Flames, Damage: 20, AtkRange: 5, AtkInterval: 500, DelayTime: 0, BulletId: -1, Angle: 45, ModelName: 'Pneghuo', AnimationType: 'Stand', FireMesh: 'EFlamesFrie1', SoundNames: ['weapon_fire', 'smg_hit'] },
  { Id: 5024, ItemId: 2224, AttackType: AttackType.Magnetic, AtkRange: 3, AtkDistance: 15, DelayTime: 300, BulletId: -1, MoveSpeed: 20, DurationTime: 15000, ModelName: 'Dianci', AnimationType: 'Attack4', ExplodeMesh: 'ELightningExplode', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5025, ItemId: 2320, AttackType: AttackType.Grenade, Damage: 80, AtkRange: 2, AtkDistance: 15, DelayTime: 300, BulletId: -1, MoveSpeed: 20, ModelName: 'Baozha', AnimationType: 'Attack4', ExplodeMesh: 'EBomb2Explode', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5026, ItemId: 2321, AttackType: AttackType.LongWeapon, Damage: 50, AtkRange: 2, AtkDistance: 15, AtkInterval: 1500, DelayTime: 500, BulletId: 104, ModelName: 'Jiguang', AnimationType: 'Attack6', ExplodeMesh: 'EBallExplode', SoundNames: ['laser', 'smg_hit'] },
  { Id: 5027, ItemId: 2322, AttackType: AttackType.Flames, Damage: 20, AtkRange: 5, AtkInterval: 333, DelayTime: 0, BulletId: -1, Angle: 45, ModelName: 'Pneghuo', AnimationType: 'Stand', FireMesh: 'EFlamesFrie1', SoundNames: ['weapon_fire', 'smg_hit'] },
  { Id: 5025, ItemId: 2406, AttackType: AttackType.MeleeWeapon, Damage: 20, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon11', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
  { Id: 5101, ItemId: 2999, AttackType: AttackType.Hook, Damage: 2, AtkRange: 0, AtkDistance: 32, DelayTime: 0, BulletId: -1, ModelName: 'Wuqi01', AnimationType: 'Attack1', SoundNames: ['bow', 'smg_hit'] },
  { Id: 5102, ItemId: 2997, AttackType: AttackType.DrawGun, Damage: 2, AtkRange: 0, AtkDistance: 40, AtkInterval: 500, DelayTime: 0, BulletId: -1, Angle: 45, ModelName: 'Weapon14', AnimationType: 'Attack1', FireMesh: 'EPlayerArrestWave2', SoundNames: ['biubiu', 'smg_hit'] },
  { Id: 5103, ItemId: 2996, AttackType: AttackType.DrawGun, Damage: 2, AtkRange: 0, AtkDistance: 40, AtkInterval: 500, DelayTime: 0, BulletId: -1, Angle: 45, ModelName: 'Weapon13', AnimationType: 'Attack1', FireMesh: 'EPlayerArrestWave2', SoundNames: ['biubiu', 'smg_hit'] },
  { Id: 5028, ItemId: 2406, AttackType: AttackType.MeleeWeapon, Damage: 20, AtkRange: 3, AtkDistance: 0, DelayTime: 0, BulletId: -1, ModelName: 'Weapon11', AnimationType: 'Attack1', SoundNames: ['smg_fire', 'smg_hit'] },
];

export const WeaponTable: WeaponInfo[] = ROWS.map((row) => ({ ToolType: ToolType.None, ...row }));
