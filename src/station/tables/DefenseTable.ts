import type { ItemData } from '../../core/ItemData';
import { items } from '../../core/tables/items';

export type DefenseType = 'AutoGun' | 'Landmine' | 'ContinueAtk' | 'ContinueSlow' | 'Shield' | 'Airplane';

/** The columns that a card may show; `Hp` is the building's. */
export type NatureKey = 'Damage' | 'Hp' | 'Slow' | 'Interval';

/** A building that defends the station; lists go by level. */
export interface DefenseInfo {
  id: number;
  type: DefenseType;
  Damage: number[];
  Distance: number;
  /** ms between attacks. */
  Interval?: number[];
  /** What is left of an intruder's speed. */
  Slow?: number[];
  BulletId: number;
  MuzzleEffect: string;
  FireSound?: string;
  ExplodeEffect?: string;
  /** The values shown on its card. */
  Nature: { key: NatureKey; label: string }[];
  /** Prices of levels 2 and 3. */
  UpgradeItem: [ItemData[], ItemData[]];
}

// biome-ignore format: a row a line
export const DefenseTable: DefenseInfo[] = [
  { id: 1223, type: 'AutoGun', Damage: [2, 5, 10], Distance: 10, Interval: [1000, 1000, 1000], BulletId: 101, MuzzleEffect: 'EFireA', FireSound: 'mg_fire', Nature: [{ key: 'Damage', label: '攻击' }, { key: 'Hp', label: '生命' }], UpgradeItem: [items([2101, 3], [2105, 3], [2109, 3]), items([2102, 3], [2106, 3], [2110, 3])] },
  { id: 1224, type: 'Landmine', Damage: [50, 100, 150], Distance: 3, Interval: [500, 500, 500], BulletId: 1, MuzzleEffect: 'EFireA', ExplodeEffect: 'EBomb2Explode', Nature: [{ key: 'Damage', label: '攻击' }], UpgradeItem: [items([2146, 4], [2163, 4], [2026, 6]), items([2146, 12], [2154, 2], [2162, 6])] },
  { id: 1225, type: 'AutoGun', Damage: [20, 40, 60], Distance: 10, Interval: [2500, 2500, 2500], BulletId: 104, MuzzleEffect: 'EFireA', FireSound: 'hg_fire', Nature: [{ key: 'Damage', label: '攻击' }, { key: 'Hp', label: '生命' }], UpgradeItem: [items([2111, 2], [2107, 6], [1117, 12], [2020, 3]), items([2112, 2], [2108, 4], [2139, 2], [2012, 3])] },
  { id: 1226, type: 'ContinueAtk', Damage: [5, 10, 15], Distance: 4, Interval: [500, 500, 500], BulletId: 1, MuzzleEffect: 'EFireA', ExplodeEffect: 'EFireWave', Nature: [{ key: 'Damage', label: '攻击' }], UpgradeItem: [items([2137, 2], [2162, 6], [2020, 2], [2024, 8]), items([2160, 3], [2132, 8], [2012, 2], [2011, 8])] },
  { id: 1227, type: 'ContinueSlow', Damage: [5, 5, 5], Distance: 4, Slow: [0.8, 0.5, 0.2], BulletId: 1, MuzzleEffect: 'EFireA', ExplodeEffect: 'ELightningWave', Nature: [{ key: 'Slow', label: '减速' }], UpgradeItem: [items([2137, 2], [2162, 6], [2020, 2], [2015, 8]), items([2160, 3], [2132, 8], [2012, 2], [2016, 8])] },
  { id: 1228, type: 'Shield', Damage: [1, 1, 1], Distance: 3, Interval: [500, 500, 500], BulletId: 1, MuzzleEffect: 'EFireA', ExplodeEffect: 'EShield1', Nature: [{ key: 'Hp', label: '护盾' }], UpgradeItem: [items([2314, 2], [2224, 5], [2130, 2]), items([2314, 4], [2224, 10], [2130, 4])] },
  { id: 1229, type: 'Airplane', Damage: [50, 75, 100], Distance: 10, Interval: [10000, 8000, 6000], BulletId: 1, MuzzleEffect: 'EFireA', Nature: [{ key: 'Damage', label: '攻击' }, { key: 'Interval', label: '攻击间隔' }], UpgradeItem: [items([2148, 4], [2128, 2], [2130, 2]), items([2148, 8], [2128, 2], [2130, 4])] },
];
