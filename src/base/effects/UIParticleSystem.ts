import { type Control, loader, ParticleLayer, pictures, timer } from '../../engine';
import { UIParticle } from './UIParticle';
import type { UIParticleData } from './UIParticleData';

/** An emitter: spawns particles into a layer, perhaps along with something that moves. */
export class UIParticleSystem {
  isUsing = true;
  /** Seconds into the cycle. */
  private playTime = 0;
  /** Particles owed; the fraction is carried on. */
  private spanParticlesNum = 0;
  private isbursts = false;
  private particles: ParticleLayer | null = null;

  /** It ends with what it follows, and after `followTime` seconds unless that is 0. */
  constructor(
    private readonly parData: UIParticleData,
    x: number,
    y: number,
    private readonly parentLayer: Control,
    private readonly zOrder: number,
    private readonly follow: Control | null,
    private readonly followTime: number,
    private readonly isFollowRotion: boolean,
  ) {
    parData.emitterX = x;
    parData.emitterY = y;
  }

  onFrameLoop() {
    const { parData, follow, followTime } = this;
    if (!pictures.has(parData.texturePath) && pictures.isAtHand(parData.texturePath)) {
      // It was put away, and is here again in a moment.
      loader.loadFirst(parData.texturePath);
      return;
    }
    const seconds = timer.delta / 1000;
    this.playTime += seconds;
    if (!this.isbursts && this.playTime > parData.burstsTime) {
      this.spanParticles(parData.bursts);
      this.isbursts = true;
    }
    const isFollowOver = follow !== null && followTime !== 0 && this.playTime > followTime;
    if (isFollowOver || this.parentLayer.destroyed) this.destroy();
    else if (this.playTime > parData.duration) this.endCycle();
    else this.emit(seconds * parData.rate);
  }

  /** Ends the emitter; its particles live on. */
  destroy() {
    this.isUsing = false;
    this.particles?.finish();
    this.particles = null;
  }

  private endCycle() {
    const { looping, duration, waitTime } = this.parData;
    if (!looping) this.destroy();
    else if (this.playTime > duration + waitTime) {
      this.isbursts = false;
      this.playTime = 0;
    }
  }

  private emit(count: number) {
    this.spanParticlesNum += count;
    if (this.spanParticlesNum <= 1) return;
    const whole = Math.floor(this.spanParticlesNum);
    this.spanParticlesNum -= whole;
    if (this.follow?.destroyed) this.destroy();
    else this.spanParticles(whole);
  }

  private spanParticles(count: number) {
    const { parData, parentLayer, follow, isFollowRotion } = this;
    if (count <= 0 || !parData.texturePath || parentLayer.destroyed) return;
    this.particles ??= this.makeLayer();
    if (!this.particles) return;
    for (let i = 0; i < count; i++) {
      new UIParticle(parData, this.particles).singleParticleAnim(parentLayer, follow, isFollowRotion);
    }
  }

  private makeLayer(): ParticleLayer | null {
    const { texturePath, blendMode } = this.parData;
    const texture = pictures.get(texturePath);
    if (!texture) {
      console.warn(`获取特效贴图失败,请检查贴图路径是否正确 和 贴图是否已预先加载：${texturePath}`);
      return null;
    }
    const layer = new ParticleLayer(texture);
    layer.zOrder = this.zOrder;
    layer.blendAdd = blendMode === 1;
    return this.parentLayer.addChild(layer);
  }
}
