import { FriendModel } from '../online/FriendModel';
import { type SkinConfigInfo, SkinTable } from './tables/SkinTable';

const MODELS = 'Resources/Conventional/';

export class SkinConfig {
  static readonly SkinTable = SkinTable;

  static GetSkinById(id: number): SkinConfigInfo | null {
    const skin = SkinTable.find((row) => row.Id === id);
    if (!skin) console.log('没有这个皮肤=>', id);
    return skin ?? null;
  }

  /** What a friend looks like at work; `skin` is that of one who may be unknown here. */
  static getSkinModelByFid(friendId: string, skin: number | null = null): string {
    if (friendId === FriendModel.F1.Id) return `${MODELS}Npc_04`;
    if (friendId === FriendModel.F2.Id) return `${MODELS}Npc_02`;
    const known = FriendModel.FriendArray.get(friendId)?.sex ?? skin;
    return (known !== null && SkinConfig.GetSkinById(known)?.Model) || `${MODELS}Woman`;
  }
}
