import type { HostReplies } from './HostPlatform';

/** The files that a host keeps for the game. */
export interface DownloadFolder {
  has(path: string): boolean;
  mkdir(path: string): void;
  /** Deletes what lies in the download folder, or any other folder whole. */
  empty(path: string): void;
  unlink(path: string): void;
  rmdir(path: string): void;
  /** Whatever else the host keeps of a download. */
  removeCacheFile?(path: string): void;
  unzip(zip: string, targetPath: string, replies: HostReplies): void;
  /** None where the host can't read files for the game. */
  read?: (path: string) => Promise<ArrayBuffer>;
}
