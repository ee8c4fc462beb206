import { ParticleContainer, Particle as PixiParticle, type Texture } from 'pixi.js';
import { Control } from './Control';
import { Sheet } from './Sheet';

/** One copy of a layer's picture, standing on its middle. */
export class Particle extends PixiParticle {
  constructor(texture: Texture) {
    super({ texture, anchorX: 0.5, anchorY: 0.5 });
  }

  /** Degrees, clockwise. */
  get angle(): number {
    return (this.rotation * 180) / Math.PI;
  }
  set angle(value: number) {
    this.rotation = (value * Math.PI) / 180;
  }

  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
}

/** Many copies of one picture, drawn at once: each can move, turn, grow and fade in every frame at next to no cost. */
export class ParticleLayer extends Control {
  private readonly batch = new ParticleContainer({ dynamicProperties: { vertex: true, rotation: true, color: true } });
  private isFinished = false;

  constructor(private readonly texture: Texture) {
    super();
    this.addOwnNode(this.batch);
    Sheet.of(texture)?.join();
  }

  /** How many there are now. */
  get count(): number {
    return this.batch.particleChildren.length;
  }

  add(): Particle {
    const particle = new Particle(this.texture);
    this.batch.addParticle(particle);
    return particle;
  }

  remove(particle: Particle) {
    if (this.destroyed) return;
    this.batch.removeParticle(particle);
    this.leaveWhenDone();
  }

  /** No more will come: the layer goes with its last particle. */
  finish() {
    this.isFinished = true;
    this.leaveWhenDone();
  }

  override destroy() {
    if (!this.destroyed) Sheet.of(this.texture)?.leave();
    super.destroy();
  }

  private leaveWhenDone() {
    if (this.isFinished && this.count === 0) this.destroy();
  }
}
