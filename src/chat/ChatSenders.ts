import { GameData } from '../core/GameData';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { GetSDK } from '../platform/GetSDK';
import { HttpApi } from '../server/HttpApi';
import { type ChatPlayerInfo, SocketService } from './SocketService';

type Hear = (sender: ChatPlayerInfo) => void;

/** Who writes in the chat. */
export class ChatSenders {
  /** Those whom the server is being asked about. */
  private static readonly asked = new Map<string, Hear[]>();

  /** Tells at once or later; of somebody whom the server doesn't know, never. */
  static Tell(id: string, hear: Hear) {
    const known = ChatSenders.own(id) ?? SocketService.PLdata.get(id);
    if (known) hear(known);
    else ChatSenders.Ask(id, hear);
  }

  /** Asks the server, also about somebody who is known: the name may be a new one. */
  static Ask(id: string, hear: Hear) {
    const waiting = ChatSenders.asked.get(id);
    if (waiting) {
      waiting.push(hear);
      return;
    }
    const all = [hear];
    ChatSenders.asked.set(id, all);
    HttpApi.GetFriendinfo(id, (player) => {
      ChatSenders.asked.delete(id);
      if (!player) return;
      const sender = { url: player.headimg.replace('http://', 'https://'), name: player.name, lv: player.level };
      SocketService.PLdata.set(id, sender);
      for (const one of all) one(sender);
    });
  }

  private static own(id: string): ChatPlayerInfo | undefined {
    const sdk = GetSDK();
    if (id !== sdk.openId) return undefined;
    const url = sdk.avatarUrl || `subpkg/tx/tx_${GameData.SelectPlayerId}.png`;
    return { url, name: sdk.nickname, lv: PlayerAttribute.Level };
  }
}
