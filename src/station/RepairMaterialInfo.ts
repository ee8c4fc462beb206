/** How much of a material a broken building has got. */
export interface RepairMaterialInfo {
  Id: number;
  Now: number;
  Num: number;
}
