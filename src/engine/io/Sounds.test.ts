import { beforeEach, expect, test, vi } from 'vitest';

/** The sources that play. */
const playing = new Set<object>();
let state = 'running';

class Source {
  buffer: unknown;
  loop = false;
  onended = () => {};
  connect = (next: object) => next;
  start() {
    playing.add(this);
  }
  stop() {
    if (playing.delete(this)) this.onended();
  }
}

class Context {
  destination = {};
  currentTime = 0;
  get state() {
    return state;
  }
  createGain = () => ({ gain: { value: 1 }, connect: (next: object) => next, disconnect: () => {} });
  createBufferSource = () => new Source();
  decodeAudioData = async () => ({ duration: 1 });
}

async function loadSounds() {
  vi.resetModules();
  vi.stubGlobal('AudioContext', Context);
  const { files } = await import('./Files');
  vi.spyOn(files, 'read').mockResolvedValue(new ArrayBuffer(1));
  return import('./Sounds');
}

const settled = () => new Promise((next) => setTimeout(next));

beforeEach(() => {
  playing.clear();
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
  expect(playing.size).toBe(1);
  music.stop();
  expect(playing.size).toBe(0);
});

test('an effect that was stopped before it came stays silent, others play on', async () => {
  const { sound } = await loadSounds();
  const ended = vi.fn();
  sound.play('a.mp3');
  sound.stop('a.mp3');
  sound.play('b.mp3', { loops: 0, onEnd: ended });
  sound.play('b.mp3');
  await settled();
  expect(playing.size).toBe(2);
  sound.stop('b.mp3');
  expect([playing.size, ended.mock.calls.length]).toEqual([0, 1]);
});

test('before the first press effects are dropped, and music waits', async () => {
  state = 'suspended';
  const { sound, music } = await loadSounds();
  sound.play('a.mp3');
  music.play('day.mp3');
  await settled();
  expect(playing.size).toBe(1);
});
