import type { AdStyle, HostReplies } from '../../src/platform/base/HostPlatform';
import { HostFolder } from './HostFolder';
import type { StandinAd } from './StandinAd';

/** An answer that doesn't come. */
export const NEVER = new Promise<string>(() => {});

/** What hosts put before people; the rest goes well by itself. */
const PEOPLES = /login|share|publish|video|modal|playAd/i;

/** Somebody at the screen, who decides how things end and sees what the host shows. */
export interface Person {
  choose(question: string, endings: readonly string[]): Promise<string>;
  show(name: string, style: AdStyle, onTap: () => void): { remove(): void };
}

/** What all stand-ins of hosts have in common: they write down each call, and answer as a test or a person chooses. */
export class HostStandin {
  readonly calls: { name: string; question: unknown }[] = [];
  readonly ads: StandinAd[] = [];
  readonly folder = new HostFolder();
  /** Texts by key. */
  readonly texts = new Map<string, string>();
  /** How many letters there is room for. */
  room = Number.POSITIVE_INFINITY;
  /** How calls end, by their names; else well. */
  readonly endings: Record<string, string | Promise<string>> = {};
  /** What a failed call is told, by its name. */
  readonly errors: Record<string, object> = {};
  /** How high a banner is, for its width. */
  bannerShape = 1 / 3;
  person: Person | undefined;
  /** The player has left the game for another app, and may return. */
  isAway = false;
  /** The phone rings, or the player speaks. The host plays nothing meanwhile. */
  isCalled = false;
  private readonly heard = new Map<string, ((...report: never[]) => void)[]>();

  constructor() {
    for (const event of ['hide', 'show']) {
      this.hears(event)(() => {
        this.isAway = event === 'hide';
      });
    }
    for (const event of ['audioInterruptionBegin', 'audioInterruptionEnd']) {
      this.hears(event)(() => {
        this.isCalled = event === 'audioInterruptionBegin';
      });
    }
  }

  note(name: string, question?: unknown) {
    this.calls.push({ name, question });
  }

  /** The questions that a call was asked with. */
  asked(name: string): unknown[] {
    return this.calls.filter((call) => call.name === name).map(({ question }) => question);
  }

  /** In a later step, never within the call. */
  async choose(name: string, endings: readonly string[] = ['success', 'fail']): Promise<string> {
    const person = PEOPLES.test(name) ? this.person : undefined;
    return (await this.endings[name]) ?? (await person?.choose(name, endings)) ?? endings[0];
  }

  answer<Result>(name: string, call: HostReplies<Result>, result: Result) {
    this.note(name, call);
    void this.choose(name).then((ending) => {
      if (ending === 'success') call.success?.(result);
      else call.fail?.(this.errorOf(name));
    });
  }

  errorOf(name: string): object {
    return this.errors[name] ?? { errMsg: `${name}:fail`, errCode: 1004 };
  }

  /** A text that finds no room changes nothing, and that is told later. */
  keep(key: string, text: string, call: HostReplies) {
    const others = [...this.texts].reduce((sum, [name, other]) => sum + (name === key ? 0 : other.length), 0);
    const isKept = others + text.length <= this.room;
    if (isKept) this.texts.set(key, text);
    void Promise.resolve().then(() => (isKept ? call.success?.({}) : call.fail?.(this.errorOf('setStorage'))));
  }

  /** For what the host raises by itself. */
  hears(event: string) {
    return (handler: (...report: never[]) => void) => {
      this.heard.set(event, [...(this.heard.get(event) ?? []), handler]);
    };
  }

  raise(event: string, ...report: unknown[]) {
    for (const handler of this.heard.get(event) ?? []) Reflect.apply(handler, undefined, report);
  }

  /** The ads of a kind that are there, the oldest first. */
  adsOf(kind: string): StandinAd[] {
    return this.ads.filter((ad) => ad.kind === kind && !ad.isDestroyed);
  }
}
