import { beforeEach, expect, test, vi } from 'vitest';

/** Seconds that the device has played. */
let now = 0;
let state = 'running';
const started: Source[] = [];

class Param {
  value = 1;
  setValueAtTime = () => this;
  linearRampToValueAtTime = () => this;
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
    if (!this.options.loop) this.until = when + this.options.buffer.duration;
  }

  stop(when: number) {
    this.until = Math.min(this.until, when);
  }
}

class Context {
  destination = {};
  get currentTime() {
    return now;
  }
  get state() {
    return state;
  }
  decodeAudioData = async () => ({ duration: 100 });
}

/** Lets time pass, in steps short enough for whatever follows an end. */
function hear(seconds: number) {
  for (const end = now + seconds; now < end; ) {
    now = Math.min(end, now + 0.5);
    for (const source of started.filter((one) => one.until <= now)) {
      source.until = Number.POSITIVE_INFINITY;
      started.splice(started.indexOf(source), 1);
      source.onended?.();
    }
  }
}

const heard = () => started.filter((one) => one.from <= now && one.until > now);

async function loadSounds() {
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

const settled = () => new Promise((next) => setTimeout(next));

beforeEach(() => {
  started.length = 0;
  now = 0;
  state = 'running';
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
  expect(heard()[0]?.offset).toBeCloseTo(30);
  music.play('night.mp3');
  await settled();
  hear(0.5);
  expect(heard().map(({ offset }) => offset)).toEqual([0]);
});

test('the parts of a piece come in changing order, each in its time', async () => {
  const { music } = await loadSounds();
  music.play('day.mp3', 4);
  await settled();
  hear(10);
  const places: number[] = [];
  for (let i = 0; i < 40; i++) {
    for (const { offset, from } of heard()) places.push(Math.round((offset + now - from) % 100));
    hear(25);
  }
  expect(places.length).toBe(40);
  expect([...new Set(places)].sort()).toEqual([10, 35, 60, 85]);
  expect(places.some((place, i) => place === places[i + 1])).toBe(false);
});

test('music steps back while a warning is heard', async () => {
  const { music, sound } = await loadSounds();
  const giveWay = vi.spyOn(music, 'giveWay');
  sound.play('steps.mp3');
  sound.play('alarm.mp3', { isWarning: true });
  await settled();
  expect(giveWay.mock.calls).toEqual([[100]]);
});

test('of many hits at once four are heard, one after another and each at its own pitch', async () => {
  const { sound } = await loadSounds();
  for (let i = 0; i < 10; i++) sound.play('hit.mp3', { varies: true });
  sound.play('tap.mp3');
  await settled();
  const tap = started.pop();
  expect(tap?.options.playbackRate).toBe(1);
  expect(started.map(({ from }) => Math.round(from * 1000))).toEqual([0, 40, 80, 120]);
  expect(new Set(started.map(({ options }) => options.playbackRate)).size).toBe(4);
  // A later one is always heard, and the first makes room for it.
  hear(1);
  sound.play('hit.mp3');
  await settled();
  hear(0.1);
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
  expect([started.length, ended.mock.calls.length]).toEqual([0, 1]);
});

test('before the first press effects are dropped, and music waits', async () => {
  state = 'suspended';
  const { sound, music } = await loadSounds();
  sound.play('a.mp3');
  music.play('day.mp3');
  await settled();
  expect(heard().length).toBe(1);
});
