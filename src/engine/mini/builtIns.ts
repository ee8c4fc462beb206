// What the language has since 2022, for phones whose engines are older.

const missing = (owner: object, name: string, value: unknown) => {
  if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
};

function at(this: ArrayLike<unknown>, index: number): unknown {
  return this[index < 0 ? this.length + index : index];
}

function findLast(this: unknown[], fits: (value: unknown, index: number, all: unknown[]) => boolean): unknown {
  for (let i = this.length - 1; i >= 0; i--) if (fits(this[i], i, this)) return this[i];
  return undefined;
}

missing(Array.prototype, 'at', at);
missing(Array.prototype, 'findLast', findLast);
missing(
  Object,
  'hasOwn',
  (owner: object, name: PropertyKey) => Reflect.getOwnPropertyDescriptor(owner, name) !== undefined,
);

export {};
