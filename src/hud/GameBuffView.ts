import { stage } from '../engine';
import type { BuffInfo } from './tables/BuffTable';
import { GameBuffUI } from './ui/GameBuffUI';

/** Says what a condition does to the player. */
export class GameBuffView extends GameBuffUI {
  onEnter({ Img_2, Name, Des }: BuffInfo) {
    this.buffImg.skin = Img_2;
    this.buffName.text = Name;
    this.buffDes.text = Des;
    stage.addChild(this);
  }

  onLeave() {
    this.destroy();
  }
}
