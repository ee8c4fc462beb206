import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { LevelScene } from '../../core/LevelScene';
import { RichTextUtil } from '../../core/RichTextUtil';
import { type Control, HitArea, List, stage, type Touch, timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { type GuideStepInfo, GuideStepTable, type Hole } from '../tables/GuideStepTable';
import { GameGuideNewUI } from '../ui/GameGuideNewUI';
import { guideActions } from './guideActions';

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Over all screens, under pauses, films and faults. */
const ORDER = 998;
const DIM = 0.5;
const HIGHLIGHT = '#ff7000';
const WORDS = { size: 26, margin: 40 };
/** Between the hole and the words. */
const GAP = 24;
/** Where words without a hole stand: parts of the screen's height. */
const HEIGHTS = { guide: 0.6, npc: 0.16 };
/** A drag begins beyond this. */
const DRAG = 5;
/** ms after which a button that can't be pressed is given up. */
const PATIENCE = 500;

/** Leads a new player through the opening: dims all but what the step is about, and says what to do there. */
export class GameGuideNewView extends GameGuideNewUI {
  private row: GuideStepInfo = {};
  private area: Area | undefined;
  /** Since when the step's button has been missing. */
  private missingSince: number | undefined;
  /** Where the drag that turns the view has come to. */
  private readonly dragged = { x: 0, y: 0 };
  private isDragging = false;

  constructor() {
    super();
    this.zOrder = ORDER;
    GameRoot.Ins.isGuide = true;
    const bus = EventCenter.Ins;
    bus.event(EventCenter.kCloseUI);
    bus.on(EventCenter.kCloseGuide, this, this.onLeave);
    bus.on(EventCenter.kNextStep, this, this.nextStep);
    this.events.on('click', this, () => this.row.ends === 'tap' && this.nextStep());
    this.events.on('down', this, this.press);
    this.events.on('move', this, this.drag);
    this.events.on('up', this, () => this.row.ends === 'release' && this.nextStep());
    stage.events.on('keydown', this, this.pressKey);
    GetSDK()?.HideBannerAd();
    // The step may close the guide: it has to be on the stage by then.
    timer.nextFrame(this, this.nextStep);
    timer.everyFrame(this, this.follow);
  }

  /** Shows the stored step. What is stored is always one ahead of what is shown. */
  nextStep() {
    const step = GameData.guideStep;
    GameData.guideStep = step + 1;
    this.show(GuideStepTable[step] ?? {});
    guideActions[step]?.(this);
  }

  protected show(row: GuideStepInfo) {
    timer.clear(this, this.nextStep);
    this.row = row;
    this.area = undefined;
    this.missingSince = undefined;
    this.showWords();
    this.draw();
    this.follow();
    if (typeof row.ends === 'number') timer.after(row.ends, this, this.nextStep);
  }

  private showWords() {
    const { text, speaker } = this.row;
    this.Npc1.visible = speaker === 'guide';
    this.bubble.visible = text !== undefined;
    for (let i = this.bubble.numChildren - 1; i >= 0; i--) this.bubble.getChildAt(i).destroy();
    if (!text) return;
    const pieces = text.split('*').map((txt, index) => ({ txt, color: index % 2 ? HIGHLIGHT : undefined }));
    const { size, margin } = WORDS;
    const words = RichTextUtil.SetHighlightText(
      pieces,
      size,
      this.bubble.width - 2 * margin,
      true,
      undefined,
      'center',
    );
    this.bubble.addChild(words);
    Object.assign(words, { x: margin, y: margin });
    this.bubble.height = words.height + 2 * margin;
  }

  // The hole

  /** Its button may move, or go. */
  private follow() {
    const { hole } = this.row;
    const area = hole ? this.locate(hole) : undefined;
    const last = this.area;
    if (hole && !area) {
      this.missingSince ??= timer.now;
      if (timer.now - this.missingSince > PATIENCE) this.onLeave();
      return;
    }
    this.missingSince = undefined;
    const isSame = area?.x === last?.x && area?.y === last?.y && area?.width === last?.width;
    if (isSame && this.hitArea?.contains(stage.width - 1, stage.height - 1)) return;
    this.area = area;
    this.draw();
  }

  private locate(hole: Hole): Area | undefined {
    if (typeof hole === 'object') return GameGuideNewView.place(hole);
    const found = typeof hole === 'string' ? stage.topmost(hole) : hole();
    const control: Control | undefined = found instanceof List ? found.cells[0] : found;
    if (!control || control.disabled) return undefined;
    const { x, y } = control.toStagePoint({ x: 0, y: 0 });
    const end = control.toStagePoint({ x: control.width, y: control.height });
    return { x, y, width: end.x - x, height: end.y - y };
  }

  private static place([x, y, width, height]: readonly [number, number, number, number]): Area {
    return { x: (stage.width - width) / 2 + x, y: (stage.height - height) / 2 + y, width, height };
  }

  private draw() {
    const { area, row, graphics, mouseBox, bubble } = this;
    const { width, height } = stage;
    graphics.clear();
    this.hitArea = new HitArea().rect(0, 0, width, height);
    mouseBox.visible = area !== undefined;
    bubble.x = (width - bubble.width) / 2;
    if (!area) {
      if (row.speaker === 'guide') graphics.rect(0, 0, width, height, '#000000', DIM);
      bubble.y = height * HEIGHTS[row.speaker ?? 'guide'];
      return;
    }
    const right = area.x + area.width;
    const bottom = area.y + area.height;
    graphics
      .rect(0, 0, area.x, height, '#000000', DIM)
      .rect(right, 0, width - right, height, '#000000', DIM)
      .rect(area.x, 0, area.width, area.y, '#000000', DIM)
      .rect(area.x, bottom, area.width, height - bottom, '#000000', DIM);
    if (row.through) this.hitArea.hole(area.x, area.y, area.width, area.height);
    const isLow = area.y + bottom > height;
    const middle = area.x + area.width / 2;
    bubble.x = Math.max(GAP, Math.min(middle - bubble.width / 2, width - bubble.width - GAP));
    bubble.y = isLow ? Math.max(GAP, area.y - bubble.height - GAP) : bottom + GAP;
    Object.assign(mouseBox, { x: middle, y: area.y + area.height / 2 });
    const [playing, resting] = row.swipe ? [this.swipeAni, this.tapAni] : [this.tapAni, this.swipeAni];
    resting.stop();
    if (!playing.isPlaying) playing.play(0, true);
  }

  // Touches and keys

  private press({ x, y }: Touch) {
    if (this.row.ends !== 'press') return;
    const { area } = this;
    const isInside = !area || (x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height);
    if (!isInside) return;
    Object.assign(this.dragged, { x, y });
    this.nextStep();
  }

  private drag({ x, y }: Touch) {
    if (this.row.ends !== 'release') return;
    const { dragged } = this;
    const delta = { x: x - dragged.x, y: y - dragged.y };
    this.isDragging ||= Math.abs(delta.x) > DRAG || Math.abs(delta.y) > DRAG;
    if (!this.isDragging) return;
    Object.assign(dragged, { x, y });
    LevelScene.Ins?.OnTurn?.(delta);
  }

  /** Who walks by keys needs no stick. */
  private pressKey(code: string) {
    if (GameData.guideStep === GuideStep.Walk && code !== 'KeyO') this.onLeave();
    else if (code === 'KeyO' && BuildConfig.isTestBuild) this.nextStep();
  }

  onLeave() {
    if (this.destroyed) return;
    GameRoot.Ins.isGuide = false;
    this.destroy();
  }
}
