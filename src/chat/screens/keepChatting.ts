import type { Screen } from '../../core/Screens';
import { ChatStore } from '../ChatStore';

/** Goes on from a chat window to another. Closed in any other way, it leads back to the game. */
export function keepChatting(from: Screen, open: () => void) {
  const { ChatNow } = ChatStore;
  from.onLeave();
  open();
  ChatStore.ChatNow = ChatNow;
}
