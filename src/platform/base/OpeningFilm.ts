import { BuildConfig } from '../../base/BuildConfig';
import { hostTimer } from '../../engine';
import type { HostPlatform, HostVideo } from './HostPlatform';

/** ms until a film that doesn't begin counts as failed. */
const PATIENCE = 15_000;

export interface FilmHabits {
  options?: Record<string, string | number | boolean>;
  hasLoadingSign?: boolean;
  /** Degrees. */
  turn?: number;
  /** It begins when all of it is there, and doesn't always tell when it has ended; until it says so, it lasts this many ms. */
  lasts?: number;
}

/** The film of the opening, on hosts that can play one. `ended` hears once whether it was seen. */
export class OpeningFilm {
  private readonly video: HostVideo | undefined;
  private isOver = false;
  private dropLimit = hostTimer.after(PATIENCE, () => this.end(false));

  constructor(
    private readonly platform: HostPlatform,
    private readonly habits: FilmHabits,
    private readonly ended: (played: boolean) => void,
  ) {
    try {
      if (habits.hasLoadingSign) platform.showLoading?.({ title: 'CG加载中!' });
      this.video = platform.createVideo?.(this.options);
      if (this.video) this.play(this.video);
      else this.end(false);
    } catch (fault) {
      console.error('The film failed', fault);
      this.end(false);
    }
  }

  private get options() {
    const { windowWidth = 0, windowHeight = 0 } = this.platform.getSystemInfoSync?.() ?? {};
    const { options } = this.habits;
    return { src: BuildConfig.Videosrc, width: windowWidth, height: windowHeight, controls: false, ...options };
  }

  private play(video: HostVideo) {
    video.onEnded(() => this.end(true));
    video.onPause(() => this.end(true));
    video.onError(() => this.end(false));
    video.requestFullScreen?.(this.habits.turn);
    if (this.habits.lasts === undefined) {
      video.onPlay?.(() => this.begun());
      video.play();
      return;
    }
    let { lasts } = this.habits;
    video.onProgress?.(({ buffered, duration }) => {
      if (duration > 0) lasts = duration * 1000;
      if (buffered < 100 || this.isOver) return;
      this.begun();
      video.play();
      this.dropLimit = hostTimer.after(lasts, () => this.end(true));
    });
  }

  private begun() {
    this.dropLimit();
    if (this.habits.hasLoadingSign) this.platform.hideLoading?.();
  }

  private end(played: boolean) {
    if (this.isOver) return;
    this.isOver = true;
    this.begun();
    this.video?.stop();
    this.video?.destroy();
    this.ended(played);
  }
}
