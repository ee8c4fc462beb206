import { reportFault } from '../time/reportFault';

/** Reads one kind of resource and keeps what it read. */
export interface ResourceReader {
  reads(path: string): boolean;
  has(path: string): boolean;
  load(path: string, url: string): Promise<void>;
  /** It takes a moment and no network, so it waits for no other file. */
  isAtHand?(path: string): boolean;
  /** How much of a file under way is here, from 0 to 1. */
  arrived?(path: string): number;
  /** Destroys the resource and forgets it. */
  release(path: string): void;
}

/** A file that waits for its turn. */
interface Queued {
  path: string;
  /** Somebody looks at the place where it belongs. */
  isSeen: boolean;
  start(): void;
  drop(): void;
}

const AT_ONCE = 10;
/** ms between reports of a file that comes slowly. */
const TELL_EVERY = 100;
const MAIN_PACKAGE = /^(GameLoading|UI)\//;

/** Loads files in batches through the readers of their kinds: ten at a time, each once, no retries. */
export class Loader {
  /** Where the packs lie; the main package stays beside the game. */
  baseUrl = '';

  private readonly readers: ResourceReader[] = [];
  private readonly loading = new Map<string, Promise<boolean>>();
  private queue: Queued[] = [];
  private running = 0;
  private patient: (() => void)[] = [];

  addReader(reader: ResourceReader) {
    this.readers.push(reader);
  }

  urlOf(path: string): string {
    return /^(https?:|data:|blob:)/.test(path) || MAIN_PACKAGE.test(path) ? path : this.baseUrl + path;
  }

  has(path: string): boolean {
    return this.readerOf(path)?.has(path) ?? false;
  }

  release(path: string) {
    this.readerOf(path)?.release(path);
  }

  /** `done` hears whether everything came; a batch goes on to its end when a file is missing. */
  load(paths: readonly string[], done?: (ok: boolean) => void, progress?: (fraction: number) => void) {
    const wanted = [...new Set(paths)];
    const open = new Set(wanted);
    const tell = () => {
      let missing = 0;
      for (const path of open) missing += 1 - (this.readerOf(path)?.arrived?.(path) ?? 0);
      progress?.(1 - missing / wanted.length);
    };
    const telling = progress && setInterval(tell, TELL_EVERY);
    const each = wanted.map(async (path) => {
      const ok = await this.loadOne(path);
      open.delete(path);
      tell();
      return ok;
    });
    void Promise.all(each)
      .then((results) => {
        clearInterval(telling);
        done?.(results.every((ok) => ok));
      })
      .catch(reportFault);
  }

  /** Whether the file is there in the end. */
  loadOne(path: string): Promise<boolean> {
    if (this.has(path)) return Promise.resolve(true);
    const running = this.loading.get(path);
    if (running) return running;
    const load = this.read(path).finally(() => {
      if (this.loading.get(path) === load) this.loading.delete(path);
    });
    this.loading.set(path, load);
    return load;
  }

  /** For what is on the screen already: it comes before all that waits, and is not given up. */
  loadFirst(path: string) {
    void this.loadOne(path);
    const queued = this.queue.find((one) => one.path === path);
    if (!queued) return;
    queued.isSeen = true;
    this.queue = [queued, ...this.queue.filter((one) => one !== queued)];
  }

  /** Files that wait for their turn are given up; those under way still arrive. */
  dropQueued() {
    const { queue } = this;
    this.queue = queue.filter(({ isSeen }) => isSeen);
    for (const one of queue) if (!one.isSeen) one.drop();
  }

  /** Waits until nobody waits for a file: what is fetched ahead must not keep the rest. */
  async idle() {
    while (this.running > 0) await new Promise<void>((next) => this.patient.push(next));
  }

  private readerOf(path: string): ResourceReader | undefined {
    return this.readers.find((reader) => reader.reads(path));
  }

  private async read(path: string): Promise<boolean> {
    const reader = this.readerOf(path);
    if (!reader) {
      console.error(`No reader for ${path}`);
      return false;
    }
    if (reader.isAtHand?.(path)) return this.readWith(reader, path);
    const mayStart = await new Promise<boolean>((decide) => {
      this.queue.push({
        path,
        isSeen: false,
        start: () => decide(true),
        drop: () => {
          // Whoever asks for it from now on begins anew.
          this.loading.delete(path);
          decide(false);
        },
      });
      this.startNext();
    });
    if (!mayStart) return false;
    const isThere = await this.readWith(reader, path);
    this.running--;
    this.startNext();
    return isThere;
  }

  private async readWith(reader: ResourceReader, path: string): Promise<boolean> {
    try {
      await reader.load(path, this.urlOf(path));
      return true;
    } catch (fault) {
      console.error(`Can't load ${path}`, fault);
      return false;
    }
  }

  private startNext() {
    if (this.running === 0 && this.queue.length === 0) {
      for (const next of this.patient) next();
      this.patient = [];
    }
    while (this.running < AT_ONCE) {
      const next = this.queue.shift();
      if (!next) return;
      this.running++;
      next.start();
    }
  }
}

export const loader = new Loader();
