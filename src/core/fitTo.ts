/**
 * A stored value in the shape of its default: what is missing or damaged in a list or record comes from there.
 * Undefined when it is of another kind altogether.
 */
export function fitTo(model: unknown, value: unknown): unknown {
  if (typeof value === 'number' && !Number.isFinite(value)) return undefined;
  if (typeof value !== typeof model || Array.isArray(value) !== Array.isArray(model) || value === null)
    return undefined;
  if (Array.isArray(model) && Array.isArray(value)) return fitList(model, value);
  if (typeof model !== 'object' || model === null) return value;
  return Object.fromEntries(
    Object.entries(model).map(([name, member]) => [name, fitTo(member, Reflect.get(Object(value), name)) ?? member]),
  );
}

const idOf = (element: unknown): unknown => Reflect.get(Object(element), 'Id');

/**
 * Records are found by their `Id`, since tables grow in the middle, too; those that share one, and what has none, go by
 * their order. What is left is of a later build, and stays at the end.
 */
function fitList(model: readonly unknown[], value: readonly unknown[]): unknown[] {
  const left = [...value];
  const fitted = model.map((element) => {
    const place = left.findIndex((one) => idOf(one) === idOf(element));
    const [found] = place < 0 ? [] : left.splice(place, 1);
    return fitTo(element, found) ?? element;
  });
  const further = left.map((element) => fitTo(model.at(-1), element));
  return [...fitted, ...further.filter((element) => element !== undefined)];
}
