import type { ComponentTable } from './ComponentFactory';

/** The class that makes each kind of building act. Only the start of the game imports it, see `ComponentFactory`. */
export const componentTable: ComponentTable = {
  byType: {},
  byDefense: {},
};
