import { Container } from 'pixi.js';
import { asContainer } from './DisplayNode';
import type { View } from './View';

const checked = new WeakSet<object>();

/** The fields of a view that the drawing library works with. */
export function innerFields(view: View): readonly unknown[] {
  const { uid, children, effects } = asContainer(view);
  return [uid, children, effects];
}

/**
 * A screen that used one of the drawing library's names for a member of its own would break its drawing
 * without the compiler's notice, so this says it when the screen is first shown.
 */
export function checkNames(view: View, fields: readonly unknown[], base: object) {
  const kind = view.constructor;
  if (checked.has(kind)) return;
  checked.add(kind);
  const taken = ['uid', 'children', 'effects'].filter((_, i) => innerFields(view)[i] !== fields[i]);
  // In the built game a field is assigned, and that would end up in the library's setter.
  for (const name of Object.keys(view)) {
    if (Object.getOwnPropertyDescriptor(Container.prototype, name)?.set) taken.push(name);
  }
  for (let proto = Object.getPrototypeOf(view); proto && proto !== base; proto = Object.getPrototypeOf(proto)) {
    for (const name of Object.getOwnPropertyNames(proto)) {
      // What controls define anew, like destroy, may be carried on.
      if (name !== 'constructor' && name in Container.prototype && !isOurs(base, name)) taken.push(name);
    }
  }
  if (taken.length > 0) throw new Error(`${kind.name} needs other names for: ${taken.join(', ')}`);
}

function isOurs(base: object, name: string): boolean {
  for (let proto = base; proto && proto !== Container.prototype; proto = Object.getPrototypeOf(proto)) {
    if (Object.hasOwn(proto, name)) return true;
  }
  return false;
}
