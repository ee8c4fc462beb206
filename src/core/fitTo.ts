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

/** Each place has a meaning of its own. A longer list is one of a later build, and goes on as it ends. */
function fitList(model: readonly unknown[], value: readonly unknown[]): unknown[] {
  const fitted = model.map((element, place) => fitTo(element, value[place]) ?? element);
  const further = value.slice(model.length).map((element) => fitTo(model.at(-1), element));
  return [...fitted, ...further.filter((element) => element !== undefined)];
}
