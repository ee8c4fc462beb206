import { files, type LocalStore, loader } from '../../engine';
import type { DownloadFolder } from './DownloadFolder';
import type { DownloadTask, HostPlatform } from './HostPlatform';
import { HostServices } from './HostServices';
import { PlatformStore, webStore } from './hostStores';
import { asFolder, PlatformFolder } from './PlatformFolder';

/** Texts by key, and the folder of downloaded files. */
export abstract class HostStorage extends HostServices {
  /** None in a browser, on app builds and where the host keeps no files. */
  protected folder: DownloadFolder | undefined;
  basePath = '';
  readonly DownloadTask = new Set<DownloadTask>();
  /** Downloads that began before the last clean-up are worth nothing. */
  protected cleanUps = 0;
  private localStore: LocalStore | undefined;

  /** Where all texts are kept, the saves too. */
  get Store(): LocalStore {
    this.localStore ??= this.openStore();
    return this.localStore;
  }

  protected openStore(): LocalStore {
    const platform = this.Getenv();
    return platform ? new PlatformStore(platform) : webStore();
  }

  GetStorage(key: string): string {
    return this.Store.getItem(key) ?? '';
  }

  SetStorage(key: string, text: string) {
    this.Store.setItem(key, text);
  }

  DelStorage(key: string) {
    this.Store.removeItem(key);
  }

  ClearStorage() {
    this.Store.clear();
  }

  /** Where downloaded data lies. In a browser and on app builds it came with the game. */
  GetbasePath(): string {
    const platform = this.Getenv();
    if (!platform) return loader.baseUrl;
    this.basePath ||= asFolder(platform.env?.USER_DATA_PATH ?? '');
    return this.basePath;
  }

  protected openFolder(platform: HostPlatform): DownloadFolder | undefined {
    const fs = platform.getFileSystemManager?.();
    return fs && new PlatformFolder(fs, this.GetbasePath());
  }

  /** Whether a path is there. App builds have no files of their own and answer whether the player has agreed. */
  access(path: string): boolean {
    if (this.bridge) return this.GetStorage('Privacy') === 'true';
    return this.Getenv() ? this.folder?.has(path) === true : true;
  }

  mkdir(path: string) {
    if (this.folder) this.folder.mkdir(path);
    else this.SetStorage('Privacy', 'true');
  }

  /** Deletes what lies in the download folder, or any other folder whole. */
  ReaddirSync(path: string) {
    this.folder?.empty(path);
  }

  /** The engine fetches what comes with the game and from the web; downloaded files only the host can read. */
  protected readDownloads() {
    const read = this.folder?.read;
    if (!read) return;
    const fetched = files.read;
    const folder = this.GetbasePath();
    files.read = (url, arrived) => (url.startsWith(folder) ? read(url) : fetched(url, arrived));
  }

  removeCacheFile(path: string) {
    this.folder?.removeCacheFile?.(path);
  }

  unlink(path: string) {
    this.folder?.unlink(path);
  }

  rmdir(path: string) {
    this.folder?.rmdir(path);
  }

  /** Ends every download; what still arrives of them is ignored. */
  abortTask() {
    this.cleanUps++;
    for (const task of this.DownloadTask) task.abort();
    this.DownloadTask.clear();
  }
}
