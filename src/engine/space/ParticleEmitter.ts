import { Color, Quaternion, Vector3 } from 'three';
import type { Node3D } from './Node3D';
import { NodePart } from './NodePart';
import type { Scene3D } from './Scene3D';

export const PARTICLE_SHAPES = ['soft', 'spark', 'ring', 'smoke', 'flame', 'star', 'shard'] as const;

type Range = readonly [number, number];

/** What comes out of a node; angles in degrees, times in seconds. */
export interface ParticleOptions {
  rate: number;
  burst: number;
  duration: number;
  loop: boolean;
  life: Range;
  speed: Range;
  /** Half angle of the cone around the node's +y; 180 is all ways. */
  spread: number;
  radius: number;
  gravity: number;
  drag: number;
  size: Range;
  sizeJitter: number;
  spin: number;
  colors: readonly (readonly number[])[];
  shape: (typeof PARTICLE_SHAPES)[number];
  blend: 'add' | 'normal';
  stretch: number;
  max: number;
  delay: number;
  /** They move with the node; else they fly on by themselves. */
  follows: boolean;
  /** They are seen this far behind their place: a light around a solid thing doesn't cut into it. Below 0: before. */
  behind: number;
}

const DEFAULTS: ParticleOptions = {
  rate: 0,
  burst: 0,
  duration: 1,
  loop: false,
  life: [0.5, 1],
  speed: [1, 1],
  spread: 180,
  radius: 0,
  gravity: 0,
  drag: 0,
  size: [0.2, 0],
  sizeJitter: 0,
  spin: 0,
  colors: [[1, 1, 1, 1]],
  shape: 'soft',
  blend: 'add',
  stretch: 0,
  max: 200,
  delay: 0,
  follows: false,
  behind: 0,
};

export interface Particle {
  position: Vector3;
  velocity: Vector3;
  age: number;
  life: number;
  scale: number;
  angle: number;
  spin: number;
}

const between = ([from, to]: Range) => from + (to - from) * Math.random();
const place = new Vector3();
const turn = new Quaternion();
const size = new Vector3();
const drift = new Vector3();

/** Throws particles from its node. */
export class ParticleEmitter extends NodePart {
  readonly options: ParticleOptions;
  /** The colours in the renderer's own space, with their alpha. */
  readonly colors: readonly (readonly number[])[];
  readonly alive: Particle[] = [];
  private readonly spare: Particle[] = [];
  /** Where the node last was, for particles that follow it. */
  private readonly lastPlace = new Vector3();
  private time = 0;
  private owed = 0;

  constructor(
    node: Node3D,
    private readonly given: Partial<ParticleOptions>,
  ) {
    super(node);
    this.options = { ...DEFAULTS, ...given };
    this.colors = this.options.colors.map(([r = 1, g = 1, b = 1, a = 1]) => {
      const color = new Color().setRGB(r, g, b, 'srgb');
      return [color.r, color.g, color.b, a];
    });
  }

  /** Begins as if the effect had just been made. */
  restart() {
    this.spare.push(...this.alive);
    this.alive.length = 0;
    this.time = -this.options.delay;
    this.owed = this.options.burst;
  }

  override enter(scene: Scene3D) {
    scene.emitters.add(this);
    this.restart();
  }

  override leave(scene: Scene3D) {
    scene.emitters.delete(this);
  }

  advance(seconds: number) {
    this.fly(seconds);
    const { rate, duration, loop, burst, max, follows } = this.options;
    if (follows) this.carryAlong();
    this.time += seconds;
    if (this.time < 0) return;
    if (this.time < duration) this.owed += rate * seconds;
    else if (loop) {
      this.time -= duration;
      this.owed += burst + rate * seconds;
    }
    const count = Math.min(Math.floor(this.owed), max - this.alive.length);
    this.owed -= Math.floor(this.owed);
    if (count <= 0) return;
    this.node.worldMatrix().decompose(place, turn, size);
    for (let i = 0; i < count; i++) this.throwOne();
  }

  override copyTo(copy: Node3D) {
    copy.addPart(new ParticleEmitter(copy, this.given));
  }

  private fly(seconds: number) {
    const { alive, options } = this;
    const slower = Math.max(0, 1 - options.drag * seconds);
    for (let i = alive.length - 1; i >= 0; i--) {
      const particle = alive[i];
      particle.age += seconds;
      if (particle.age >= particle.life) {
        this.spare.push(particle);
        alive[i] = alive[alive.length - 1];
        alive.pop();
        continue;
      }
      particle.velocity.y += options.gravity * seconds;
      particle.velocity.multiplyScalar(slower);
      particle.position.addScaledVector(particle.velocity, seconds);
      particle.angle += particle.spin * seconds;
    }
  }

  private carryAlong() {
    this.node.getWorldPosition(place);
    drift.subVectors(place, this.lastPlace);
    this.lastPlace.copy(place);
    for (const { position } of this.alive) position.add(drift);
  }

  private throwOne() {
    const { options } = this;
    const particle = this.spare.pop() ?? {
      position: new Vector3(),
      velocity: new Vector3(),
      age: 0,
      life: 1,
      scale: 1,
      angle: 0,
      spin: 0,
    };
    const { position, velocity } = particle;
    const scale = (size.x + size.y + size.z) / 3;
    position.randomDirection().multiplyScalar(options.radius * scale * Math.cbrt(Math.random()));
    position.add(place);
    // Even over the cap of the sphere that the cone cuts out.
    const y = 1 - Math.random() * (1 - Math.cos((options.spread * Math.PI) / 180));
    const around = Math.random() * Math.PI * 2;
    const flat = Math.sqrt(Math.max(0, 1 - y * y));
    velocity.set(flat * Math.cos(around), y, flat * Math.sin(around)).applyQuaternion(turn);
    velocity.multiplyScalar(between(options.speed) * scale);
    particle.age = 0;
    particle.life = between(options.life);
    particle.scale = scale * (1 + (Math.random() * 2 - 1) * options.sizeJitter);
    particle.angle = options.stretch > 0 ? 0 : Math.random() * Math.PI * 2;
    particle.spin = (options.spin * Math.PI * (Math.random() < 0.5 ? -1 : 1)) / 180;
    this.alive.push(particle);
  }
}
