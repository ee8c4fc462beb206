/** The experience that leads out of each level; nothing leads out of the last. */
const UPGRADE_EXP = [15, 30, 30, 30, 45, 45, 45, 45, 45, 75, 75, 75, 75, 75, 150, 150, 150, 150, 150, 0];

export class RoleLevelConfig {
  static readonly RoleUpgradeTable = UPGRADE_EXP.map((UpgradeExp, index) => ({ Level: index + 1, UpgradeExp }));

  static GetRoleUpgradeExp(level: number): number {
    return RoleLevelConfig.RoleUpgradeTable[level - 1]?.UpgradeExp ?? 0;
  }

  static GetRoleLevelMax(): number {
    return RoleLevelConfig.RoleUpgradeTable.length;
  }
}
