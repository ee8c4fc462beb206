import { PlatformStore } from '../base/hostStores';

/** Vivo's storage, whose calls take other names. */
export class VivoStore extends PlatformStore {
  override removeItem(key: string) {
    this.platform.deleteStorage?.({ key });
  }

  protected override read(key: string): unknown {
    return this.platform.getStorageSync?.({ key });
  }

  protected override asData(text: string) {
    return { value: text };
  }
}
