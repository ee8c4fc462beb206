import { type EnemyGroup, EnemyLibrary } from '../tables/EnemyLibrary';
import { type EnemyInfo, EnemyTable } from '../tables/EnemyTable';

export class EnemyConfig {
  /** Bounds of the time to the next raid in ms, by the farthest area reached. */
  static readonly RefreshTimeMin = [120000, 180000, 300000, 420000, 420000, 420000, 420000, 420000];
  static readonly RefreshTimeMax = [180000, 300000, 420000, 600000, 600000, 600000, 600000, 600000];
  /** ms for which a trap stuns the festival boss. */
  static readonly DizzyTime = 8000;
  /** Longest idle pause of a monster in a ruin, ms. */
  static readonly FreeTimeMax = 5000;

  private static rows: Map<number, EnemyInfo> | undefined;

  static GetEnemy(id: number): EnemyInfo | undefined {
    EnemyConfig.rows ??= new Map(EnemyTable.map((row) => [row.Id, row]));
    return EnemyConfig.rows.get(id);
  }

  /** The raids that an area knows. */
  static GetEnemyLibrary(areaId: number): EnemyGroup[] {
    return EnemyLibrary[areaId] ?? [];
  }
}
