/** How the hosts answer a call: one of the first two, later. */
export interface HostReplies<Result = unknown> {
  success?: (result: Result) => void;
  fail?: (error?: unknown) => void;
}

export interface HostFiles {
  accessSync(path: string): unknown;
  mkdir(call: { dirPath: string } & HostReplies): void;
  readdirSync(path: string): string[];
  unlinkSync(path: string): void;
  rmdirSync(path: string, recursive: boolean): void;
  removeSavedFile?(call: { filePath: string } & HostReplies): void;
  unzip?(call: { zipFilePath: string; targetPath: string } & HostReplies): void;
}

export interface DownloadTask {
  abort(): void;
  onProgressUpdate(handler: (report: { progress: number | string }) => void): void;
}

export interface DownloadCall extends HostReplies<{ tempFilePath: string; statusCode?: number }> {
  url: string;
}

/** An ad of any kind. Which of the optional calls there are depends on the kind and on the host. */
export interface HostAd {
  load?(): unknown;
  show?(): unknown;
  hide?(): void;
  destroy?(): void;
  onLoad(handler: (result?: NativeAdList) => void): void;
  offLoad?(handler: (result?: NativeAdList) => void): void;
  onError(handler: (error?: HostAdError) => void): void;
  offError?(handler: (error?: HostAdError) => void): void;
  onClose?(handler: (result?: { isEnded?: boolean }) => void): void;
  offClose?(handler: (result?: { isEnded?: boolean }) => void): void;
  onResize?(handler: (size: AdSize) => void): void;
  offResize?(handler: (size: AdSize) => void): void;
  reportAdShow?(ad: { adId: string }): void;
  reportAdClick?(ad: { adId: string }): void;
  style?: { top?: number; left?: number; width?: number; height?: number };
}

export interface HostAdError {
  errCode?: number;
  errMsg?: string;
}

export interface AdSize {
  width: number;
  height: number;
}

/** An ad that the game draws itself. */
export interface NativeAdRecord {
  adId?: string;
  title?: string;
  desc?: string;
  icon?: string;
  iconUrlList?: string[];
  imgUrlList?: string[];
  clickBtnTxt?: string;
}

export interface NativeAdList {
  adList?: NativeAdRecord[];
}

export interface AdUnit {
  adUnitId: string;
  appSid?: string;
}

export interface HostRecorder {
  start(options: Record<string, number | boolean>): void;
  stop(): void;
  onStart(handler: () => void): void;
  onResume(handler: () => void): void;
  onPause(handler: () => void): void;
  onStop(handler: (result?: { videoPath?: string }) => void): void;
  onError(handler: (error?: unknown) => void): void;
  isFrameSupported?(): boolean;
}

export interface HostAudio {
  src: string;
  loop: boolean;
  volume: number;
  readonly paused: boolean;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
  onEnded(handler: () => void): void;
}

export interface ShareContent {
  title: string;
  imageUrl: string;
  query?: string;
}

export interface HostSystemInfo {
  platform?: string;
  SDKVersion?: string;
  windowWidth?: number;
  windowHeight?: number;
}

export interface HostSettings {
  authSetting: Record<string, boolean | undefined>;
}

/** A player as the hosts describe one; each has names of its own for the same two things. */
export interface HostProfile {
  avatarUrl?: string;
  nickName?: string;
  userHead?: string;
  userName?: string;
}

export interface ProfileTap {
  errMsg?: string;
  userInfo?: HostProfile;
}

export interface HostButton {
  onTap(handler: (result: ProfileTap) => void): void;
  offTap?(handler: (result: ProfileTap) => void): void;
  destroy(): void;
}

interface PlayerEvent {
  eventId: string;
  eventType: string;
}

/** The statistics plug-in that some hosts carry. */
interface HostStatistics {
  trackEvent(id: string, values?: Record<string, number>): void;
  onShareAppMessage?(answer: () => ShareContent): void;
}

/** What the mini-game hosts offer. None of them has all of it. */
export interface HostPlatform {
  eventCounter?: HostStatistics;
  env?: { USER_DATA_PATH?: string };

  getUpdateManager?(): { onUpdateReady(handler: () => void): void; applyUpdate(): void };
  onUpdateReady?(handler: (answer: number) => void): void;
  applyUpdate?(): void;
  triggerGC?(): void;
  onMemoryWarning?(handler: () => void): void;
  setKeepScreenOn?(call: { keepScreenOn: boolean }): void;
  getSystemInfoSync?(): HostSystemInfo;
  getLaunchOptionsSync?(): Record<string, unknown>;
  onShow?(handler: (info?: unknown) => void): void;
  onHide?(handler: (info?: unknown) => void): void;
  onAudioInterruptionBegin?(handler: () => void): void;
  onAudioInterruptionEnd?(handler: () => void): void;

  getStorageSync?(key: string | { key: string }): unknown;
  setStorage?(call: { key: string; data?: string; value?: string }): void;
  removeStorage?(call: { key: string }): void;
  deleteStorage?(call: { key: string }): void;
  clearStorage?(): void;
  clearStorageSync?(): void;

  getFileSystemManager?(): HostFiles;
  downloadFile?(call: DownloadCall): DownloadTask;
  download?(call: DownloadCall): DownloadTask;
  accessFile?(call: { uri: string }): string;
  mkdir?(call: { uri: string }): void;
  deleteFile?(call: { uri: string }): void;
  rmdir?(call: { uri: string; recursive: boolean }): void;
  listFiles?(call: { uri: string } & HostReplies<{ fileList: { uri: string; type: string }[] }>): void;
  unzipFile?(call: { srcUri: string; dstUri: string } & HostReplies): void;

  createRewardedVideoAd?(unit: AdUnit): HostAd;
  createNativeAd?(unit: AdUnit): HostAd;
  createInterstitialAd?(unit: AdUnit): HostAd;

  showShareMenu?(call: { menus: string[]; withShareTicket?: boolean }): void;
  updateShareMenu?(call: { withShareTicket: boolean }): void;
  onShareAppMessage?(answer: () => ShareContent): void;
  onAddToFavorites?(answer: () => ShareContent): void;
  shareAppMessage?(call: ShareContent & HostReplies): void;

  getGameRecorderManager?(): HostRecorder;
  getGameRecorder?(): HostRecorder;
  createInnerAudioContext?(): HostAudio;

  getSetting?(call: HostReplies<HostSettings>): void;
  authorize?(call: { scope: string } & HostReplies): void;
  getUserInfo?(call: HostReplies<{ userInfo: HostProfile }>): void;
  createUserInfoButton?(options: { type: 'text'; text: string; style: Record<string, number | string> }): HostButton;
  submitPlayerEvent?(call: PlayerEvent & HostReplies<{ transactionId: string }>): void;

  vibrateShort?(call: object): void;
  vibrateLong?(call: object): void;
  setClipboardData?(call: { text?: string; data?: string }): void;
  exitApplication?(call: object): void;
  exitMiniProgram?(call: object): void;
  exitGame?(): void;
  exit?(): void;

  hideLoading?(): void;
  showMoreGamesModal?(call: { appLaunchOptions: unknown[] }): void;
  reportMonitor?(name: string, value: number): void;
  setUserCloudStorage?(call: { KVDataList: { key: string; value: string }[] } & HostReplies): void;
  postMessage?(message: object): void;
  isColorSignExistSync?(): boolean;
  addColorSign?(call: HostReplies): void;
  addRecentColorSign?(call: HostReplies): void;
  addToFavorites?(call: HostReplies): void;
}
