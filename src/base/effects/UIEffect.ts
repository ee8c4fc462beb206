import { type Control, createLayout, pictures, Sprite, timer, type View } from '../../engine';
import { EffectPart } from './EffectPart';
import { FrameSequence } from './FrameSequence';
import type { UIParticleData } from './UIParticleData';
import { UIParticleSystem } from './UIParticleSystem';

/** One effect: emitters, a picture, a film and an animation, of which it has any. It ends with the last of them. */
export class UIEffect {
  name = '';
  id = 0;
  isUsing = false;
  private particleSyss: UIParticleSystem[] = [];
  private readonly single = new EffectPart<Sprite>();
  private readonly seq = new EffectPart<FrameSequence>();
  private readonly anim = new EffectPart<View>();
  private uiFollow: Control | null = null;
  private uiRotationSpeed = 0;

  init(name: string, id: number) {
    this.name = name;
    this.id = id;
  }

  /** An emitter at this place of the parent, or wherever `follow` is. */
  creatPar(
    data: UIParticleData,
    x: number,
    y: number,
    parent: Control,
    zOrder = 0,
    follow: Control | null = null,
    followTime = 0,
    followRotation = false,
  ) {
    this.particleSyss.push(new UIParticleSystem(data, x, y, parent, zOrder, follow, followTime, followRotation));
    this.isUsing = true;
  }

  /** Plays the first timeline of a layout. */
  creatUIAnim(
    path: string,
    x: number,
    y: number,
    parent: Control,
    loop = false,
    rotation = 0,
    scale = 1,
    lifeMs = Number.POSITIVE_INFINITY,
  ) {
    const view = parent.addChild(createLayout(path));
    Object.assign(view, { x, y, rotation, scaleX: scale, scaleY: scale });
    view.playFirstTimeline(loop, () => this.destroyUIAnim());
    this.anim.show(view, lifeMs);
    this.isUsing = true;
  }

  /** Fills the animation's shapes with one colour. */
  setAnimDyeColor([r, g, b]: readonly [number, number, number]) {
    if (this.anim.shown) this.anim.shown.colorMatrix = [0, 0, 0, 0, r, 0, 0, 0, 0, g, 0, 0, 0, 0, b, 0, 0, 0, 1, 0];
  }

  setAnimRotationspeed(degreesPerSecond: number) {
    this.uiRotationSpeed = degreesPerSecond;
  }

  /** The animation goes along with a node. */
  setFollow(node: Control) {
    this.uiFollow ??= node;
    if (this.anim.shown) this.anim.shown.rotation += this.uiFollow.rotation;
  }

  creatSingleSprite(
    x: number,
    y: number,
    path: string,
    scale: number,
    additive: boolean,
    parent: Control,
    lifeMs = Number.POSITIVE_INFINITY,
  ) {
    if (!pictures.has(path)) {
      console.warn(`单帧特效未找到资源：${path}`);
      return;
    }
    const sprite = parent.addChild(new Sprite(path));
    Object.assign(sprite, { x, y, anchorX: 0.5, anchorY: 0.5, scaleX: scale, scaleY: scale, blendAdd: additive });
    this.single.show(sprite, lifeMs);
    this.isUsing = true;
  }

  /** A film; the "#" in the pattern stands for the numbers of its pictures. */
  creatSeqAnim(
    x: number,
    y: number,
    pattern: string,
    first: number,
    last: number,
    scale: number,
    additive: boolean,
    parent: Control,
    loop = false,
    intervalMs = 50,
    zOrder = 0,
    pivotOffsetX = 0,
    pivotOffsetY = 0,
  ) {
    if (!pictures.has(pattern.replace('#', String(first)))) {
      console.warn(`未加载到特效序列贴图--检测是否有图片资源，记住导出资源--图片前缀：${pattern}`);
      return;
    }
    const film = parent.addChild(new FrameSequence(pattern, first, last, loop, intervalMs));
    Object.assign(film, { x, y, zOrder, scaleX: scale, scaleY: scale, blendAdd: additive });
    film.pivotX += pivotOffsetX;
    film.pivotY += pivotOffsetY;
    this.seq.show(film, Number.POSITIVE_INFINITY);
    this.isUsing = true;
  }

  destroyUIAnim() {
    this.anim.remove();
    this.uiFollow = null;
    this.uiRotationSpeed = 0;
  }

  destroySingleSprite() {
    this.single.remove();
  }

  destroySeqAnim() {
    this.seq.remove();
  }

  /** Ends it with the next frame; particles that fly fade as they would have. */
  destroy() {
    this.isUsing = false;
  }

  /** Clears everything away, so that the record can be used again. */
  _destroy() {
    this.destroyUIAnim();
    this.destroySingleSprite();
    this.destroySeqAnim();
    for (const system of this.particleSyss) system.destroy();
    this.particleSyss = [];
  }

  update() {
    if (!this.isUsing) return;
    const parts = [this.single, this.seq, this.anim];
    for (const part of parts) part.update();
    this.moveAnim();
    for (const system of this.particleSyss) system.onFrameLoop();
    this.particleSyss = this.particleSyss.filter((system) => system.isUsing);
    this.isUsing = this.particleSyss.length > 0 || parts.some((part) => part.shown);
  }

  private moveAnim() {
    const { uiFollow, uiRotationSpeed } = this;
    const anim = this.anim.shown;
    if (!anim || uiFollow?.destroyed) return;
    if (uiFollow) {
      anim.x = uiFollow.x;
      anim.y = uiFollow.y;
      if (uiRotationSpeed === 0) anim.rotation = uiFollow.rotation;
    } else anim.rotation += (uiRotationSpeed * timer.delta) / 1000;
  }
}
