import { BaseSDK } from '../BaseSDK';

/** The app of a phone's maker, where the back key is the game's. */
export abstract class PhoneApp extends BaseSDK {
  override InitializeAdapter() {
    super.InitializeAdapter();
    globalThis.nativeShell?.onBackKey(() => this.Back());
  }
}
