import { BaseSDK } from '../BaseSDK';

/** The 233 store's app, where the device tells who plays. */
export class Apk233Adapter extends BaseSDK {
  override login() {
    this.game?.login();
  }
}
