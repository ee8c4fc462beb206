import { afterEach, expect, test, vi } from 'vitest';
import { soon } from '../../../tests/soon';
import { files } from '../io/Files';
import { loader } from '../io/Loader';
import { Control, Image, pictures, stage } from '.';
import { asContainer } from './DisplayNode';
import { Tone } from './Tone';

afterEach(() => vi.restoreAllMocks());

const isDrawn = (image: Image) => {
  Control.settle();
  return asContainer(image).children.some(({ renderable }) => renderable);
};

test('a picture comes from its atlas, or is a file of its own, and shows as soon as it is there', async () => {
  vi.spyOn(files, 'readText').mockImplementation(async (url) => {
    if (url !== 'subpkg/atlases.json') throw new Error(`${url}: 404`);
    return JSON.stringify([
      {
        pictures: ['icon_0.png'],
        resolution: 1.5,
        frames: { 'subpkg/icon/tool/axe.png': { page: 0, x: 10, y: 20, w: 96, h: 50 } },
      },
    ]);
  });
  const read = vi.spyOn(pictures, 'readPicture');
  const axe = stage.addChild(new Image('subpkg/icon/tool/axe.png'));
  const big = new Image('subpkg/icon/big.png');
  const changed = new Image('subpkg/icon/changed.png');
  changed.skin = '';
  expect([axe.width, axe.height, isDrawn(axe)]).toEqual([0, 0, false]);
  await soon(() => expect([axe.width, axe.height, big.width]).toEqual([64, 33, 100]));
  await soon(() => expect(pictures.has('subpkg/icon/changed.png')).toBe(true));
  expect([isDrawn(axe), changed.width, isDrawn(changed)]).toEqual([true, 0, false]);
  expect(read.mock.calls.map(([url]) => url).sort()).toEqual([
    'subpkg/icon/big.png',
    'subpkg/icon/changed.png',
    'subpkg/icon_0.png',
  ]);
  expect(pictures.get('subpkg/icon/tool/axe.png')?.frame).toMatchObject({ x: 10, y: 20 });
});

test('a sheet stays open for a hidden picture, and can be closed when it is gone', async () => {
  const path = 'subpkg/icon/tool/axe.png';
  const [axe] = stage.views;
  axe.visible = false;
  pictures.close([path]);
  expect(pictures.has(path)).toBe(true);
  axe.destroy();
  pictures.close([path]);
  expect([pictures.has(path), pictures.isAtHand(path)]).toEqual([false, true]);
  const next = stage.addChild(new Image(path));
  await soon(() => expect(isDrawn(next)).toBe(true));
});

test('a missing picture fails its batch and leaves the rest', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const read = pictures.readPicture;
  vi.spyOn(pictures, 'readPicture').mockImplementation((url) =>
    url.includes('lost') ? Promise.reject(new Error('404')) : read(url),
  );
  const progress: number[] = [];
  const ok = await new Promise((done) => {
    loader.load(['GameLoading/lost.png', 'GameLoading/bar.png'], done, (fraction) => progress.push(fraction));
  });
  expect([ok, progress, pictures.has('GameLoading/bar.png')]).toEqual([false, [0.5, 1], true]);
});

test('what the network failed to bring is asked for again with the next picture', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const lost = new Error('offline');
  const atlas = {
    pictures: ['map_0.png'],
    resolution: 1,
    frames: { 'subpkg/map/sun.png': { page: 0, x: 0, y: 0, w: 8, h: 8 } },
  };
  vi.spyOn(files, 'readText')
    .mockRejectedValueOnce(lost)
    .mockResolvedValue(JSON.stringify([atlas]));
  vi.spyOn(pictures, 'readPicture').mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  const tries = [];
  for (let i = 0; i < 3; i++) tries.push(await loader.loadOne('subpkg/map/sun.png'));
  expect(tries).toEqual([false, false, true]);
});

test('tones change pixels and can follow each other', () => {
  const swap = new Tone([0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1, 0, 10, 0, 0, 0, 1, 0]);
  const pixels = new Uint8ClampedArray([200, 100, 50, 255, 9, 9, 9, 0]);
  swap.apply(pixels);
  expect([...pixels]).toEqual([100, 200, 60, 255, 9, 9, 9, 0]);
  const both = new Uint8ClampedArray([200, 100, 50, 255]);
  swap.before(Tone.GRAY).apply(both);
  Tone.GRAY.apply(pixels);
  expect(both[0]).toBe(pixels[0]);
});
