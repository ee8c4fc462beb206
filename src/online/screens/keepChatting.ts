import { ChatStore } from '../ChatStore';

/** Goes from one chat screen to another. Closed in any other way, it leads back to the game. */
export function keepChatting(go: () => void) {
  const { ChatNow } = ChatStore;
  go();
  ChatStore.ChatNow = ChatNow;
}
