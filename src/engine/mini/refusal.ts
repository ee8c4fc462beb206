import { host } from './host';

/** Tells the player that the game doesn't run on this phone, or not in this app. */
export function refuse(fault: unknown) {
  console.error(fault);
  host.showModal({ title: '游戏无法启动', content: '请更新应用或系统后再试。', showCancel: false });
}
