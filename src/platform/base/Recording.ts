import { EventCenter } from '../../base/EventCenter';
import type { HostPlatform, HostRecorder } from './HostPlatform';
import { SoundPlayer } from './SoundPlayer';

/** Records the screen, where the host can. */
export abstract class Recording extends SoundPlayer {
  GameRecorder: HostRecorder | undefined;
  protected readonly recordingOptions: Parameters<HostRecorder['start']>[0] = {};
  IsRecord = false;
  /** The last recording, until it is shared. */
  videoPath: string | undefined;
  private mRecordStartTime = 0;
  /** ms of the stretches before the running one. */
  private mRecordLength = 0;
  private StopFun: (() => void) | undefined;

  /** Most hosts have none. */
  protected openRecorder(_platform: HostPlatform): HostRecorder | undefined {
    return undefined;
  }

  protected InitRecorder(platform: HostPlatform) {
    const recorder = this.openRecorder(platform);
    this.GameRecorder = recorder;
    if (!recorder) return;
    recorder.onStart(() => this.RecStart());
    recorder.onResume(() => this.RecResume());
    recorder.onPause(() => this.RecPause());
    recorder.onStop((result) => this.RecStop(result));
    recorder.onError((error) => this.RecError(error));
  }

  IsSupportRecord(): boolean {
    return this.GameRecorder !== undefined;
  }

  /** ms recorded so far, without pauses. */
  RecordLength(): number {
    return this.mRecordLength + (this.IsRecord ? Date.now() - this.mRecordStartTime : 0);
  }

  /** `onStop` is called once, when the recording ends or fails. */
  StartRecord(onStop: () => void) {
    if (!this.GameRecorder) return;
    this.StopFun = onStop;
    this.GameRecorder.start(this.recordingOptions);
  }

  StopRecord() {
    this.GameRecorder?.stop();
  }

  RecStart() {
    this.mRecordStartTime = Date.now();
    this.mRecordLength = 0;
    this.IsRecord = true;
    this.videoPath = undefined;
  }

  RecResume() {
    this.mRecordStartTime = Date.now();
    this.IsRecord = true;
  }

  RecPause() {
    this.mRecordLength = this.RecordLength();
    this.IsRecord = false;
  }

  RecStop(result?: { videoPath?: string }) {
    this.RecPause();
    this.videoPath = result?.videoPath;
    this.RecordeEnd();
  }

  RecError(error?: unknown) {
    console.log('The recording failed', error);
    this.forgetRecording();
    this.RecordeEnd();
  }

  RecordeEnd() {
    const stopped = this.StopFun;
    this.StopFun = undefined;
    stopped?.();
  }

  ShareRecord() {}

  ShareRecend(ok: boolean) {
    if (ok) this.videoPath = undefined;
    EventCenter.Ins.event(this.KShareRec, ok);
  }

  /** Ends the recording when the game wipes everything and begins anew. */
  ClearData() {
    if (this.GameRecorder) {
      this.StopFun = undefined;
      this.GameRecorder.stop();
      this.forgetRecording();
    }
    EventCenter.Ins.event(this.KCleData);
  }

  private forgetRecording() {
    this.IsRecord = false;
    this.videoPath = undefined;
    this.mRecordStartTime = 0;
    this.mRecordLength = 0;
  }
}
