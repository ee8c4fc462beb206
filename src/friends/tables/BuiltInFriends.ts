import type { FriendInfo } from '../FriendInfo';

/** The two friends that every player has. */
export const BuiltInFriends: Record<'F1' | 'F2', FriendInfo> = {
  F1: { Id: '00000001', name: '小鹿', sex: 2, Tx: 'subpkg/tx/1.png', Level: 99, FPOP: null },
  F2: { Id: '00000002', name: '阿泽', sex: 2, Tx: 'subpkg/tx/2.png', Level: 99, FPOP: null },
};
