/** A cell of the building grid, in whole numbers. */
export interface MVec3 {
  x: number;
  y: number;
  z: number;
}
