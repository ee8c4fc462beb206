import { DeepCopy } from '../base/DeepCopy';

/**
 * Looks over a value that comes from outside: a stored text, the server, another player. Answers it with all that is
 * sound, or undefined when nothing of it is of use.
 */
export type Check<T> = (value: unknown) => T | undefined;

type Checks<T> = { [K in keyof T]: Check<T[K]> };
/** Checks that have an answer for any value. */
export type SureChecks<T> = { [K in keyof T]: (value: unknown) => T[K] };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The checks, to be put together: `check.list(check.record({ Id: check.number, Num: check.whole(1) }))`. */
export const check = {
  number: (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : undefined),
  text: (value: unknown) => (typeof value === 'string' ? value : undefined),
  flag: (value: unknown) => (typeof value === 'boolean' ? value : undefined),
  anyRecord: (value: unknown) => (isRecord(value) ? value : undefined),

  within:
    (least: number, most: number): Check<number> =>
    (value) =>
      typeof value === 'number' && value >= least && value <= most ? value : undefined,

  whole:
    (least = 0, most = Number.MAX_SAFE_INTEGER): Check<number> =>
    (value) =>
      typeof value === 'number' && Number.isInteger(value) && value >= least && value <= most ? value : undefined,

  /** Takes `instead` when the value is missing or damaged. */
  or:
    <T>(one: Check<T>, instead: NoInfer<T>) =>
    (value: unknown): T =>
      one(value) ?? DeepCopy(instead),

  orNull:
    <T>(one: Check<T>) =>
    (value: unknown): T | null =>
      one(value) ?? null,

  /** A list without those of its elements that are of no use. */
  list:
    <T>(one: Check<T>): Check<T[]> =>
    (value) =>
      Array.isArray(value) ? value.map(one).filter((element) => element !== undefined) : undefined,

  /** A list whose places each have a meaning of their own. It is of no use unless all of them are sound. */
  row: <T extends unknown[]>(...places: Checks<T>): Check<T> => {
    const isWhole = (row: unknown[]): row is T => !row.includes(undefined);
    return (value) => {
      const row = places.map((one, place) => one(Array.isArray(value) ? value[place] : undefined));
      return isWhole(row) ? row : undefined;
    };
  },

  /**
   * A record, which is of no use unless all members in `needed` are sound. Of those in `rest` the sound ones stay, and
   * all others go.
   */
  record: <Needed extends object, Rest extends object = object>(
    needed: Checks<Needed>,
    rest?: Checks<Rest>,
  ): Check<Needed & Partial<Rest>> => {
    const members = Object.entries<Check<unknown>>({ ...needed, ...rest });
    const isWhole = (record: object): record is Needed & Partial<Rest> =>
      Object.keys(needed).every((name) => name in record);
    return (value) => {
      if (!isRecord(value)) return undefined;
      const sound = members.map(([name, one]) => [name, one(value[name])]).filter(([, member]) => member !== undefined);
      const record: object = Object.fromEntries(sound);
      return isWhole(record) ? record : undefined;
    };
  },
};

/** What a JSON text says, if it is a record. */
export function parseRecord(text: string): Record<string, unknown> | undefined {
  try {
    return check.anyRecord(JSON.parse(text));
  } catch {
    return undefined;
  }
}
