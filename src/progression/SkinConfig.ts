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

  /** What a friend looks like at work. */
  static getSkinModelByFid(friendId: string): string {
    if (friendId === FriendModel.F1.Id) return `${MODELS}Npc_04`;
    if (friendId === FriendModel.F2.Id) return `${MODELS}Npc_02`;
    const friend = FriendModel.FriendArray[friendId];
    return (friend && SkinConfig.GetSkinById(friend.sex)?.Model) ?? `${MODELS}Woman`;
  }
}
