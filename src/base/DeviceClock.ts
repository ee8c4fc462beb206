type Times<Name extends PropertyKey> = { [K in Name]?: number | null };

/**
 * Waits on the device's clock, which go on while the game is closed: research, repairs, probes, friends' work, offers to
 * keep something. The player may set that clock back meanwhile: a wait then lasts a whole one from now at the most.
 *
 *     const left = DeviceClock.left(GameData, 'BuildUnlockTime', UnlockTime * 1000);
 */
export class DeviceClock {
  /** ms until the time in `owner[name]`, at which a wait of `whole` ms ends. */
  static left<Name extends PropertyKey>(owner: Times<Name>, name: Name, whole: number): number {
    const now = Date.now();
    const end = owner[name] ?? 0;
    if (end > now + whole) owner[name] = now + whole;
    return Math.min(Math.max(end - now, 0), whole);
  }

  /** ms since the time in `owner[name]`, at which something began. */
  static since<Name extends PropertyKey>(owner: Times<Name>, name: Name): number {
    const now = Date.now();
    const start = owner[name] ?? 0;
    if (start > now) owner[name] = now;
    return Math.max(now - start, 0);
  }
}
