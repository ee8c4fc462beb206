/** A structural copy of records and lists; missing members become null. */
export function DeepCopy<T>(value: T): T;
export function DeepCopy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copyMember);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copyMember(member)]));
}

const copyMember = (member: unknown): unknown => (member === undefined ? null : DeepCopy(member));
