import type { DownloadFolder } from './DownloadFolder';
import type { HostFiles, HostReplies } from './HostPlatform';

export const asFolder = (path: string) => (path.endsWith('/') ? path : `${path}/`);

/** Deleting what isn't there is no fault. */
export function attempt(act: () => void) {
  try {
    act();
  } catch (fault) {
    console.log('Nothing to delete', fault);
  }
}

/** The file system of most mini-game hosts. */
export class PlatformFolder implements DownloadFolder {
  constructor(
    private readonly fs: HostFiles,
    private readonly root: string,
  ) {}

  has(path: string): boolean {
    try {
      this.fs.accessSync(path);
      return true;
    } catch {
      return false;
    }
  }

  mkdir(path: string) {
    this.fs.mkdir({ dirPath: path });
  }

  empty(path: string) {
    if (path !== this.root) {
      this.rmdir(path);
      return;
    }
    attempt(() => {
      for (const name of this.fs.readdirSync(path)) {
        this.rmdir(asFolder(path) + name);
        this.unlink(asFolder(path) + name);
      }
    });
  }

  unlink(path: string) {
    attempt(() => this.fs.unlinkSync(path));
  }

  rmdir(path: string) {
    attempt(() => this.fs.rmdirSync(path, true));
  }

  removeCacheFile(path: string) {
    attempt(() => this.fs.removeSavedFile?.({ filePath: path }));
  }

  unzip(zipFilePath: string, targetPath: string, replies: HostReplies) {
    if (this.fs.unzip) this.fs.unzip({ zipFilePath, targetPath, ...replies });
    else replies.fail?.();
  }

  get read() {
    const { fs } = this;
    if (!fs.readFile) return undefined;
    return (path: string) =>
      new Promise<ArrayBuffer>((done, fail) => {
        const success = ({ data }: { data: string | ArrayBuffer }) =>
          typeof data === 'string' ? fail(new Error(`${path} came as a text`)) : done(data);
        fs.readFile?.({ filePath: path, success, fail });
      });
  }
}
