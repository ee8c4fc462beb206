import type { DownloadFolder } from '../base/DownloadFolder';
import type { HostPlatform, HostReplies } from '../base/HostPlatform';
import { attempt } from '../base/PlatformFolder';

/** Vivo's files, which have calls of their own. */
export class VivoFolder implements DownloadFolder {
  constructor(private readonly platform: HostPlatform) {}

  has(path: string): boolean {
    return this.platform.accessFile?.({ uri: path }) === 'true';
  }

  mkdir(path: string) {
    this.platform.mkdir?.({ uri: path });
  }

  empty(path: string) {
    this.platform.listFiles?.({
      uri: path,
      success: ({ fileList }) => {
        for (const { uri, type } of fileList) {
          if (type === 'dir') this.rmdir(uri);
          else this.unlink(uri);
        }
      },
    });
  }

  unlink(path: string) {
    attempt(() => this.platform.deleteFile?.({ uri: path }));
  }

  rmdir(path: string) {
    attempt(() => this.platform.rmdir?.({ uri: path, recursive: true }));
  }

  unzip(srcUri: string, dstUri: string, replies: HostReplies) {
    if (this.platform.unzipFile) this.platform.unzipFile({ srcUri, dstUri, ...replies });
    else replies.fail?.();
  }

  get read() {
    const { platform } = this;
    if (!platform.readArrayBuffer) return undefined;
    return (path: string) =>
      new Promise<ArrayBuffer>((done, fail) => {
        platform.readArrayBuffer?.({ uri: path, success: ({ buffer }) => done(buffer), fail });
      });
  }
}
