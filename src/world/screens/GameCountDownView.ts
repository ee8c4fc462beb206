import { GameData } from '../../core/GameData';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { Tween, timer } from '../../engine';
import { GameCountDownUI } from '../ui/GameCountDownUI';

const SECOND = 1000;
/** Small enough for the sky above the rocket. */
const STAMP = { from: 1.5, to: 0.75, ms: 260 };
/** Each number fades before the next one. */
const FADE = { after: 450, ms: 350 };

/** Counts down to a launch. Nobody can stop it any more. */
export class GameCountDownView extends GameCountDownUI {
  private seconds: number = GameData.FireTime;

  constructor() {
    super();
    timer.every(SECOND, this, this.tick);
    this.show();
  }

  private tick() {
    this.seconds--;
    if (this.seconds < 0) this.onLeave();
    else this.show();
  }

  private show() {
    const { imgNumber, seconds } = this;
    SoundManager.PlaySound('Rocket_clock');
    imgNumber.skin = seconds > 0 ? `subpkg/GameUI/wfms_shuzi0${seconds}.png` : 'subpkg/GameUI/wfms_go.png';
    Object.assign(imgNumber, { scaleX: STAMP.from, scaleY: STAMP.from, alpha: 1 });
    Tween.to(imgNumber, { scaleX: STAMP.to, scaleY: STAMP.to }, STAMP.ms, { ease: 'backOut' });
    Tween.to(imgNumber, { alpha: 0 }, FADE.ms, { delay: FADE.after });
  }

  onLeave() {
    Screens.Close(this);
  }
}
