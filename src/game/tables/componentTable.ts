import type { ComponentTable } from '../../station/ComponentFactory';

/** The class that makes each kind of building act. Only the start of the game imports it, see `ComponentFactory`. */
export const componentTable: ComponentTable = {
  byType: {},
  byDefense: {},
};
