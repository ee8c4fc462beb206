/** Synchronous text storage; it never throws, and tells whether a text was kept. */
export interface LocalStore {
  getItem(key: string): string | null;
  /** Some hosts refuse a text only later. Who must know at once has it read back, which takes its time. */
  setItem(key: string, text: string, mustKnow?: boolean): boolean;
  removeItem(key: string): void;
  clear(): void;
  /** Another tab has opened the storage since: what this run holds is out of date, and is kept no more. */
  readonly isTaken: boolean;
}

/** Kept for this run only: for tests, and where there is no storage. */
export class MemoryStore implements LocalStore {
  readonly isTaken: boolean = false;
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

/** Which tab opened the storage last. */
const TAB_KEY = 'GameTab';

/** The browser's own storage, which may be full or blocked. All tabs share it, and the last to open it has it alone. */
export class BrowserStore implements LocalStore {
  private readonly tab = `${Date.now()} ${Math.random()}`;

  constructor() {
    this.attempt((storage) => {
      // In a full storage there may be no room for another name, but none at all stops nobody.
      storage.removeItem(TAB_KEY);
      storage.setItem(TAB_KEY, this.tab);
    });
  }

  get isTaken(): boolean {
    return (this.getItem(TAB_KEY) ?? this.tab) !== this.tab;
  }

  getItem(key: string): string | null {
    return this.attempt((storage) => storage.getItem(key)) ?? null;
  }

  setItem(key: string, text: string): boolean {
    return (
      this.attempt((storage) => {
        if (this.isTaken) return false;
        storage.setItem(key, text);
        return true;
      }) ?? false
    );
  }

  removeItem(key: string) {
    if (!this.isTaken) this.attempt((storage) => storage.removeItem(key));
  }

  clear() {
    if (this.isTaken) return;
    this.attempt((storage) => {
      storage.clear();
      storage.setItem(TAB_KEY, this.tab);
    });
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
