import { type TranscriptSceneInfo, TranscriptSceneTable } from './tables/TranscriptSceneTable';

export class TranscriptConfig {
  static GetConfig(id: number): TranscriptSceneInfo | null {
    const row = TranscriptSceneTable.find(({ Id }) => Id === id);
    if (!row) console.error('未找到副本配置表 ', id);
    return row ?? null;
  }
}
