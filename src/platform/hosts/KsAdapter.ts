import { BaseSDK } from '../BaseSDK';
import { firstAnswer } from '../base/firstAnswer';
import type { DownloadTask } from '../base/HostPlatform';
import { HostIds } from '../tables/HostIds';

/** ms in which a second press on the share button counts for nothing. */
const GUARD = 500;

/** Kuaishou's mini-games. Their content comes in packages of the host's. */
export class KsAdapter extends BaseSDK {
  override Videoid = HostIds.ks.Videoid;
  /** Percent of each package. */
  private readonly SubpkgTask = new Map<string, number>();
  private ShareRecorderCD = 0;

  override Getenv() {
    return globalThis.ks;
  }

  override login() {
    const platform = this.Getenv();
    firstAnswer<string>(
      (answer) => {
        if (platform?.login) platform.login({ success: ({ gameUserId }) => answer(gameUserId), fail: () => answer() });
        else answer();
      },
      (id) => {
        if (id) this.openId = id;
        this.game?.login();
      },
    );
  }

  override IsSupportShare(): boolean {
    return true;
  }

  // Videos load while they are shown

  override ShowRewardedVideoAd() {
    if (!this.Getenv()?.createRewardedVideoAd || !this.Videoid) {
      this.video_over(true);
      return;
    }
    this.VideoshowLoading();
    if (!this.RewardedVideoAd) this.CreateVideo();
    this.VideShowSuc();
  }

  override onLoadVideo() {
    console.log('The next video is there');
  }

  override ShareRecord() {
    const now = Date.now();
    if (now < this.ShareRecorderCD) return;
    this.ShareRecorderCD = now + GUARD;
    this.GameRecorder?.publishVideo?.({
      callback: (error) => {
        if (!error) this.ShowTips('分享录屏成功!');
        this.ShareRecend(!error);
      },
    });
  }

  // Packages lie beside the game

  override GetbasePath(): string {
    return '';
  }

  override ReaddirSync() {}

  override DownS() {
    this.loadPackage('subpkg');
  }

  override DownR() {
    this.loadPackage('Resources');
  }

  private loadPackage(name: string) {
    const fail = () => this.showerrModal(`${name} 下载失败`);
    const load: Pick<DownloadTask, 'onProgressUpdate'> | undefined = this.Getenv()?.loadSubpackage?.({
      name,
      success: () => this.DownCheckEnd(name),
      fail,
    });
    if (!load) {
      fail();
      return;
    }
    this.SubpkgTask.set(name, 0);
    load.onProgressUpdate(({ progress }) => {
      this.SubpkgTask.set(name, Number.parseInt(String(progress), 10) || 0);
      const all = [...this.SubpkgTask.values()];
      this.DownProgress?.(Math.round(all.reduce((sum, percent) => sum + percent, 0) / all.length));
    });
  }
}
