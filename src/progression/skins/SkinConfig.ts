import { type SkinConfigInfo, SkinTable } from './tables/SkinTable';

export class SkinConfig {
  static readonly SkinTable = SkinTable;

  static GetSkinById(id: number): SkinConfigInfo | null {
    const skin = SkinTable.find((row) => row.Id === id);
    if (!skin) console.log('没有这个皮肤=>', id);
    return skin ?? null;
  }
}
