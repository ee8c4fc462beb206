import type { AStarGrid } from './AStarGrid';
import type { AStarNode } from './AStarNode';

const DIAGONAL = Math.SQRT2;
/** The cost of a step around a blocked corner, which grazes what stands there: any short way around it is better. */
const CORNER = 3;

/** Finds the shortest way across a walk grid. */
export class AStarPathfinder {
  private static searches = 0;

  /** From the start to the end, both included. */
  path: AStarNode[] = [];
  /** Still to be looked at. A heap: nobody's total is below that of the one at half its place. */
  private readonly open: AStarNode[] = [];

  findPath(grid: AStarGrid): boolean {
    const { startNode: start, endNode: end } = grid;
    this.path = [];
    if (!start || !end || !grid.isConnected(start, end)) return false;
    const search = ++AStarPathfinder.searches;
    const reach = (node: AStarNode, cost: number, from?: AStarNode) => {
      if (node.search === search && node.cost <= cost) return;
      node.search = search;
      node.cost = cost;
      node.total = cost + estimate(node, end);
      node.from = from;
      this.put(node);
    };
    reach(start, 0);
    for (let node = this.takeBest(); node && node !== end; node = this.takeBest()) {
      const from = node;
      grid.forEachNeighbor(from, (next) => reach(next, from.cost + stepCost(grid, from, next), from));
    }
    this.open.length = 0;
    for (let node: AStarNode | undefined = end; node; node = node.from) this.path.push(node);
    this.path.reverse();
    return true;
  }

  private put(node: AStarNode) {
    const { open } = this;
    let index = open.indexOf(node);
    if (index < 0) index = open.push(node) - 1;
    for (let parent = (index - 1) >> 1; index > 0 && open[parent].total > node.total; parent = (index - 1) >> 1) {
      open[index] = open[parent];
      open[parent] = node;
      index = parent;
    }
  }

  private takeBest(): AStarNode | undefined {
    const { open } = this;
    const best = open[0];
    const last = open.pop();
    if (!last || last === best) return best;
    let index = 0;
    for (let child = 1; child < open.length; child = 2 * index + 1) {
      if (child + 1 < open.length && open[child + 1].total < open[child].total) child++;
      if (open[child].total >= last.total) break;
      open[index] = open[child];
      index = child;
    }
    open[index] = last;
    return best;
  }
}

function stepCost(grid: AStarGrid, from: AStarNode, to: AStarNode): number {
  if (from.x === to.x || from.z === to.z) return 1;
  const isFree = grid.getNode(from.x, to.z)?.walkable && grid.getNode(to.x, from.z)?.walkable;
  return isFree ? DIAGONAL : CORNER;
}

/** How long the way would be if nothing stood in it. */
function estimate(a: AStarNode, b: AStarNode): number {
  const [x, z] = [Math.abs(a.x - b.x), Math.abs(a.z - b.z)];
  return Math.max(x, z) + (DIAGONAL - 1) * Math.min(x, z);
}
