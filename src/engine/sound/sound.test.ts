/*
 * Tests music and effects on fake audio classes whose clock and state are plain variables here.
 * `loadSounds` puts the fakes in place and loads the engine afresh; a test then plays something,
 * awaits `settled` so that loading gets through, and moves the clock with `hear`. Sources enter
 * `started` when they start and leave it when `hear` finds them ended, so that list shows what
 * plays.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/** Seconds that the device has played. */
let now = 0;
let state = 'running';
/** Of all files. */
let duration = 100;
/** Whether the device's clock stands, whatever its state says. */
let stands = false;
const started: Source[] = [];

class Param {
  value = 1;
  setValueAtTime = () => this;
  linearRampToValueAtTime = () => this;
  /**
   * Jumps to its goal at once, while the ramps leave `value` alone: no fade takes time here.
   */
  setTargetAtTime = (value: number) => {
    this.value = value;
    return this;
  };
  cancelScheduledValues = () => this;
}

class Node {
  readonly gain = new Param();
  constructor(readonly context: object) {}
  connect = (next: object) => next;
  disconnect() {}
}

class Source extends Node {
  from = 0;
  until = Number.POSITIVE_INFINITY;
  offset = 0;
  onended: (() => void) | null = null;

  constructor(
    context: object,
    readonly options: { buffer: { duration: number }; loop: boolean; playbackRate: number },
  ) {
    super(context);
  }

  start(when: number, offset = 0) {
    started.push(this);
    this.from = when;
    this.offset = offset;
    // Without a loop a source ends by itself after the file's length, whatever its offset or
    // playback rate.
    if (!this.options.loop) this.until = when + this.options.buffer.duration;
  }

  stop(when: number) {
    // The earlier end wins, so a late stop can't prolong a source.
    this.until = Math.min(this.until, when);
  }
}

class Context extends EventTarget {
  destination = {};
  /**
   * Read anew at each access, so a test can change the time under a context that already exists.
   */
  get currentTime() {
    return now;
  }
  get state() {
    return state;
  }
  decodeAudioData = async () => ({ duration });
  suspend = async () => {
    state = 'suspended';
  };
  resume = async () => {
    state = 'running';
    // Shows a test that `resume` was called even when the state already said running.
    stands = false;
    this.dispatchEvent(new Event('statechange'));
  };
}

/** Lets time pass, in steps short enough for whatever follows an end. */
function hear(seconds: number) {
  for (const end = now + seconds; now < end; ) {
    // `hear(1.2)` halts at 0.5, 1 and 1.2, so what an `onended` starts begins at most half a
    // second late.
    now = Math.min(end, now + 0.5);
    // `filter` makes a new list, so taking sources out of `started` doesn't disturb the loop.
    for (const source of started.filter((one) => one.until <= now)) {
      source.until = Number.POSITIVE_INFINITY;
      started.splice(started.indexOf(source), 1);
      source.onended?.();
    }
  }
}

/**
 * One scheduled for later doesn't count yet, and one whose end is exactly now no longer does.
 */
const heard = () => started.filter((one) => one.from <= now && one.until > now);

async function loadSounds() {
  // The engine builds its device while loading, so without fresh modules a test would go on with
  // the music and effects of the one before.
  vi.resetModules();
  for (const [name, stub] of Object.entries({
    AudioContext: Context,
    OfflineAudioContext: Context,
    GainNode: Node,
    DynamicsCompressorNode: Node,
    AudioBufferSourceNode: Source,
  }))
    vi.stubGlobal(name, stub);
  const { files } = await import('../io/Files');
  vi.spyOn(files, 'read').mockResolvedValue(new ArrayBuffer(1));
  return import('.');
}

/**
 * A timer fires only after the promises already waiting have run, which takes the mocked reading
 * and decoding through.
 */
const settled = () => new Promise((next) => setTimeout(next));

beforeEach(() => {
  started.length = 0;
  now = 0;
  state = 'running';
  duration = 100;
});

test('there is one music at a time, however fast it is switched', async () => {
  const { music } = await loadSounds();
  music.play('day.mp3');
  music.stop();
  music.play('night.mp3');
  music.play('day.mp3');
  music.play('day.mp3');
  await settled();
  expect(heard().length).toBe(1);
  music.stop();
  hear(0.5);
  expect(started.length).toBe(0);
});

test('music goes on where it stood, and another begins at its start', async () => {
  const { music } = await loadSounds();
  music.play('day.mp3');
  await settled();
  hear(130);
  music.stop();
  hear(60);
  music.play('day.mp3');
  await settled();
  // After 130 seconds a file of 100 stands at 30 in its second round; the 60 seconds of silence
  // don't count.
  expect(heard()[0]?.offset).toBeCloseTo(30);
  music.play('night.mp3');
  await settled();
  hear(0.5);
  expect(heard().map(({ offset }) => offset)).toEqual([0]);
});

test('the parts of a piece come in changing order, each in its time', async () => {
  const { music } = await loadSounds();
  music.play('day.mp3', { parts: 4 });
  await settled();
  hear(10);
  const places: number[] = [];
  for (let i = 0; i < 40; i++) {
    for (const { offset, from } of heard()) places.push(Math.round((offset + now - from) % 100));
    hear(25);
  }
  expect(places.length).toBe(40);
  // Four parts of 25 seconds, each looked at 10 seconds in: 0 + 10, 25 + 10 and so on.
  expect([...new Set(places)].sort()).toEqual([10, 35, 60, 85]);
  expect(places.some((place, i) => place === places[i + 1])).toBe(false);
});

