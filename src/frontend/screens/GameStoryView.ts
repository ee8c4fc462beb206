import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import { loader, pictures, stage, Tween } from '../../engine';
import { Role } from '../Role';
import { GameStoryUI } from '../ui/GameStoryUI';

/** The comic is seen while the station loads; the eyes open on what stands by then. */
const ORDER = { overLoading: 6667, overScene: 999 };
const FLASH = 2000;
const LEAST = { width: 1334, height: 750 };
/** A comic is stretched so much at most; beyond that it lies between black bars. */
const STRETCH = 1.3;

/** How the player came to the station: a comic, unless a film has told it, then two eyes that open. */
export class GameStoryView extends GameStoryUI {
  private hasArrived = false;

  /** `isTold`: the film was played. */
  constructor(private isTold: boolean) {
    super();
    this.zOrder = ORDER.overScene;
    if (GameData.SelectPlayerId === Role.Woman) this.showWoman();
    this.fillStage();
    stage.events.on('resize', this, this.fillStage);
  }

  onEnter() {
    stage.addChild(this);
    if (this.isTold) this.endComic();
    else loader.load(this.drawings, () => this.beginComic());
  }

  /** The station stands. */
  arrive() {
    this.hasArrived = true;
    if (this.isTold) this.openEyes();
  }

  onLeave() {
    this.destroy();
  }

  private get drawings(): string[] {
    return [...GameStoryUI.loadList, ...this.portraits.map(({ skin }) => skin)];
  }

  /** The pictures that show the player. */
  private get portraits() {
    return [this.s1, this.story3, this.story5, this.s6];
  }

  private showWoman() {
    for (const portrait of this.portraits) portrait.skin = portrait.skin.replace('.png', '_w.png');
  }

  private beginComic() {
    if (this.destroyed) return;
    this.zOrder = ORDER.overLoading;
    this.cartonBox.visible = true;
    this.ani2.onComplete = () => this.flash();
    this.ani2.play();
  }

  private flash() {
    this.baozha.visible = true;
    this.baozha.alpha = 0;
    Tween.to(this.baozha, { alpha: 1 }, FLASH, { ease: 'backOut', onDone: () => this.endComic() });
  }

  private endComic() {
    this.isTold = true;
    this.zOrder = ORDER.overScene;
    const { drawings } = this;
    this.cartonBox.destroy();
    this.baozha.destroy();
    // After a film they may still be on their way.
    loader.load(drawings, () => pictures.close(drawings));
    if (this.hasArrived) this.openEyes();
  }

  private openEyes() {
    this.boxbj.visible = false;
    this.aniStory.onComplete = () => {
      GameData.isLookStory = 1;
      this.onLeave();
      EventCenter.Ins.event(EventCenter.kPlayGameStoryIsOver);
    };
    this.aniStory.play();
  }

  /** Comic and lids are made for the least height and width of a stage. */
  private fillStage() {
    const high = stage.height / LEAST.height;
    this.upperLid.scaleY = high;
    this.lowerLid.scaleY = high;
    if (this.cartonBox.destroyed) return;
    const wide = stage.width / LEAST.width;
    const scaleX = Math.min(wide, high * STRETCH);
    const scaleY = Math.min(high, wide * STRETCH);
    const x = (stage.width - LEAST.width * scaleX) / 2;
    const y = (stage.height - LEAST.height * scaleY) / 2;
    Object.assign(this.cartonBox, { x, y, scaleX, scaleY });
    // Letters keep their shape.
    for (const words of [this.words1, this.words2, this.words3, this.words5]) words.scaleX = scaleY / scaleX;
  }
}
