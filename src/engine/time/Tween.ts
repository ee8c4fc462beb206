import { Ease, type EaseName } from './Ease';
import { timer } from './EngineTimer';
import { reportFault } from './reportFault';

/** The members of T that hold a number, or may. */
export type NumberMembers<T> = { [K in keyof T as number extends T[K] ? K : never]?: number };

export interface TweenOptions {
  ease?: EaseName;
  delay?: number;
  onUpdate?: () => void;
  onDone?: () => void;
}

interface Running extends TweenOptions {
  target: object;
  start: number;
  duration: number;
  tracks: { key: string; from: number; to: number }[] | null;
  ends: { key: string; to: number }[];
}

/** Moves numbers of an object to new values over game time. */
export class Tween {
  private static running: Running[] = [];

  static to<T extends object>(target: T, ends: NumberMembers<T>, duration: number, options: TweenOptions = {}) {
    Tween.running.push({
      ...options,
      target,
      duration,
      start: timer.now + (options.delay ?? 0),
      tracks: null,
      ends: Object.entries<number | undefined>(ends).flatMap(([key, to]) => (to === undefined ? [] : [{ key, to }])),
    });
    if (!timer.has(Tween, Tween.update)) timer.everyFrame(Tween, Tween.update);
  }

  /** Stops every tween of the target where it stands; their `onDone` is not called. */
  static clear(target: object) {
    Tween.running = Tween.running.filter((tween) => tween.target !== target);
  }

  static get count(): number {
    return Tween.running.length;
  }

  private static update() {
    for (const tween of Tween.running) {
      if (timer.now < tween.start || !Tween.running.includes(tween)) continue;
      Tween.move(tween);
    }
    if (Tween.running.length === 0) timer.clear(Tween, Tween.update);
  }

  private static move(tween: Running) {
    // The start values are those at the end of the delay; a cleared edge distance jumps to its end.
    tween.tracks ??= tween.ends.map(({ key, to }) => {
      const from: unknown = Reflect.get(tween.target, key);
      return { key, from: typeof from === 'number' ? from : to, to };
    });
    const t = tween.duration > 0 ? Math.min((timer.now - tween.start) / tween.duration, 1) : 1;
    const eased = t === 1 ? 1 : Ease[tween.ease ?? 'linear'](t);
    for (const { key, from, to } of tween.tracks) Reflect.set(tween.target, key, from + (to - from) * eased);
    if (t === 1) Tween.running = Tween.running.filter((other) => other !== tween);
    try {
      tween.onUpdate?.();
      if (t === 1) tween.onDone?.();
    } catch (fault) {
      reportFault(fault);
    }
  }
}
