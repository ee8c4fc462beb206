import type { HostPlatform, WxPlatform, WxRecorder } from '../base/HostPlatform';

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
