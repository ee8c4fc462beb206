/** What a tool is good for, and what a block in a ruin wants. */
export enum ToolType {
  None = 0,
  Axe = 1,
  Pick = 2,
  Shovel = 3,
}
