import { BuildConfig } from './BuildConfig';

/** Writes to the console of test builds only. */
export class DebugLogger {
  static log(...args: unknown[]) {
    if (BuildConfig.isTestBuild) console.log(...args);
  }

  static warn(...args: unknown[]) {
    if (BuildConfig.isTestBuild) console.warn(...args);
  }

  static error(...args: unknown[]) {
    if (BuildConfig.isTestBuild) console.error(...args);
  }
}
