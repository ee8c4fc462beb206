import { EventCenter } from '../base/EventCenter';
import { hostTimer, httpRequest, type LocalStore } from '../engine';
import { randomId } from './randomId';

export type EventProperties = Record<string, string | number | boolean | readonly string[]>;

interface AnalyticsSetup {
  /** The project that the events belong to. */
  appId: string;
  /** Where events go; without one nothing is sent. */
  serverUrl: string;
}

type Entry = { type: 'track' | 'user_set' | 'user_setOnce'; time: number; name?: string; properties?: EventProperties };

/** Where the id of the device is kept. */
export const DEVICE_ID_KEY = 'analytics_id';
const BATCH = { size: 50, ms: 10000 };
/** What waits while the collector can't be reached. */
const MOST = 500;

const tacfg: AnalyticsSetup = {
  appId: import.meta.env?.VITE_ANALYTICS_PROJECT ?? '',
  serverUrl: import.meta.env?.VITE_ANALYTICS_URL ?? '',
};

/** Named events and properties of the player, sent in batches. */
export class AnalyticsClient {
  readonly deviceId: string;
  private accountId = '';
  private entries: Entry[] = [];
  private isWaiting = false;

  constructor(
    private readonly setup: AnalyticsSetup,
    store: LocalStore,
  ) {
    this.deviceId = store.getItem(DEVICE_ID_KEY) || randomId();
    store.setItem(DEVICE_ID_KEY, this.deviceId);
  }

  init() {
    EventCenter.Ins.on('Show', this, () => this.track('app_show'));
    EventCenter.Ins.on('Hide', this, () => this.track('app_hide'));
    // The game may not come back. It is sent last, since others also report something as the game leaves.
    EventCenter.Ins.on('Hide', this, () => queueMicrotask(() => this.flush()));
  }

  login(accountId: string) {
    this.accountId = accountId;
  }

  track(name: string, properties?: EventProperties) {
    this.add({ type: 'track', time: Date.now(), name, properties });
  }

  userSet(properties: EventProperties) {
    this.add({ type: 'user_set', time: Date.now(), properties });
  }

  /** The first value stays. */
  userSetOnce(properties: EventProperties) {
    this.add({ type: 'user_setOnce', time: Date.now(), properties });
  }

  private add(entry: Entry) {
    if (!this.setup.serverUrl) return;
    this.entries.push(entry);
    if (this.entries.length === BATCH.size) this.flush();
    else this.wait();
  }

  private wait() {
    if (this.isWaiting) return;
    this.isWaiting = true;
    hostTimer.after(BATCH.ms, () => {
      this.isWaiting = false;
      this.flush();
    });
  }

  private flush() {
    const batch = this.entries;
    if (batch.length === 0) return;
    this.entries = [];
    const { appId, serverUrl } = this.setup;
    const body = JSON.stringify({ appId, deviceId: this.deviceId, accountId: this.accountId, data: batch });
    const headers = { 'Content-Type': 'application/json' };
    httpRequest({ url: serverUrl, method: 'POST', body, headers }, ({ ok }) => {
      if (ok) return;
      this.entries = [...batch, ...this.entries].slice(-MOST);
      this.wait();
    });
  }
}

export function openAnalytics(store: LocalStore): AnalyticsClient {
  const client = new AnalyticsClient(tacfg, store);
  client.init();
  return client;
}
