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
  readFile?(call: { filePath: string } & HostReplies<{ data: string | ArrayBuffer }>): void;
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
  isShow?(): boolean;
  destroy?(): void;
  onLoad(handler: (result?: NativeAdList) => void): void;
  offLoad?(handler: (result?: NativeAdList) => void): void;
  onError(handler: (error?: HostAdError) => void): void;
  offError?(handler: (error?: HostAdError) => void): void;
  onClose?(handler: (result?: AdEnd) => void): void;
  offClose?(handler: (result?: AdEnd) => void): void;
  onResize?(handler: (size: AdSize) => void): void;
  offResize?(handler: (size: AdSize) => void): void;
  reportAdShow?(ad: { adId: string }): void;
  reportAdClick?(ad: { adId: string }): void;
  style?: AdStyle;
}

/** How an ad ended: only videos tell `isEnded`. */
export interface AdEnd {
  isEnded?: boolean;
  errMsg?: string;
}

/** In pixels of the window. */
export interface AdStyle {
  top?: number;
  left?: number;
  width?: number;
  height?: number;
  /** Whether it stays where it is when the page scrolls. */
  fixed?: boolean;
}

/** What an ad covers, in pixels of the window. */
export type AdPlace = Readonly<Required<Omit<AdStyle, 'fixed'>>>;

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
  /** A text; only ads that the game draws bring a list, too. */
  errMsg?: string;
  adList?: NativeAdRecord[];
}

export interface AdUnit {
  adUnitId: string;
  appSid?: string;
}

export interface PlacedAdUnit extends AdUnit {
  style?: AdStyle;
  /** Seconds after which the host renews it. */
  adIntervals?: number;
  /** How many games it shows, and how they stand. */
  size?: number;
  orientation?: 'vertical';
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
  publishVideo?(call: { callback: (error?: unknown) => void }): void;
}

/** A film that covers the screen. */
export interface HostVideo {
  requestFullScreen?(turn?: number): void;
  play(): void;
  stop(): void;
  destroy(): void;
  onPlay?(handler: () => void): void;
  /** Percent that has arrived, and seconds in all. */
  onProgress?(handler: (report: { buffered: number; duration: number }) => void): void;
  onEnded(handler: () => void): void;
  onPause(handler: () => void): void;
  onError(handler: (error?: unknown) => void): void;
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

/** A recording, for all to see. */
export interface SharedVideo extends Partial<ShareContent> {
  channel: 'video';
  extra: { videoPath: string; videoTopics: readonly string[]; hashtag_list: readonly string[] };
}

/** What is shared of the last recording: its music, and its stretches in ms. */
export interface RecordedShare {
  bgm: string;
  timeRange: number[][];
}

export interface LaunchOptions {
  /** The mini-program that led here. */
  referrerInfo?: { appId?: string };
}

export interface HostSystemInfo {
  platform?: string;
  SDKVersion?: string;
  platformVersionCode?: number;
  windowWidth?: number;
  windowHeight?: number;
}

export interface HostSettings {
  authSetting: { 'scope.userInfo'?: boolean; 'scope.recentColorSign'?: boolean };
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
  destroy(): void;
}

/** In pixels of the window. */
export interface ButtonStyle {
  left: number;
  top: number;
  width: number;
  height: number;
  backgroundColor: string;
}

/** A button that does the host's own business. */
export interface ServiceButton {
  show(): void;
  hide(): void;
}

/** What the hosts' logins tell; each has some of it. */
export interface HostAccount {
  code?: string;
  token?: string;
  uid?: string;
  gameUserId?: string;
  avatar?: string;
  nickName?: string;
}

export interface RealNameAccount {
  playerId?: string;
  displayName?: string;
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
  getLaunchOptionsSync?(): LaunchOptions;
  onShow?(handler: (info?: unknown) => void): void;
  onHide?(handler: (info?: unknown) => void): void;
  onAudioInterruptionBegin?(handler: () => void): void;
  onAudioInterruptionEnd?(handler: () => void): void;

