import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter } from '../../../tests/adapter';
import { SdkChannel } from '../../base/SdkChannel';
import { stage } from '../../engine';
import { PackTable } from '../tables/PackTable';
import { ErrModalUI } from '../ui/ErrModalUI';
import type { DownloadCall, HostReplies } from './HostPlatform';

const { subpkg, Resources } = PackTable;
const [SUBPKG, RESOURCES] = [subpkg.zips, Resources.zips];
/** What says that this pack is there. */
const MODELS = RESOURCES.map((zip) => `Resources/${zip}`);

beforeEach(() => {
  vi.useFakeTimers();
});

afterEach(() => {
  clearStage();
  vi.useRealTimers();
});

const zipOf = (path: string) => /\w+-\d/.exec(path)?.[0] ?? '';

/** A host with a folder of files; downloads and unpacking end when the test says so. */
function hostWithFiles(...present: string[]) {
  const folders = new Set(present.map((name) => `data/${name}/`));
  const asked: string[] = [];
  const downloads = new Map<string, DownloadCall & { report(progress: number | string): void }>();
  const unpacking = new Map<string, HostReplies>();
  const raise = { hide() {}, show() {} };
  const sdk = startAdapter(SdkChannel.WxSDK, {
    env: { USER_DATA_PATH: 'data' },
    onHide: (heard) => Object.assign(raise, { hide: heard }),
    onShow: (heard) => Object.assign(raise, { show: heard }),
    downloadFile: (call) => {
      const download = { ...call, report(_: number | string) {} };
      asked.push(zipOf(call.url));
      downloads.set(zipOf(call.url), download);
      return {
        abort() {},
        onProgressUpdate: (handler) => {
          download.report = (progress) => handler({ progress });
        },
      };
    },
    getFileSystemManager: () => ({
      accessSync: (path) => {
        if (!folders.has(path)) throw new Error(`no ${path}`);
      },
      mkdir: ({ dirPath }) => folders.add(dirPath),
      readdirSync: () => [...new Set([...folders].map((path) => path.split('/')[1]))],
      rmdirSync: (path) => {
        for (const folder of folders) if (folder.startsWith(path.replace(/\/?$/, '/'))) folders.delete(folder);
      },
      unlinkSync() {},
      unzip: (call) => unpacking.set(zipOf(call.zipFilePath), call),
    }),
  });
  const [done, progress] = [vi.fn(), vi.fn()];
  sdk.downunzip(done, progress);
  return {
    asked,
    done,
    progress,
    raise,
    folders: () => [...folders].map((path) => path.slice('data/'.length, -1)).sort(),
    report: (zip: string, percent: number | string) => downloads.get(zip)?.report(percent),
    arrive: async (zip: string, statusCode?: number) => {
      downloads.get(zip)?.success?.({ tempFilePath: `tmp/${zip}.zip`, statusCode });
      await vi.advanceTimersByTimeAsync(0);
    },
    fail: async (zip: string, ms = 0) => {
      downloads.get(zip)?.fail?.();
      await vi.advanceTimersByTimeAsync(ms);
    },
    unpack: async (zip: string, goesWell = true) => {
      const call = unpacking.get(zip);
      if (goesWell) call?.success?.({});
      else call?.fail?.();
      await vi.advanceTimersByTimeAsync(0);
    },
  };
}

const said = () => stage.views.flatMap((view) => (view instanceof ErrModalUI ? view.title.text : []));

test('only the missing pack is fetched, zip after zip, and what is unpacked of another version goes', async () => {
  const host = hostWithFiles(...MODELS, 'subpkg', ...SUBPKG.map((_, i) => `subpkg/subpkg1-${i + 1}`));
  expect([host.done.mock.calls, host.folders()]).toEqual([[[Resources.name]], MODELS]);
  for (const zip of SUBPKG) {
    expect(host.asked.at(-1)).toBe(zip);
    await host.arrive(zip);
    expect(host.done).toHaveBeenCalledTimes(1);
    await host.unpack(zip);
  }
  expect(host.asked).toEqual(SUBPKG);
  expect(host.done.mock.calls).toEqual([[Resources.name], [subpkg.name]]);
});

test('what an earlier run has unpacked stays, and counts as progress', async () => {
  const there = ['subpkg', ...SUBPKG.slice(0, 3).map((zip) => `subpkg/${zip}`)];
  const host = hostWithFiles(...there);
  expect([host.asked, host.folders()]).toEqual([[SUBPKG[3], RESOURCES[0]], there.sort()]);
  host.report(SUBPKG[3], '60');
  await host.arrive(SUBPKG[3]);
  host.report(RESOURCES[0], 40);
  expect(host.progress.mock.calls).toEqual([[51], [63]]);
});

test('a zip that fails is asked for thrice more, a second apart; then the player reads so, and nothing goes', async () => {
  const host = hostWithFiles(...MODELS, 'subpkg', `subpkg/${SUBPKG[0]}`);
  const there = host.folders();
  await host.fail(SUBPKG[1], 999);
  expect(host.asked).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(1);
  await host.arrive(SUBPKG[1], 404);
  await vi.advanceTimersByTimeAsync(1000);
  await host.fail(SUBPKG[1], 1000);
  expect([host.asked, said()]).toEqual([Array(4).fill(SUBPKG[1]), []]);
  await host.fail(SUBPKG[1]);
  expect([said(), host.folders()]).toEqual([[`${subpkg.name} 下载失败`], there]);
  // Whatever still comes after that is ignored.
  await host.arrive(SUBPKG[1]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([host.asked.length, host.done.mock.calls]).toEqual([4, [[Resources.name]]]);
});

test('however often the player leaves, the download goes on at the return', async () => {
  const host = hostWithFiles(...MODELS);
  for (let times = 1; times < 9; times++) {
    host.raise.hide();
    // Some phones tell the game of it only when they wake it.
    const isLate = times % 2 === 1;
    if (!isLate) await host.fail(SUBPKG[0], 60_000);
    expect(host.asked).toHaveLength(times);
    host.raise.show();
    if (isLate) await host.fail(SUBPKG[0]);
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect([host.asked.length, said()]).toEqual([9, []]);
});

test('a zip that cannot be unpacked takes all that was downloaded with it', async () => {
  const host = hostWithFiles(...MODELS, 'subpkg', `subpkg/${SUBPKG[0]}`);
  await host.arrive(SUBPKG[1]);
  await host.unpack(SUBPKG[1], false);
  expect([said(), host.folders()]).toEqual([[`${subpkg.name} 解压失败`], []]);
});
