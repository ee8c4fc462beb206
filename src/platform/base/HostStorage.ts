import { SdkChannel } from '../../base/SdkChannel';
import { files, type LocalStore, loader } from '../../engine';
import type { DownloadTask, HostFiles } from './HostPlatform';
import { HostServices } from './HostServices';
import { PlatformStore, VivoStore, webStore } from './hostStores';

const WEB_STORAGE = [SdkChannel.OPPOSDK, SdkChannel.HuaWeiSDK, SdkChannel.MeizuSDK];
const FOLDER_OF_VIVO = 'internal://files/';

const asFolder = (path: string) => (path.endsWith('/') ? path : `${path}/`);

/** Deleting what isn't there is no fault. */
function attempt(act: () => void) {
  try {
    act();
  } catch (fault) {
    console.log('Nothing to delete', fault);
  }
}

/** Texts by key, and the folder of downloaded files. */
export abstract class HostStorage extends HostServices {
  /** The host's file system. */
  fs: HostFiles | undefined;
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

  private openStore(): LocalStore {
    const platform = this.Getenv();
    if (!platform || this.isOn(...WEB_STORAGE)) return webStore();
    return this.isOn(SdkChannel.VivoSDK) ? new VivoStore(platform) : new PlatformStore(platform);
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
    this.basePath ||= this.isOn(SdkChannel.VivoSDK) ? FOLDER_OF_VIVO : asFolder(platform.env?.USER_DATA_PATH ?? '');
    return this.basePath;
  }

  /** Whether a path is there. App builds have no files of their own and answer whether the player has agreed. */
  access(path: string): boolean {
    if (this.bridge) return this.GetStorage('Privacy') === 'true';
    const platform = this.Getenv();
    if (!platform) return true;
    if (this.isOn(SdkChannel.VivoSDK)) return platform.accessFile?.({ uri: path }) === 'true';
    if (!this.fs) return false;
    try {
      this.fs.accessSync(path);
      return true;
    } catch {
      return false;
    }
  }

  mkdir(path: string) {
    if (this.isOn(SdkChannel.VivoSDK)) this.Getenv()?.mkdir?.({ uri: path });
    else if (this.fs) this.fs.mkdir({ dirPath: path });
    else this.SetStorage('Privacy', 'true');
  }

  /** Deletes what lies in the download folder, or any other folder whole. */
  ReaddirSync(path: string) {
    if (this.isOn(SdkChannel.VivoSDK)) {
      this.emptyOnVivo(path);
      return;
    }
    const { fs } = this;
    if (!fs) return;
    if (path !== this.GetbasePath()) {
      this.rmdir(path);
      return;
    }
    attempt(() => {
      for (const name of fs.readdirSync(path)) {
        this.rmdir(asFolder(path) + name);
        this.unlink(asFolder(path) + name);
      }
    });
  }

  private emptyOnVivo(path: string) {
    this.Getenv()?.listFiles?.({
      uri: path,
      success: ({ fileList }) => {
        for (const { uri, type } of fileList) {
          if (type === 'dir') this.rmdir(uri);
          else this.unlink(uri);
        }
      },
    });
  }

  /** The engine fetches what comes with the game and from the web; downloaded files only the host can read. */
  protected readDownloads() {
    const fetched = files.read;
    const folder = this.GetbasePath();
    files.read = (url, arrived) => (url.startsWith(folder) ? this.readFile(url) : fetched(url, arrived));
  }

  private readFile(path: string): Promise<ArrayBuffer> {
    return new Promise((success, fail) => {
      if (this.isOn(SdkChannel.VivoSDK)) {
        this.Getenv()?.readArrayBuffer?.({ uri: path, success: ({ buffer }) => success(buffer), fail });
      } else {
        const read = ({ data }: { data: string | ArrayBuffer }) =>
          typeof data === 'string' ? fail(new Error(`${path} came as a text`)) : success(data);
        this.fs?.readFile?.({ filePath: path, success: read, fail });
      }
    });
  }

  removeCacheFile(path: string) {
    attempt(() => this.fs?.removeSavedFile?.({ filePath: path }));
  }

  unlink(path: string) {
    attempt(() => {
      if (this.isOn(SdkChannel.VivoSDK)) this.Getenv()?.deleteFile?.({ uri: path });
      else this.fs?.unlinkSync(path);
    });
  }

  rmdir(path: string) {
    attempt(() => {
      if (this.isOn(SdkChannel.VivoSDK)) this.Getenv()?.rmdir?.({ uri: path, recursive: true });
      else this.fs?.rmdirSync(path, true);
    });
  }

  /** Ends every download; what still arrives of them is ignored. */
  abortTask() {
    this.cleanUps++;
    for (const task of this.DownloadTask) task.abort();
    this.DownloadTask.clear();
  }
}
