import { GameData } from '../core/GameData';
import { PlayerAttribute } from '../core/PlayerAttribute';
import type { Image, Label } from '../engine';
import { GetSDK } from '../platform/GetSDK';

/** Fills the card of the player. */
export function showSelf(card: { txImg: Image; levelLabel: Label; nameLabel: Label }) {
  const sdk = GetSDK();
  sdk.nickname ||= sdk.nickName;
  card.txImg.skin = sdk.avatarUrl || `subpkg/tx/tx_${GameData.SelectPlayerId}.png`;
  card.levelLabel.text = String(PlayerAttribute.Level);
  card.nameLabel.text = sdk.nickname;
}
