import { MathUtils, Quaternion, Vector3 } from 'three';
import type { Clip, ModelNode, Track } from '../../pipeline/gltf/ModelNode';
import { type Triple, turned } from './Shape';

/** How far a node has left its place: turned in degrees, moved in units, scaled. */
export interface Move {
  turn?: Triple;
  move?: Triple;
  scale?: number | Triple;
}

/** A bare triple is a turn. */
export type Pose = Record<string, Triple | Move>;
/** The pose at a part of the clip's length, from 0 to 1. */
export type Motion = (t: number) => Pose;

const RATE = 30;

const EASINGS = {
  /** Starts and ends slowly. */
  smooth: (t: number) => t * t * (3 - 2 * t),
  linear: (t: number) => t,
  /** Speeds up: a fall, a blow. */
  in: (t: number) => t * t * t,
  /** Slows down: a throw's end. */
  out: (t: number) => 1 - (1 - t) ** 3,
  /** Swings past its end and comes back. */
  back: (t: number) => 1 + 2.2 * (t - 1) ** 3 + 1.2 * (t - 1) ** 2,
  /** Comes to rest like a spring. */
  spring: (t: number) => 1 - Math.cos(t * Math.PI * 3.5) * Math.exp(-5.5 * t),
  hold: (t: number) => (t < 1 ? 0 : 1),
} as const;
export type Easing = keyof typeof EASINGS;

/** Adds a clip to an animator; it moves the nodes below it, by name. */
export function clip(animator: ModelNode, name: string, seconds: number, motion: Motion, { loop = false } = {}) {
  const frames = Math.max(2, Math.round(seconds * RATE));
  const times = Array.from({ length: frames + 1 }, (_, i) => (i / frames) * seconds);
  const poses = times.map((_, i) => motion(i / frames));
  const below = animator.branch();
  const tracks = [...new Set(poses.flatMap((pose) => Object.keys(pose)))].flatMap((target): Track[] => {
    const rest = below.find((part) => part.name === target);
    if (!rest) throw new Error(`${animator.name}/${name} moves "${target}", which isn't there`);
    const moves = poses.map((pose) => asMove(pose[target] ?? {}));
    const has = (key: keyof Move) => moves.some((move) => move[key] !== undefined);
    const track = (property: Track['property'], read: (move: Move) => number[]) =>
      thinned({ node: target, property, times, values: moves.flatMap(read) });
    return [
      ...(has('turn')
        ? [
            track('rotation', ({ turn = [0, 0, 0] }) =>
              new Quaternion().multiplyQuaternions(rest.rotation, turned(turn)).toArray(),
            ),
          ]
        : []),
      ...(has('move')
        ? [track('translation', ({ move = [0, 0, 0] }) => new Vector3(...move).add(rest.position).toArray())]
        : []),
      ...(has('scale')
        ? [track('scale', ({ scale = 1 }) => new Vector3(...triple(scale)).multiply(rest.scale).toArray())]
        : []),
    ];
  });
  const made: Clip = { name, loop, tracks };
  animator.clips.push(made);
}

/**
 * A motion through poses: [part of the length, pose, easing on the way there]. A node that a pose leaves out goes on
 * to the next pose that names it; `{}` for a node is its own place.
 */
export function keyed(...keys: readonly (readonly [number, Pose, Easing?])[]): Motion {
  const targets = [...new Set(keys.flatMap(([, pose]) => Object.keys(pose)))];
  const lines = targets.map((target) => ({
    target,
    keys: keys
      .filter(([, pose]) => target in pose)
      .map(([time, pose, easing = 'smooth']) => ({ time, move: asMove(pose[target]), easing })),
  }));
  return (t) => Object.fromEntries(lines.map(({ target, keys: own }) => [target, between(own, t)]));
}

function between(keys: readonly { time: number; move: Move; easing: Easing }[], t: number): Move {
  const next = keys.findIndex(({ time }) => time > t);
  if (next < 0) return keys[keys.length - 1].move;
  const [from, to] = [keys[Math.max(0, next - 1)], keys[next]];
  const share = from === to ? 1 : EASINGS[to.easing]((t - from.time) / (to.time - from.time));
  return joined(from.move, to.move, (x, y) => MathUtils.lerp(x, y, share));
}

