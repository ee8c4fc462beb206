/** Synchronous text storage; it never throws, and tells whether a text was kept. */
export interface LocalStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): boolean;
  removeItem(key: string): void;
  clear(): void;
}

/** Kept for this run only: for tests, and where the browser keeps nothing. */
export class MemoryStore implements LocalStore {
  private readonly texts = new Map<string, string>();

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, text: string): boolean {
    this.texts.set(key, text);
    return true;
  }

  removeItem(key: string) {
    this.texts.delete(key);
  }

  clear() {
    this.texts.clear();
  }
}

/** The browser's own storage, which may be full, blocked or absent. */
export class BrowserStore implements LocalStore {
  getItem(key: string): string | null {
    return this.attempt((storage) => storage.getItem(key)) ?? null;
  }

  setItem(key: string, text: string): boolean {
    return (
      this.attempt((storage) => {
        storage.setItem(key, text);
        return true;
      }) ?? false
    );
  }

  removeItem(key: string) {
    this.attempt((storage) => storage.removeItem(key));
  }

  clear() {
    this.attempt((storage) => storage.clear());
  }

  private attempt<T>(use: (storage: Storage) => T): T | undefined {
    try {
      return use(globalThis.localStorage);
    } catch (fault) {
      console.warn('The browser keeps no data', fault);
      return undefined;
    }
  }
}
