import { PlayerAttribute } from '../core/PlayerAttribute';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { GetSDK } from '../platform/GetSDK';
import { DARK } from '../windows/ui/marks';
import { HintUI } from './ui/HintUI';

const NAME = '#ff871b';

/** What the state bars mean, and what the player lacks. */
export class HintView extends HintUI {
  constructor() {
    super();
    this.hungerLabel.visible = PlayerAttribute.Hungry;
    this.hypoxiaLabel.visible = PlayerAttribute.Thirstx;
    this.oxygenText.runs = [
      { text: '会随时间减少，降到0就会缺氧，不断损失生命。\n在基地里，', color: DARK },
      { text: '氧气图腾', color: NAME },
      { text: '的护盾会提供氧气；\n在遗迹里，需要', color: DARK },
      { text: '氧气果', color: NAME },
      { text: '或', color: DARK },
      { text: '氧气背包', color: NAME },
      { text: '。', color: DARK },
    ];
    this.backBtn.events.on('click', this, this.onLeave);
    GetSDK().ShowBannerAd();
  }

  onLeave() {
    SoundManager.PlaySound('Button');
    Screens.Close(this);
  }
}