/** Several motions at once: turns and moves add up, scales multiply. */
export function together(...motions: readonly Motion[]): Motion {
  return (t) => {
    const sum: Record<string, Move> = {};
    for (const [target, part] of motions.flatMap((motion) => Object.entries(motion(t)))) {
      sum[target] = joined(sum[target] ?? {}, asMove(part), add, multiply);
    }
    return sum;
  };
}

const add = (x: number, y: number) => x + y;
const multiply = (x: number, y: number) => x * y;

/** One move out of two, number by number; what neither has stays out. */
function joined(a: Move, b: Move, join: typeof add, joinScales = join): Move {
  const each = (one: Triple, other: Triple, rule: typeof add): Triple => [
    rule(one[0], other[0]),
    rule(one[1], other[1]),
    rule(one[2], other[2]),
  ];
  return {
    ...((a.turn || b.turn) && { turn: each(a.turn ?? [0, 0, 0], b.turn ?? [0, 0, 0], join) }),
    ...((a.move || b.move) && { move: each(a.move ?? [0, 0, 0], b.move ?? [0, 0, 0], join) }),
    ...((a.scale || b.scale) && { scale: each(triple(a.scale ?? 1), triple(b.scale ?? 1), joinScales) }),
  };
}

/** Lets nodes come after the rest, by a part of the clip's length: loose things drag behind. */
export function trailing(motion: Motion, lags: Record<string, number>, { loop = false } = {}): Motion {
  return (t) => {
    const pose = motion(t);
    for (const [target, lag] of Object.entries(lags)) {
      const then = motion(loop ? (t - lag + 1) % 1 : Math.max(0, t - lag))[target];
      if (then) pose[target] = then;
    }
    return pose;
  };
}

/** The same turn for a left and a right part, mirrored. */
export function sides(name: string, [pitch, yaw, roll]: Triple): Pose {
  return { [`${name}_L`]: [pitch, yaw, roll], [`${name}_R`]: [pitch, -yaw, -roll] };
}

/** A wave for loops: `turns` full swings in the clip, begun `late` by a part of a swing. */
export function wave(t: number, turns = 1, late = 0): number {
  return Math.sin((t * turns - late) * Math.PI * 2);
}

function asMove(part: Triple | Move): Move {
  return isTriple(part) ? { turn: part } : part;
}

function isTriple(part: Triple | Move | number): part is Triple {
  return Array.isArray(part);
}

function triple(scale: number | Triple): Triple {
  return typeof scale === 'number' ? [scale, scale, scale] : scale;
}

/** Leaves out keys that lie on the straight line between their neighbours. */
function thinned({ node, property, times, values }: Track): Track {
  const size = values.length / times.length;
  const kept = [0];
  const fits = (from: number, to: number) => {
    for (let i = from + 1; i < to; i++) {
      const t = (times[i] - times[from]) / (times[to] - times[from]);
      for (let c = 0; c < size; c++) {
        const straight = MathUtils.lerp(values[from * size + c], values[to * size + c], t);
        if (Math.abs(straight - values[i * size + c]) > 0.0015) return false;
      }
    }
    return true;
  };
  while (kept[kept.length - 1] < times.length - 1) {
    const from = kept[kept.length - 1];
    let to = from + 1;
    while (to + 1 < times.length && fits(from, to + 1)) to++;
    kept.push(to);
  }
  const still =
    kept.length === 2 &&
    fits(0, 1) &&
    kept.every((i) => values.slice(i * size, (i + 1) * size).every((value, c) => Math.abs(value - values[c]) < 1e-6));
  const indices = still ? [0] : kept;
  return {
    node,
    property,
    times: indices.map((i) => Math.round(times[i] * 1e4) / 1e4),
    values: indices.flatMap((i) =>
      values.slice(i * size, (i + 1) * size).map((value) => Math.round(value * 1e5) / 1e5),
    ),
  };
}
