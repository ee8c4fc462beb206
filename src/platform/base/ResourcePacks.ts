import { BuildConfig } from '../../base/BuildConfig';
import { SdkChannel } from '../../base/SdkChannel';
import { EventReports } from './EventReports';
import type { DownloadCall, DownloadTask } from './HostPlatform';

const CONTENT_FOLDERS = ['Resources', 'subpkg'];

/** The two packs with all pictures, sounds and models: fetched and unpacked once for each version. */
export abstract class ResourcePacks extends EventReports {
  protected DownCompleted: ((name: string) => void) | undefined;
  protected DownProgress: ((percent: number) => void) | undefined;

  /** `done` hears the name of each pack that is there; `progress` the mean of the downloads under way. */
  downunzip(done: (name: string) => void, progress: (percent: number) => void) {
    this.DownCompleted = done;
    this.DownProgress = progress;
    this.DownS();
    this.DownR();
  }

  DownS() {
    this.fetchPack(`subpkg${BuildConfig.subpkgVersion}`);
  }

  DownR() {
    this.fetchPack(`Resources${BuildConfig.ResourcesVersion}`);
  }

  private fetchPack(name: string) {
    if (this.access(`${this.GetbasePath()}${name}/`)) this.DownCheckEnd(name);
    else this.DownloadFile(name);
  }

  /** The host's way to fetch a file. */
  downloadFile(): ((call: DownloadCall) => DownloadTask) | undefined {
    const platform = this.Getenv();
    const download = this.isOn(SdkChannel.VivoSDK) ? platform?.download : platform?.downloadFile;
    return download?.bind(platform);
  }

  DownloadFile(name: string) {
    const download = this.downloadFile();
    const fail = () => this.showerrModal(`${name} 下载失败`);
    if (!download) {
      fail();
      return;
    }
    for (const folder of CONTENT_FOLDERS) {
      if (name.includes(folder)) this.ReaddirSync(`${this.GetbasePath()}${folder}/`);
    }
    const { cleanUps } = this;
    const isCurrent = () => cleanUps === this.cleanUps;
    const task = download({
      url: `${BuildConfig.zipUrlR}${name}.zip`,
      success: ({ tempFilePath, statusCode = 200 }) => {
        if (!isCurrent()) return;
        this.DownloadTask.delete(task);
        if (statusCode >= 200 && statusCode < 300) this.unzip(tempFilePath, name);
        else fail();
      },
      fail: () => {
        if (isCurrent()) fail();
      },
    });
    this.followDownload(this.DownloadTask, task, task);
  }

  /** Tells how far all downloads are whenever one gets on, until it is taken off the list. */
  protected followDownload<Key>(list: Map<Key, number>, key: Key, task: Pick<DownloadTask, 'onProgressUpdate'>) {
    list.set(key, 0);
    task.onProgressUpdate(({ progress }) => {
      if (!list.has(key)) return;
      list.set(key, Number.parseInt(String(progress), 10) || 0);
      const percents = [...list.values()];
      this.DownProgress?.(Math.round(percents.reduce((sum, percent) => sum + percent, 0) / percents.length));
    });
  }

  unzip(zip: string, name: string) {
    const { cleanUps } = this;
    const isCurrent = () => cleanUps === this.cleanUps;
    const success = () => {
      if (isCurrent()) this.DownCheckEnd(name);
      this.removeCacheFile(zip);
      this.unlink(zip);
    };
    const fail = () => {
      if (isCurrent()) this.showerrModal(`${name} 解压失败`);
    };
    const platform = this.Getenv();
    const targetPath = this.GetbasePath();
    if (this.isOn(SdkChannel.VivoSDK) && platform?.unzipFile) {
      platform.unzipFile({ srcUri: zip, dstUri: targetPath, success, fail });
    } else if (this.fs?.unzip) this.fs.unzip({ zipFilePath: zip, targetPath, success, fail });
    else fail();
  }

  /** The empty folder says that all of the pack is there. */
  DownCheckEnd(name: string) {
    this.mkdir(`${this.GetbasePath()}${name}/`);
    this.DownCompleted?.(name);
  }
}
