import { BuildConfig } from './BuildConfig';
import { SdkChannel } from './SdkChannel';

const isTestChannel = () => BuildConfig.kPlatformSDK === SdkChannel.DummySDK;

/** Writes to the console on the local test channel only. */
export class DebugLogger {
  static log(...args: unknown[]) {
    if (isTestChannel()) console.log(...args);
  }

  static warn(...args: unknown[]) {
    if (isTestChannel()) console.warn(...args);
  }

  static error(...args: unknown[]) {
    if (isTestChannel()) console.error(...args);
  }
}
