import { type TranscriptSceneInfo, TranscriptTable } from '../tables/TranscriptTable';

export class TranscriptConfig {
  static readonly TranscriptTable = TranscriptTable;

  static GetConfig(id: number): TranscriptSceneInfo | null {
    const row = TranscriptTable.find(({ Id }) => Id === id);
    if (!row) console.error('未找到副本配置表 ', id);
    return row ?? null;
  }
}
