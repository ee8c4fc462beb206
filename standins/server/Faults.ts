type Kind = 'refuse' | 'garble' | 'delay';

interface Fault {
  kind: Kind;
  /** Of one action, or of so many answers one. */
  of: string | number;
  ms: number;
}

/** What goes wrong on purpose. */
export class Faults {
  private readonly faults: Fault[] = [];
  private answers = 0;

  /** With a number one answer in so many, with a text the action of that name. */
  add(kind: Kind, of: string | number, ms = 0) {
    this.faults.push({ kind, of, ms });
  }

  clear() {
    this.faults.length = 0;
  }

  /** What happens to the next answer. */
  next(action: string): { isRefused: boolean; isGarbled: boolean; ms: number } {
    this.answers++;
    const due = this.faults.filter(({ of }) => (typeof of === 'number' ? this.answers % of === 0 : of === action));
    return {
      isRefused: due.some(({ kind }) => kind === 'refuse'),
      isGarbled: due.some(({ kind }) => kind === 'garble'),
      ms: Math.max(0, ...due.map(({ ms }) => ms)),
    };
  }
}
