import { GetSDK } from '../platform/GetSDK';

/** Whether the player has written the word for which something is wiped, and no other. */
export function isConfirmed(text: string, word: string): boolean {
  if (text === word) return true;
  GetSDK().ShowTips('请正确输入');
  return false;
}
