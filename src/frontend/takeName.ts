import { EventCenter } from '../base/EventCenter';
import { SocketService } from '../chat/SocketService';
import { GetSDK } from '../platform/GetSDK';

/** What the player is called from now on, also by others. */
export function takeName(name: string) {
  GetSDK().nickname = name;
  SocketService.TellName();
  EventCenter.Ins.event('SDKChangeAvatar');
}
