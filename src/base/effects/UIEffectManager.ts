import { type Control, pictures, timer } from '../../engine';
import { buttonSparkles, trailHead, trailSparks, victoryBursts } from './presets';
import { UIEffect } from './UIEffect';
import { UIEffectMotion } from './UIEffectMotion';
import { UITrailEmitter } from './UITrailEmitter';

/** Short effects on the screen: sparkles, trails and glows. Every picture they use must be loaded before. */
export class UIEffectManager {
  private static ins: UIEffectManager | undefined;
  private mEffectList: UIEffect[] = [];
  private mUID = 0;
  /** Records that wait to be used again. */
  private readonly idle: UIEffect[] = [];

  static get instance(): UIEffectManager {
    UIEffectManager.ins ??= new UIEffectManager();
    return UIEffectManager.ins;
  }

  private constructor() {
    timer.everyFrame(this, this.onFrame);
  }

  /** An empty effect; if it is given no part before the next frame, it is over. */
  createEffect(name: string): UIEffect {
    const effect = this.idle.pop() ?? new UIEffect();
    effect.init(name, this.mUID++);
    this.mEffectList.push(effect);
    return effect;
  }

  destroyEffectByName(name: string) {
    for (const effect of this.mEffectList) if (effect.name === name) effect.destroy();
  }

  destroyEffectByID(id: number) {
    for (const effect of this.mEffectList) if (effect.id === id) effect.destroy();
  }

  destroyEffectAll() {
    for (const effect of this.mEffectList) effect.destroy();
  }

  /** A glittering fountain around a button's middle, until the effect is destroyed. */
  ButtonYellowParticle(x: number, y: number, size: number, parent: Control, zOrder: number): UIEffect {
    const effect = this.createEffect('ButtonYellowParticle');
    effect.creatPar(buttonSparkles(size), x, y, parent, zOrder);
    return effect;
  }

  /** A glowing dot flies on an arc, with a fading trail and sparks. Answers the effect's id. */
  StarTrail(
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    durationMs: number,
    startAngle: number,
    parent: Control,
  ): number {
    const flight = UIEffectMotion.creatAcrMovementSprite(x0, y0, x1, y1, durationMs, startAngle, parent);
    const effect = this.createEffect('StarTrail');
    effect.creatPar(trailHead(), 0, 0, parent, 1, flight, 0, true);
    effect.creatPar(trailSparks(), 0, 0, parent, 0, flight);
    return effect.id;
  }

  /** Rings of stars and sparks burst out of a point. */
  playVictoryExplode(x: number, y: number, parent: Control, zOrder: number): UIEffect {
    const effect = this.createEffect('playVictoryExplode');
    for (const burst of victoryBursts()) effect.creatPar(burst, x, y, parent, zOrder);
    return effect;
  }

  /** A picture flies on an arc and leaves shrinking copies behind. */
  playTrailing(
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    durationMs: number,
    startAngle: number,
    texturePath: string,
    parent: Control,
  ) {
    if (!pictures.has(texturePath)) {
      console.warn(`加载特效贴图失败：${texturePath}`);
      return;
    }
    const flight = UIEffectMotion.creatAcrMovementSprite(x0, y0, x1, y1, durationMs, startAngle, parent);
    // Above its own trail.
    Object.assign(flight, { texture: texturePath, anchorX: 0.5, anchorY: 0.5, scaleX: 0.6, scaleY: 0.6, zOrder: 1 });
    new UITrailEmitter(texturePath, 50, 0.5, flight, parent);
  }

  private onFrame() {
    const ended = this.mEffectList.filter((effect) => {
      effect.update();
      return !effect.isUsing;
    });
    if (ended.length === 0) return;
    for (const effect of ended) effect._destroy();
    this.idle.push(...ended);
    this.mEffectList = this.mEffectList.filter((effect) => !ended.includes(effect));
  }
}
