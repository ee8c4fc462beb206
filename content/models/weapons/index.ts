import type { ModelNode } from '../kit';
import { fist, greatSword, lightSword, spinningBlade } from './blades';
import { firecrackers, grenade, pulseBomb, stickyBomb } from './bombs';
import { blackHoleGun, flamethrower, laserCannon, pistol, rapidGun, shockRifle, smallGravityGun } from './guns';
import { plugLauncher } from './plugLauncher';
import { axe, pick, powerAxe, powerPick, shovel } from './tools';

/** All that hands can hold, by the names in the weapon table. */
export const weapons: Record<string, () => ModelNode> = {
  Shou01: fist,
  Weapon01: greatSword,
  Weapon02: pick,
  Weapon03: shovel,
  Weapon07: rapidGun,
  Weapon08: pistol,
  Weapon09: axe,
  Weapon10: powerAxe,
  Weapon11: lightSword,
  Weapon12: powerPick,
  Weapon13: blackHoleGun,
  Weapon14: smallGravityGun,
  Weapon15: spinningBlade,
  Chonjiqiang: shockRifle,
  Baozhu: firecrackers,
  Baozha: grenade,
  Jiguang: laserCannon,
  C4: stickyBomb,
  Pneghuo: flamethrower,
  Dianci: pulseBomb,
  Wuqi01: plugLauncher,
};
