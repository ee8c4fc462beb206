/** A map from event name to the listener's arguments. */
export type EventMap<M> = { [name in keyof M]: unknown[] };

export type Listener<A extends unknown[]> = (...args: A) => void;

/**
 * What a raise is given: nothing, the one argument as it is, or the list of arguments.
 * A single argument that is itself a list has to be wrapped in a list.
 */
export type Raise<A extends unknown[]> = [] extends A
  ? [args?: A | (A extends [(infer One)?] ? Exclude<One, unknown[]> : never)]
  : A extends [infer One]
    ? [args: One extends unknown[] ? A : A | One]
    : [args: A];

interface Registration<A extends unknown[]> {
  owner: object;
  handler: Listener<A>;
  removed: boolean;
}

type Heard = WeakRef<{ offAllCaller(owner: object): void }>;

/** Listeners by event name and owner. A raise runs every listener before it returns. */
export class EventDispatcher<M extends EventMap<M>> {
  /** Where each owner listens. What it listens to may end first, and isn't kept by this. */
  private static readonly heardBy = new WeakMap<object, Set<Heard>>();

  private readonly self: Heard = new WeakRef(this);
  private readonly listeners: { [N in keyof M]?: Registration<M[N]>[] } = {};

  /** An owner that has ended hears nothing more, wherever it listened. */
  static forget(owner: object) {
    for (const heard of EventDispatcher.heardBy.get(owner) ?? []) heard.deref()?.offAllCaller(owner);
    EventDispatcher.heardBy.delete(owner);
  }

  /** Registering the same name, owner and handler again leaves one registration. */
  on<N extends keyof M>(name: N, owner: object, handler: Listener<M[N]>) {
    const list = this.listeners[name] ?? [];
    if (list.some((one) => one.owner === owner && one.handler === handler)) return;
    // A new list, so that a raise under way keeps walking the old one.
    this.listeners[name] = [...list, { owner, handler, removed: false }];
    const heard = EventDispatcher.heardBy.get(owner);
    if (heard) heard.add(this.self);
    else EventDispatcher.heardBy.set(owner, new Set([this.self]));
  }

  off<N extends keyof M>(name: N, owner: object, handler: Listener<M[N]>) {
    this.remove(name, (one) => one.owner === owner && one.handler === handler);
  }

  offAll(name: keyof M) {
    this.remove(name, () => true);
  }

  offAllCaller(owner: object) {
    for (const name in this.listeners) this.remove(name, (one) => one.owner === owner);
  }

  hasListener(name: keyof M): boolean {
    return this.listeners[name] !== undefined;
  }

  /** How many registrations there are in all. */
  get listenerCount(): number {
    let count = 0;
    for (const name in this.listeners) count += this.listeners[name]?.length ?? 0;
    return count;
  }

  /** A list is spread into the listeners' parameters, any other value is their one argument. */
  event<N extends keyof M>(name: N, ...given: Raise<M[N]>) {
    const list = this.listeners[name];
    if (!list) return;
    const value: unknown = given[0];
    const args: readonly unknown[] = Array.isArray(value) ? value : value === undefined ? [] : [value];
    for (const one of list) if (!one.removed) Reflect.apply(one.handler, one.owner, args);
  }

  private remove<N extends keyof M>(name: N, matches: (one: Registration<M[N]>) => boolean) {
    const list = this.listeners[name];
    if (!list?.some(matches)) return;
    const kept = list.filter((one) => {
      if (!matches(one)) return true;
      one.removed = true;
      return false;
    });
    if (kept.length > 0) this.listeners[name] = kept;
    else delete this.listeners[name];
  }
}
