import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import { stage, Tween } from '../../engine';
import { GameStoryUI } from '../ui/GameStoryUI';

const FLASH = 2000;
const LEAST = { width: 1334, height: 750 };

/** How the player came to the station: a comic, unless a film has told it, then two eyes that open. */
export class GameStoryView extends GameStoryUI {
  /** `isPlayerAnim`: the film was played. */
  constructor(private readonly isPlayerAnim: boolean) {
    super();
    this.zOrder = 999;
    this.fillStage();
    stage.events.on('resize', this, this.fillStage);
  }

  onEnter() {
    stage.addChild(this);
    if (this.isPlayerAnim) this.endComic();
    else this.ShowStartAnim();
  }

  ShowStartAnim() {
    this.cartonBox.visible = true;
    this.ani2.onComplete = () => this.flash();
    this.ani2.play();
  }

  /** The eyes open on whatever is there by now. */
  Hide() {
    this.boxbj.visible = false;
    this.aniStory.onComplete = () => {
      GameData.isLookStory = 1;
      this.onLeave();
      EventCenter.Ins.event(EventCenter.kPlayGameStoryIsOver);
    };
    this.aniStory.play();
  }

  onLeave() {
    this.destroy();
  }

  private flash() {
    this.baozha.visible = true;
    this.baozha.alpha = 0;
    Tween.to(this.baozha, { alpha: 1 }, FLASH, { ease: 'backOut', onDone: () => this.endComic() });
  }

  private endComic() {
    this.cartonBox.destroy();
    this.baozha.destroy();
    this.Hide();
  }

  /** Comic and lids are made for the least height and width of a stage. */
  private fillStage() {
    const high = stage.height / LEAST.height;
    this.upperLid.scaleY = high;
    this.lowerLid.scaleY = high;
    if (this.cartonBox.destroyed) return;
    this.cartonBox.scaleX = stage.width / LEAST.width;
    this.cartonBox.scaleY = high;
  }
}