  getStorageSync?(key: string | { key: string }): unknown;
  setStorage?(call: { key: string; data?: string; value?: string } & HostReplies): void;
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
  readArrayBuffer?(call: { uri: string } & HostReplies<{ buffer: ArrayBuffer }>): void;
  loadSubpackage?(call: { name: string } & HostReplies): Pick<DownloadTask, 'onProgressUpdate'>;

  createRewardedVideoAd?(unit: AdUnit): HostAd;
  createNativeAd?(unit: AdUnit): HostAd;
  createInterstitialAd?(unit: AdUnit): HostAd;
  createInsertAd?(unit: AdUnit): HostAd;
  createBannerAd?(unit: PlacedAdUnit): HostAd;
  createCustomAd?(unit: PlacedAdUnit): HostAd;
  createBlockAd?(unit: PlacedAdUnit): HostAd;
  createAppBox?(unit: AdUnit): HostAd;
  createBoxPortalAd?(unit: AdUnit): HostAd;
  createGamePortalAd?(unit: AdUnit): HostAd;

  login?(call: { force?: boolean } & HostReplies<HostAccount>): void;
  gameLoginWithReal?(call: { forceLogin: number; appid: string } & HostReplies<RealNameAccount>): void;

  showShareMenu?(call: { menus: string[]; withShareTicket?: boolean }): void;
  updateShareMenu?(call: { withShareTicket: boolean }): void;
  onShareAppMessage?(answer: () => ShareContent): void;
  onAddToFavorites?(answer: () => ShareContent): void;
  shareAppMessage?(call: (ShareContent | SharedVideo) & HostReplies): void;
  share?(call: HostReplies): void;

  getGameRecorderManager?(): HostRecorder;
  getGameRecorder?(): HostRecorder;
  createInnerAudioContext?(): HostAudio;
  createVideo?(film: { src: string } & Record<string, string | number | boolean>): HostVideo;

  getSetting?(call: HostReplies<HostSettings>): void;
  authorize?(call: { scope: string } & HostReplies): void;
  getUserInfo?(call: HostReplies<{ userInfo: HostProfile }>): void;
  createUserInfoButton?(options: { type: 'text'; text: string; style: ButtonStyle }): HostButton;
  submitPlayerEvent?(call: PlayerEvent & HostReplies<{ transactionId: string }>): void;

  vibrateShort?(call: object): void;
  vibrateLong?(call: object): void;
  setClipboardData?(call: { text?: string; data?: string }): void;
  exitApplication?(call: object): void;
  exitMiniProgram?(call: object): void;
  exitGame?(): void;
  exit?(): void;

  showLoading?(call: { title: string }): void;
  hideLoading?(): void;
  showModal?(call: { title: string; content: string; showCancel: boolean } & HostReplies): void;
  createGameRecorderShareButton?(options: {
    share: RecordedShare;
    style: { left: number; top: number; height: number; color: string };
  }): ServiceButton & { share: Partial<RecordedShare> };
  createGameClubButton?(options: { type: 'image'; icon: 'white'; style: ButtonStyle }): ServiceButton;
  /** Tells how long the player may still play today. */
  antiAddiction?: { onStateChange(handler: (change: { state: number }) => void): void };
  setUnderAgeOfPromise?(isUnderAge: boolean): void;
  requestConsentUpdate?(handler: (result?: unknown) => void): void;
  setConsentStatus?(status: number): void;
  showMoreGamesModal?(call: { appLaunchOptions: unknown[] }): void;
  reportMonitor?(name: string, value: number): void;
  setUserCloudStorage?(call: { KVDataList: { key: string; value: string }[] } & HostReplies): void;
  postMessage?(message: object): void;
  isColorSignExistSync?(): boolean;
  addColorSign?(call: HostReplies): void;
  addRecentColorSign?(call: HostReplies): void;
  addToFavorites?(call: HostReplies): void;
}
