import { afterEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter } from '../../../tests/adapter';
import { SdkChannel } from '../../base/SdkChannel';
import type { DownloadCall, HostReplies } from './HostPlatform';

afterEach(clearStage);

const pack = (path: string) => /(subpkg|Resources)\d*/.exec(path)?.[0] ?? '';

/** A host with a folder of files; downloads and unpacking end when the test says so. */
function hostWithFiles(...present: string[]) {
  const folders = new Set(present.map((name) => `data/${name}/`));
  const downloads = new Map<string, DownloadCall & { report(progress: number | string): void }>();
  const unpacking = new Map<string, HostReplies>();
  const sdk = startAdapter(SdkChannel.WxSDK, {
    env: { USER_DATA_PATH: 'data' },
    downloadFile: (call) => {
      const download = { ...call, report(_: number | string) {} };
      downloads.set(pack(call.url), download);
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
      readdirSync: () => [...folders].map((path) => path.slice('data/'.length, -1)),
      rmdirSync: (path) => folders.delete(path.replace(/\/?$/, '/')),
      unlinkSync() {},
      unzip: (call) => unpacking.set(pack(call.zipFilePath), call),
    }),
  });
  const [done, progress, modal] = [vi.fn(), vi.fn(), vi.spyOn(sdk, 'showerrModal')];
  sdk.downunzip(done, progress);
  return { sdk, folders, downloads, unpacking, done, progress, modal };
}

test('only the missing pack is fetched, and counts once it is unpacked', () => {
  const { folders, downloads, unpacking, done } = hostWithFiles('Resources27', 'subpkg35', 'subpkg');
  expect([done.mock.calls, [...downloads.keys()]]).toEqual([[['Resources27']], ['subpkg36']]);
  expect([...folders]).toEqual(['data/Resources27/', 'data/subpkg35/']);
  downloads.get('subpkg36')?.success?.({ tempFilePath: 'tmp/subpkg36.zip', statusCode: 200 });
  expect(folders.has('data/subpkg36/')).toBe(false);
  unpacking.get('subpkg36')?.success?.({});
  expect(folders.has('data/subpkg36/')).toBe(true);
  expect(done.mock.calls).toEqual([['Resources27'], ['subpkg36']]);
});

test('progress is the mean of what is still under way', () => {
  const { downloads, progress } = hostWithFiles();
  downloads.get('subpkg36')?.report('60');
  downloads.get('subpkg36')?.success?.({ tempFilePath: 'tmp/subpkg36.zip' });
  downloads.get('Resources27')?.report(40);
  expect(progress.mock.calls).toEqual([[30], [40]]);
});

test('a page that says "not found" is no pack, and whatever still arrives after that is ignored', () => {
  const { folders, downloads, unpacking, done, modal } = hostWithFiles();
  downloads.get('Resources27')?.success?.({ tempFilePath: 'tmp/Resources27.zip' });
  downloads.get('subpkg36')?.success?.({ tempFilePath: 'tmp/subpkg36.zip', statusCode: 404 });
  expect(modal.mock.calls).toEqual([['subpkg36 下载失败']]);
  unpacking.get('Resources27')?.success?.({});
  expect([done.mock.calls, folders.size, modal.mock.calls.length]).toEqual([[], 0, 1]);
});
