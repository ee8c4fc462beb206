/** A question that the server doesn't answer. */
export class Refusal extends Error {}

/** What a question says. Whatever is missing, or of another kind, is refused, so that faults of the game show. */
export class Arguments {
  constructor(private readonly values: ReadonlyMap<string, unknown>) {}

  static parse(json: string): Arguments {
    const values: unknown = JSON.parse(json);
    if (typeof values !== 'object' || values === null) throw new Refusal('No arguments');
    return new Arguments(new Map(Object.entries(values)));
  }

  text(name: string): string {
    const value = this.values.get(name);
    if (typeof value !== 'string') throw new Refusal(`${name} should be a text`);
    return value;
  }

  /** A text that isn't empty. */
  id(name: string): string {
    const value = this.text(name);
    if (!value) throw new Refusal(`${name} is empty`);
    return value;
  }

  number(name: string): number {
    const value = this.values.get(name);
    if (typeof value !== 'number' || !Number.isFinite(value)) throw new Refusal(`${name} should be a number`);
    return value;
  }

  /** Some numbers travel as texts. */
  textOrNumber(name: string): string {
    return typeof this.values.get(name) === 'number' ? String(this.number(name)) : this.id(name);
  }
}
