import { Ease, type EaseName, reportFault, timer } from '../time';
import type { Control } from './Control';

export type KeyValue = number | string | boolean | null;

export interface Key {
  frame: number;
  value: KeyValue;
  /** How it goes on to the next key; null: not at all, until the next key's frame. */
  ease: EaseName | null;
}

/** Keys that run into each other, evenly unless a key names another way to the next. */
export function keys(...list: [frame: number, value: KeyValue, ease?: EaseName][]): Key[] {
  return list.map(([frame, value, ease = 'linear']) => ({ frame, value, ease }));
}

/** Keys that hold until the next. */
export function jumps(...list: [frame: number, value: KeyValue][]): Key[] {
  return list.map(([frame, value]) => ({ frame, value, ease: null }));
}

export interface Track {
  target: Control;
  property: string;
  keys: readonly Key[];
}

const COLOR = /^#[0-9a-f]{6}$/i;
const channel = (color: string, index: number) => Number.parseInt(color.slice(1 + index * 2, 3 + index * 2), 16);

function between(from: KeyValue, to: KeyValue, t: number): KeyValue {
  if (typeof from === 'number' && typeof to === 'number') return from + (to - from) * t;
  if (typeof from === 'string' && typeof to === 'string' && COLOR.test(from) && COLOR.test(to)) {
    const mixed = [0, 1, 2].map((i) => Math.round(channel(from, i) + (channel(to, i) - channel(from, i)) * t));
    return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
  }
  return from;
}

/** Moves properties of a layout's controls along their keys, in game time. */
export class Timeline {
  /** Called when a run that doesn't loop has ended; the last values stay. */
  onComplete: (() => void) | null = null;
  private readonly length: number;
  private startTime = 0;
  private startFrame = 0;
  private loops = false;
  private playing = false;

  constructor(
    private readonly tracks: readonly Track[],
    private readonly frameRate: number,
  ) {
    this.length = Math.max(0, ...tracks.flatMap((track) => track.keys.map((key) => key.frame)));
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  /** Starts at a frame, also when it is already playing. */
  play(from = 0, loop = false) {
    this.startTime = timer.now;
    this.startFrame = from;
    this.loops = loop;
    this.playing = true;
    this.show(from);
    timer.everyFrame(this, this.advance);
  }

  /** Leaves everything as it is now. */
  stop() {
    this.playing = false;
    timer.clear(this);
  }

  private advance() {
    // Game time adds up with small errors; a frame that is all but reached counts.
    const frame = this.startFrame + ((timer.now - this.startTime) * this.frameRate) / 1000 + 0.001;
    if (frame < this.length) {
      this.show(frame);
    } else if (this.loops && this.length > 0) {
      this.show(frame % this.length);
    } else {
      this.show(this.length);
      this.stop();
      try {
        this.onComplete?.();
      } catch (fault) {
        reportFault(fault);
      }
    }
  }

  private show(frame: number) {
    for (const { target, property, keys } of this.tracks) {
      if (!target.destroyed) Reflect.set(target, property, this.valueAt(keys, frame));
    }
  }

  private valueAt(keys: readonly Key[], frame: number): KeyValue {
    let index = 0;
    while (index + 1 < keys.length && keys[index + 1].frame <= frame) index++;
    const key = keys[index];
    const next = keys[index + 1];
    if (!next || key.ease === null || frame <= key.frame) return key.value;
    return between(key.value, next.value, Ease[key.ease]((frame - key.frame) / (next.frame - key.frame)));
  }
}
