import { engine, stage, timer } from '../../engine';
import type { AdSize, AdStyle, HostAd, HostAdError } from './HostPlatform';

export interface AdHabits {
  /** It covers the screen, and a request shows it once. Others stay until they are hidden. */
  isFullScreen?: boolean;
  /** Most load as soon as they are made. */
  loads?: 'when asked' | 'never';
  /** ms after which another one takes its place. */
  lasts?: number;
  mayShow?(): boolean;
  onShown?(): void;
  onResized?(style: AdStyle, size: AdSize): void;
  /** Without it, a closed ad that covers the screen waits for its next time, and any other is dropped. */
  onClosed?(): void;
}

/**
 * One of the host's ads. It comes up when it has loaded, if it is still wanted by then: the dialog beside which it was
 * to stand may have closed.
 */
export class HostedAd {
  isWanted = false;
  private ad: HostAd | undefined;
  private isLoaded = false;
  /** The host was asked to show it, and hasn't yet. */
  private isComing = false;
  /** The host refused to show the ad, and another one was made. There is no third try. */
  private wasRefused = false;
  private readonly hears = {
    load: () => this.onLoaded(),
    error: (error?: HostAdError) => this.onFailed(error),
    close: () => this.onClosed(),
    resize: (size: AdSize) => {
      if (this.ad?.style) this.habits.onResized?.(this.ad.style, size);
    },
  };

  constructor(
    private readonly create: () => HostAd | undefined,
    private readonly habits: AdHabits = {},
  ) {}

  /** It stands beside the dialog, or is on its way there. */
  get isDue(): boolean {
    return this.isWanted && this.ad !== undefined;
  }

  /** The player sees it, as far as the host has told. */
  get isUp(): boolean {
    return this.isWanted && this.isLoaded;
  }

  Show() {
    this.isWanted = true;
    this.wasRefused = false;
    if (!this.ad) this.make();
    else if (this.isLoaded) this.bringUp();
    else this.load();
  }

  Hide() {
    this.isWanted = false;
    this.makeRoom();
  }

  /** What it was to stand beside has closed: an ad that covers the screen must not come any more. */
  withdraw() {
    this.isWanted = false;
    if (this.isComing) this.drop();
  }

  /** Hides the ad for another one, until the host renews it. */
  makeRoom() {
    this.ad?.hide?.();
  }

  make() {
    this.drop();
    this.ad = this.create();
    if (!this.ad) return;
    const { load, error, close, resize } = this.hears;
    this.ad.onLoad(load);
    this.ad.onError(error);
    this.ad.onClose?.(close);
    this.ad.onResize?.(resize);
    if (this.habits.lasts) timer.after(this.habits.lasts, this, this.make);
    if (this.habits.loads === 'when asked') this.load();
    else if (this.habits.loads === 'never') this.onLoaded();
  }

  drop() {
    const ad = this.forget();
    ad?.hide?.();
    ad?.destroy?.();
  }

  /** Lets go of the ad without closing it: the game no longer hears what becomes of it. */
  forget(): HostAd | undefined {
    const { ad } = this;
    const { load, error, close, resize } = this.hears;
    this.ad = undefined;
    this.isLoaded = false;
    this.uncover();
    ad?.offLoad?.(load);
    ad?.offError?.(error);
    ad?.offClose?.(close);
    ad?.offResize?.(resize);
    return ad;
  }

  private load() {
    const { ad } = this;
    if (!ad) return;
    new Promise((resolve) => resolve(ad.load?.())).catch((error: HostAdError) => {
      if (ad === this.ad) this.onFailed(error);
    });
  }

  private onLoaded() {
    this.isLoaded = true;
    if (this.isWanted) this.bringUp();
  }

  private onFailed(error?: HostAdError) {
    console.log('No ad', error);
    this.drop();
  }

  private onClosed() {
    this.uncover();
    if (this.habits.onClosed) this.habits.onClosed();
    else if (!this.habits.isFullScreen) this.drop();
  }

  private bringUp() {
    const { ad, habits } = this;
    if (!ad || ad.isShow?.() || habits.mayShow?.() === false) return;
    if (habits.isFullScreen) {
      this.isWanted = false;
      this.isLoaded = false;
      this.isComing = true;
    }
    const show = async () => {
      // The window that it is to stand beside may turn out to leave it no room.
      if (!habits.isFullScreen) await null;
      if (habits.isFullScreen || (this.isWanted && ad === this.ad)) await ad.show?.();
    };
    show().then(
      () => {
        if (ad !== this.ad) return;
        if (this.isComing) this.cover();
        if (habits.isFullScreen || this.isWanted) habits.onShown?.();
        else ad.hide?.();
      },
      (error: HostAdError) => {
        if (ad === this.ad) this.onRefused(error);
      },
    );
  }

  /** The game waits beneath it, until it is closed. Not all hosts tell that: a touch does, too. */
  private cover() {
    this.isComing = false;
    engine.pause(this);
    stage.events.on('down', this, this.uncover);
  }

  private uncover() {
    this.isComing = false;
    engine.resume(this);
    stage.events.off('down', this, this.uncover);
  }

  private onRefused(error?: HostAdError) {
    this.onFailed(error);
    if (this.wasRefused) return;
    this.wasRefused = true;
    this.make();
  }
}