test('the last part of a piece is a rest, which comes after two or three others', async () => {
  const { music } = await loadSounds();
  music.play('day.mp3', { parts: 5, hasRest: true });
  await settled();
  hear(10);
  let parts = '';
  for (let i = 0; i < 60; i++) {
    // The number of the 20-second part being played: 70 seconds give 3, and 4 is the rest.
    for (const { offset, from } of heard()) parts += Math.floor(((offset + now - from) % 100) / 20);
    hear(20);
  }
  // '0124134' gives '012', '13' and ''. The last row goes, since listening may have stopped in the
  // middle of it.
  const rows = parts.split('4').slice(0, -1);
  expect([...new Set(rows.map(({ length }) => length))].sort()).toEqual([2, 3]);
});

test('music steps back for a warning, falls silent for a fanfare, and returns when the last of them is over', async () => {
  duration = 2;
  const { music, sound } = await loadSounds();
  const giveWay = vi.spyOn(music, 'giveWay');
  sound.play('steps.mp3');
  sound.play('alarm.mp3', { isWarning: true });
  sound.play('fanfare.mp3', { isWarning: true, endsMusic: true });
  sound.play('pain.mp3', { isForemost: true });
  await settled();
  // Four sounds but three calls: the steps have no option set and leave the music alone.
  expect(giveWay.mock.calls).toEqual([
    [2, 0.5],
    [5, 0],
    [2, 0.63],
  ]);
});

test('what is short and comes late is dropped, unless it loops or warns', async () => {
  const { sound } = await loadSounds();
  const play = async (seconds: number, late: number, options = {}) => {
    duration = seconds;
    // The name holds all the arguments, so each call here loads a file of its own, with its own
    // duration.
    sound.play(`${seconds} ${late} ${JSON.stringify(options)}.mp3`, options);
    // Moves the clock while the file is still loading, which makes the sound late.
    now += late;
    await settled();
    return started.splice(0).length;
  };
  expect(await play(0.3, 0.1)).toBe(1);
  expect(await play(0.3, 0.2)).toBe(0);
  expect(await play(0.3, 0.2, { loops: 0 })).toBe(1);
  expect(await play(0.3, 0.2, { isWarning: true })).toBe(1);
  expect(await play(5, 0.2)).toBe(1);
});

test('of many hits at once four are heard, one after another and each at its own pitch', async () => {
  const { sound } = await loadSounds();
  for (let i = 0; i < 10; i++) sound.play('hit.mp3', { varies: true });
  sound.play('tap.mp3');
  await settled();
  const tap = started.pop();
  expect(tap?.options.playbackRate).toBe(1);
  // The fifth would begin at 0.16, beyond the limit of 3.5 gaps or 0.14 seconds, so it and the
  // rest are dropped.
  expect(started.map(({ from }) => Math.round(from * 1000))).toEqual([0, 40, 80, 120]);
  expect(new Set(started.map(({ options }) => options.playbackRate)).size).toBe(4);
  // A later one is always heard, and the first makes room for it.
  hear(1);
  sound.play('hit.mp3');
  await settled();
  hear(0.1);
  // The fifth voice ended the one begun at 0, whose fade is over by now.
  expect(heard().map(({ from }) => Math.round(from * 1000))).toEqual([40, 80, 120, 1000]);
});

test('an effect that was stopped before it came stays silent, others play on', async () => {
  const { sound } = await loadSounds();
  const ended = vi.fn();
  sound.play('a.mp3');
  sound.stop('a.mp3');
  sound.play('b.mp3', { loops: 0, onEnd: ended });
  sound.play('b.mp3');
  await settled();
  hear(0.1);
  expect(heard().length).toBe(2);
  sound.stop('b.mp3');
  hear(0.1);
  // Both voices of the file end, and the looping one reports it once.
  expect([started.length, ended.mock.calls.length]).toEqual([0, 1]);
});

test('before the first press effects are dropped, and music waits; the press itself is heard', async () => {
  state = 'suspended';
  const press = new EventTarget();
  vi.stubGlobal('addEventListener', press.addEventListener.bind(press));
  const { sound, music } = await loadSounds();
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  sound.play('a.mp3');
  music.play('day.mp3');
  await settled();
  expect(heard().length).toBe(1);
  // The effect was asked for at 0 and the press comes at 1000, too late for it; the click below
  // shares the press's moment and is heard.
  clock.mockReturnValue(1000);
  const wake = async () => {
    press.dispatchEvent(new Event('touchend'));
    await settled();
  };
  await wake();
  expect(heard().length).toBe(1);
  state = 'suspended';
  sound.play('click.mp3');
  await wake();
  expect(heard().length).toBe(2);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('sound that another app has stopped goes on when the page is seen again, but never before a press', async () => {
  const page = Object.assign(new EventTarget(), { hidden: false });
  vi.stubGlobal('document', page);
  await loadSounds();
  const look = async () => {
    // The clock stands though the state still says running, so the state alone wouldn't show that
    // a resume is needed.
    stands = true;
    page.dispatchEvent(new Event('visibilitychange'));
    await settled();
  };
  await look();
  expect([state, stands]).toEqual(['running', false]);
  state = 'suspended';
  await look();
  expect(state).toBe('suspended');
  vi.unstubAllGlobals();
});
