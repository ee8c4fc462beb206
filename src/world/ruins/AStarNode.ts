/** A cell of the walk grid. */
export class AStarNode {
  /** Cells with the same number can be reached from each other. */
  area = -1;

  /** The search that saw it last, and what that one noted. */
  search = 0;
  /** From the start to here, and on to the end at least. */
  cost = 0;
  total = 0;
  from: AStarNode | undefined;

  constructor(
    readonly x: number,
    readonly z: number,
    public walkable: boolean,
  ) {}
}
