import { PrefabPath } from '../base/PrefabPath';
import { GameData } from '../core/GameData';
import { SkinConfig } from '../progression/skins/SkinConfig';
import { DefenseConfig } from '../station/DefenseConfig';
import { BulletTable } from '../world/tables/BulletTable';
import { EnemyTable } from '../world/tables/EnemyTable';
import { WeaponTable } from '../world/tables/WeaponTable';
import { PublicPrefabs } from './tables/PublicPrefabs';

/** Everything that is loaded once and kept for the run. */
export function publicResources(): string[] {
  const names = [
    SkinConfig.SkinTable.find(({ Id }) => Id === GameData.SkinNowId)?.Model,
    ...PublicPrefabs,
    ...EnemyTable.map((enemy) => enemy.Model),
    ...BulletTable.flatMap((bullet) => [bullet.BulletMesh, bullet.ExplodeMesh]),
    ...WeaponTable.map((weapon) => weapon.FireMesh),
    ...DefenseConfig.DefenseTable.flatMap((row) => [row.MuzzleEffect, row.ExplodeEffect]),
  ];
  return names.flatMap((name) => (name ? [PrefabPath(name)] : []));
}
