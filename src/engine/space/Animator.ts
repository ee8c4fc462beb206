import { Quaternion } from 'three';
import type { Node3D } from './Node3D';
import { NodePart } from './NodePart';
import type { Scene3D } from './Scene3D';

/** How one property of a node changes over time. */
export interface Track {
  /** Which of the animator's targets moves. */
  target: number;
  property: 'position' | 'quaternion' | 'scale';
  times: Float32Array;
  values: Float32Array;
  stepped: boolean;
}

export interface Clip {
  name: string;
  loop: boolean;
  /** In seconds. */
  duration: number;
  tracks: Track[];
}

/** A new clip is mixed in over this many seconds, so that limbs don't jump. */
const MIX = 0.1;
const turn = new Quaternion();
const nextTurn = new Quaternion();

/** Plays the clips of a model. The first one starts by itself. */
export class Animator extends NodePart {
  speed = 1;

  private current: Clip | null = null;
  private time = 0;
  private playing = false;
  private sinceStart = Number.POSITIVE_INFINITY;

  constructor(
    node: Node3D,
    private readonly clips: readonly Clip[],
    private readonly targets: readonly Node3D[],
  ) {
    super(node);
  }

  hasClip(clip: string): boolean {
    return this.clips.some(({ name }) => name === clip);
  }

  /** Name of the clip played last, '' before any. */
  get clip(): string {
    return this.current?.name ?? '';
  }

  /** 1 is the clip's end; a loop runs on past it, a clip that plays once stays there. */
  get normalizedTime(): number {
    return this.current ? this.time / this.current.duration : 0;
  }

  /** Starts a clip, also the one that is running, from a fraction of its length. */
  play(clip: string, normalizedStart = 0) {
    const found = this.clips.find(({ name }) => name === clip);
    if (!found) {
      console.error(`${this.node.name} has no clip ${clip}`);
      return;
    }
    this.sinceStart = this.current && this.current !== found ? 0 : Number.POSITIVE_INFINITY;
    this.current = found;
    this.time = normalizedStart * found.duration;
    this.playing = true;
    this.pose();
  }

  restart() {
    if (this.current) this.play(this.current.name);
  }

  /** Stands still in the pose of this moment. */
  stop() {
    this.playing = false;
  }

  override enter(scene: Scene3D) {
    scene.animators.add(this);
    if (!this.current && this.clips.length > 0) this.play(this.clips[0].name);
  }

  override leave(scene: Scene3D) {
    scene.animators.delete(this);
  }

  advance(seconds: number) {
    const { current } = this;
    if (!current || !this.playing) return;
    this.time += seconds * this.speed;
    this.sinceStart += seconds;
    if (!current.loop && this.time >= current.duration) {
      this.time = current.duration;
      if (this.sinceStart > MIX) this.playing = false;
    }
    this.pose();
  }

  override copyTo(copy: Node3D, copies: ReadonlyMap<Node3D, Node3D>) {
    const targets = this.targets.map((target) => copies.get(target) ?? target);
    copy.addPart(new Animator(copy, this.clips, targets));
  }

  private pose() {
    const { current, targets } = this;
    if (!current) return;
    const { duration, loop } = current;
    const time = loop ? ((this.time % duration) + duration) % duration : Math.min(this.time, duration);
    const share = this.sinceStart < MIX ? 0.25 + 0.75 * (this.sinceStart / MIX) : 1;
    for (const track of current.tracks) {
      const node = targets[track.target];
      if (node && !node.destroyed) poseNode(node, track, time, share);
    }
  }
}

function poseNode(node: Node3D, { property, times, values, stepped }: Track, time: number, share: number) {
  const next = firstAfter(times, time);
  const from = Math.max(next - 1, 0);
  const to = Math.min(next, times.length - 1);
  const t = stepped || from === to ? 0 : (time - times[from]) / (times[to] - times[from]);
  if (property === 'quaternion') {
    turn.fromArray(values, from * 4);
    if (t > 0) turn.slerp(nextTurn.fromArray(values, to * 4), t);
    if (share < 1) node.quaternion.slerp(turn, share);
    else node.quaternion.copy(turn);
    return;
  }
  const vector = node[property];
  const a = from * 3;
  const b = to * 3;
  const x = values[a] + (values[b] - values[a]) * t;
  const y = values[a + 1] + (values[b + 1] - values[a + 1]) * t;
  const z = values[a + 2] + (values[b + 2] - values[a + 2]) * t;
  vector.set(vector.x + (x - vector.x) * share, vector.y + (y - vector.y) * share, vector.z + (z - vector.z) * share);
}

/** Index of the first time later than this one. */
function firstAfter(times: Float32Array, time: number): number {
  let low = 0;
  let high = times.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (times[middle] > time) high = middle;
    else low = middle + 1;
  }
  return low;
}
