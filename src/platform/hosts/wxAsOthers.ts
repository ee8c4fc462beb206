import type { HostPlatform, HostRecorder } from '../base/HostPlatform';

/** WeChat's recorder has one call for all that it tells. */
export interface WxRecorder extends Pick<HostRecorder, 'start' | 'stop' | 'isFrameSupported'> {
  on(event: 'start' | 'resume' | 'pause' | 'stop' | 'error', handler: (report?: object) => void): void;
}

/** What a host offers, as WeChat spells it. */
export interface WxPlatform extends Omit<HostPlatform, 'getGameRecorder' | 'vibrateShort'> {
  vibrateShort?(call: { type: 'light' | 'medium' | 'heavy' }): void;
  getGameRecorder?(): WxRecorder;
}

const recorderAsOthers = (recorder: WxRecorder) => ({
  start: (options: Record<string, number | boolean>) => recorder.start(options),
  stop: () => recorder.stop(),
  isFrameSupported: () => recorder.isFrameSupported?.() ?? false,
  onStart: (handler: () => void) => recorder.on('start', handler),
  onResume: (handler: () => void) => recorder.on('resume', handler),
  onPause: (handler: () => void) => recorder.on('pause', handler),
  onStop: (handler: () => void) => recorder.on('stop', handler),
  onError: (handler: (error?: unknown) => void) => recorder.on('error', handler),
});

/** WeChat's API, as other hosts spell it. */
export function wxAsOthers(wx: WxPlatform): HostPlatform {
  const { getGameRecorder } = wx;
  const openRecorder = getGameRecorder && (() => recorderAsOthers(getGameRecorder()));
  // Its own properties can't be assigned.
  return Object.create(wx, {
    getGameRecorder: { value: openRecorder },
    vibrateShort: { value: () => wx.vibrateShort?.({ type: 'medium' }) },
  });
}
