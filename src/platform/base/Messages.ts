import { stage } from '../../engine';
import { ErrModalUI } from '../ui/ErrModalUI';
import { FloatingTip } from './FloatingTip';
import { HostStorage } from './HostStorage';

/** Above everything but the ads. */
const MODAL_ORDER = 9999;
const ASKS_FOR_LOGIN = '是否重新登录';

/** What the player is told: short tips, and that the game can't go on. */
export abstract class Messages extends HostStorage {
  private lastTip: FloatingTip | undefined;

  /** Each tip is a strip of its own. */
  ShowTips(text: string) {
    this.lastTip?.giveWay(text);
    this.lastTip = stage.addChild(new FloatingTip(text));
  }

  /** Deletes all downloaded data, which may be what is broken, and lets the player leave. */
  showerrModal(title: string, content?: string, retry?: () => void): InstanceType<typeof ErrModalUI> {
    const modal = this.showExitModal(title, content, retry);
    this.ReaddirSync(this.GetbasePath());
    return modal;
  }

  /** Says that the game can't go on, and lets the player leave. */
  showExitModal(title: string, content = '请退出重启！', retry?: () => void): InstanceType<typeof ErrModalUI> {
    const mayGoOn = retry !== undefined && content === ASKS_FOR_LOGIN;
    if (!mayGoOn) this.game?.stopLoading();
    this.abortTask();

    const modal = new ErrModalUI();
    modal.title.text = title;
    modal.content.text = content;
    modal.zOrder = MODAL_ORDER;
    stage.addChild(modal);
    modal.Ent.events.on('click', this, () => {
      if (mayGoOn) retry();
      else this.Exit();
      modal.destroy();
    });
    modal.Clo.events.on('click', this, () => {
      this.Exit();
      modal.destroy();
    });
    return modal;
  }
}
