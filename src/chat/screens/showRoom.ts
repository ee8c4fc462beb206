import type { Label } from '../../engine';
import { SocketService } from '../SocketService';

/** The room that the player is in, and how full it is. */
export function showRoom({ channelLabel, numLabel }: { channelLabel: Label; numLabel: Label }) {
  const { roomId, CNNum, nmaxroomplayers } = SocketService;
  channelLabel.visible = numLabel.visible = roomId !== null;
  channelLabel.text = `频道：${roomId}`;
  numLabel.text = `(${CNNum}/${nmaxroomplayers})`;
  numLabel.left = (channelLabel.left ?? 0) + channelLabel.width + 10;
}
