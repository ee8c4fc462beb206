import type { AStarCfg } from '../tables/TranscriptTable';
import { AStarNode } from './AStarNode';

interface Point {
  x: number;
  z: number;
}

/** From one look at a straight way to the next, in cells. */
const LOOK = 0.2;

/** Where the monsters of a ruin can walk. */
export class AStarGrid {
  readonly numCols: number;
  readonly numRows: number;
  readonly cellSize: number;
  readonly offectX: number;
  readonly offectZ: number;
  /** By column, then by row. */
  private readonly _nodes: AStarNode[][];
  private _startNode: AStarNode | undefined;
  private _endNode: AStarNode | undefined;
  /** A cell was blocked or freed since the areas were last numbered. */
  private hasChanged = true;

  constructor({ Cols, Rows, CellSize, OffsetX, OffsetZ, WalkMap }: AStarCfg) {
    this.numCols = Cols;
    this.numRows = Rows;
    this.cellSize = CellSize;
    this.offectX = OffsetX;
    this.offectZ = OffsetZ;
    const blocked = new Set(WalkMap);
    this._nodes = Array.from({ length: Cols }, (_c, col) =>
      Array.from({ length: Rows }, (_r, row) => new AStarNode(col, row, !blocked.has(col * Rows + row))),
    );
  }

  get startNode(): AStarNode | undefined {
    return this._startNode;
  }

  get endNode(): AStarNode | undefined {
    return this._endNode;
  }

  /** Undefined outside the grid. */
  getNode(col: number, row: number): AStarNode | undefined {
    return this._nodes[col]?.[row];
  }

  private cellAt({ x, z }: Point): Point {
    const { cellSize } = this;
    return { x: Math.round((x - this.offectX) / cellSize), z: Math.round((z - this.offectZ) / cellSize) };
  }

  /** The cell around a point; half-way between two it is the upper one. */
  findNode(x: number, z: number): AStarNode | undefined {
    const cell = this.cellAt({ x, z });
    return this.getNode(cell.x, cell.z);
  }

  /** The point itself where one can walk, or else the middle of the nearest free cell beside it. */
  findFooting(point: Point): Point | undefined {
    if (this.isFree(point)) return point;
    const { cellSize, offectX, offectZ } = this;
    let nearest: Point | undefined;
    let least = Number.POSITIVE_INFINITY;
    this.forEachNeighbor(this.cellAt(point), (node) => {
      const [x, z] = [node.x * cellSize + offectX, node.z * cellSize + offectZ];
      const distance = Math.hypot(x - point.x, z - point.z);
      if (distance >= least) return;
      least = distance;
      nearest = { x, z };
    });
    return nearest;
  }

  /** False where nobody can stand. */
  setStartNode(col: number, row: number): boolean {
    const node = this.getNode(col, row);
    if (!node?.walkable) return false;
    this._startNode = node;
    return true;
  }

  /** False where nobody can stand. */
  setEndNode(col: number, row: number): boolean {
    const node = this.getNode(col, row);
    if (!node?.walkable) return false;
    this._endNode = node;
    return true;
  }

  setWalkable(col: number, row: number, walkable: boolean) {
    const node = this.getNode(col, row);
    if (!node || node.walkable === walkable) return;
    node.walkable = walkable;
    this.hasChanged = true;
  }

  isFree({ x, z }: Point): boolean {
    return this.findNode(x, z)?.walkable === true;
  }

  /** Whether nothing stands on the straight way between two points. */
  isOpen(from: Point, x: number, z: number): boolean {
    const steps = Math.ceil(Math.hypot(x - from.x, z - from.z) / (this.cellSize * LOOK));
    for (let step = 1; step <= steps; step++) {
      const part = step / steps;
      if (!this.isFree({ x: from.x + (x - from.x) * part, z: from.z + (z - from.z) * part })) return false;
    }
    return true;
  }

  /** The walkable cells around one, also those that lie between two blocked corners. */
  forEachNeighbor({ x, z }: Point, visit: (node: AStarNode) => void) {
    for (let col = x - 1; col <= x + 1; col++) {
      for (let row = z - 1; row <= z + 1; row++) {
        const node = this.getNode(col, row);
        if (node?.walkable && (col !== x || row !== z)) visit(node);
      }
    }
  }

  /** Answers at once, so that whoever can't be reached costs no search. */
  isConnected(a: AStarNode, b: AStarNode): boolean {
    if (this.hasChanged) this.numberAreas();
    return a.area === b.area;
  }

  private numberAreas() {
    this.hasChanged = false;
    const nodes = this._nodes.flat();
    for (const node of nodes) node.area = -1;
    for (const [number, first] of nodes.entries()) {
      if (!first.walkable || first.area >= 0) continue;
      first.area = number;
      const open = [first];
      for (let node = open.pop(); node; node = open.pop()) {
        this.forEachNeighbor(node, (next) => {
          if (next.area >= 0) return;
          next.area = number;
          open.push(next);
        });
      }
    }
  }
}
