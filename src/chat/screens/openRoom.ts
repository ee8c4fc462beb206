import { Screens } from '../../core/Screens';
import { SocketService } from '../SocketService';

/** Opens the room that the player is in, or else all rooms. */
export function openRoom() {
  const isInRoom = SocketService.isroom && SocketService.roomId !== null;
  Screens.Open(isInRoom ? 'ChatPublicView' : 'ChatChannelView');
}
