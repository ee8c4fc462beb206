import { Label } from '../../engine';

/** All that shows on hosts that the game isn't made for. */
export class UnservedHostView extends Label {
  constructor() {
    super('抱歉，本游戏暂时无法在此平台运行。');
    Object.assign(this, { fontSize: 36, color: '#ffffff', centerX: 0, centerY: 0 });
  }
}
