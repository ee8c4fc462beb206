/** A maker that makes each thing once: the same arguments give the same thing again. */
export function keep<A extends (string | number)[], T>(make: (...args: A) => T): (...args: A) => T {
  const made = new Map<string, T>();
  return (...args) => {
    const key = args.join();
    const thing = made.get(key) ?? make(...args);
    made.set(key, thing);
    return thing;
  };
}
