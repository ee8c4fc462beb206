/** A cell of the walk grid. */
export class AStarNode {
  /** Cells with the same number can be reached from each other. */
  area = -1;

  /** The number of the search that saw the cell last. What follows was noted by that one. */
  search = 0;
  /** The length of the way from the start to here, and the least that all of a way through here can have. */
  cost = 0;
  total = 0;
  from: AStarNode | undefined;

  constructor(
    readonly x: number,
    readonly z: number,
    public walkable: boolean,
  ) {}
}
