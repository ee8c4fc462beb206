import { loader, stage, Tween, timer } from '../../engine';
import { ErrModalUI } from '../ui/ErrModalUI';
import { TipsUI } from '../ui/TipsUI';
import { HostStorage } from './HostStorage';

const TIP = { stay: 1000, rise: 500 };
const OVER_SCENE = { start: { centerY: -120 }, end: { centerY: -200 } };
/** At the upper edge it covers neither texts nor buttons of a window. */
const OVER_WINDOW = { start: { top: 4, scaleX: 0.8, scaleY: 0.8 }, end: { top: -40 } };
/** Above everything but the ads. */
const MODAL_ORDER = 9999;
const ASKS_FOR_LOGIN = '是否重新登录';

/** What the player is told: short tips, and that the game can't go on. */
export abstract class Messages extends HostStorage {
  /** Each tip is a strip of its own; it rises and fades by itself. */
  ShowTips(text: string) {
    const tip = new TipsUI();
    tip.TXT.text = text;
    const { start, end } = stage.hasWindow ? OVER_WINDOW : OVER_SCENE;
    stage.addChild(Object.assign(tip, start));
    timer.after(TIP.stay, tip, () => Tween.to(tip, { ...end, alpha: 0 }, TIP.rise, { onDone: () => tip.destroy() }));
  }

  /** Deletes all downloaded data, which may be what is broken, and lets the player leave. */
  showerrModal(title: string, content = '请退出重启！', retry?: () => void): InstanceType<typeof ErrModalUI> {
    loader.dropQueued();
    this.abortTask();
    this.ReaddirSync(this.GetbasePath());
    this.game?.stopLoading();

    const modal = new ErrModalUI();
    modal.title.text = title;
    modal.content.text = content;
    modal.zOrder = MODAL_ORDER;
    stage.addChild(modal);
    modal.Ent.events.on('click', this, () => {
      if (retry && content === ASKS_FOR_LOGIN) retry();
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
