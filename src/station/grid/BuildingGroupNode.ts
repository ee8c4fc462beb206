import type { BuildingEntity } from '../BuildingEntity';
import { BuildingPile } from './BuildingPile';

/** How much of what lies below a square is switched on. */
enum Switched {
  Off,
  Partly,
  On,
}

/** What is switched on only near the player. */
type Part = 'models' | 'colliders';

const SWITCHES = {
  models: {
    [Switched.On]: (pile: BuildingPile) => pile.ShowBuildingMesh(),
    [Switched.Off]: (pile: BuildingPile) => pile.HideBuidlingMesh(),
  },
  colliders: {
    [Switched.On]: (pile: BuildingPile) => pile.ForceEnableCollider(),
    [Switched.Off]: (pile: BuildingPile) => pile.DisableCollider(),
  },
};

/** Columns from the first to the last, both included. */
export interface GridWindow {
  x0: number;
  z0: number;
  x1: number;
  z1: number;
}

/** A square of the grid seen from above: four smaller squares or, at width 1, a column. */
export class BuildingGroupNode {
  readonly MinX: number;
  readonly MaxX: number;
  readonly MinZ: number;
  readonly MaxZ: number;
  private Children: BuildingGroupNode[] = [];
  private Pile: BuildingPile | undefined;
  private readonly states = { models: Switched.Off, colliders: Switched.Off };

  constructor(
    readonly CenterX: number,
    readonly CenterZ: number,
    readonly Width: number,
  ) {
    const half = Width / 2;
    this.MinX = CenterX - half;
    this.MaxX = CenterX + half;
    this.MinZ = CenterZ - half;
    this.MaxZ = CenterZ + half;
  }

  CheckOutOfRange(x: number, z: number): boolean {
    return x < this.MinX || x >= this.MaxX || z < this.MinZ || z >= this.MaxZ;
  }

  /** Which child holds a point. */
  private getIndex(x: number, z: number): number {
    return (x >= this.CenterX ? 1 : 0) + (z >= this.CenterZ ? 2 : 0);
  }

  private createChildren() {
    const { CenterX, CenterZ, Width } = this;
    const [step, width] = [Width / 4, Width / 2];
    this.Children = [
      new BuildingGroupNode(CenterX - step, CenterZ - step, width),
      new BuildingGroupNode(CenterX + step, CenterZ - step, width),
      new BuildingGroupNode(CenterX - step, CenterZ + step, width),
      new BuildingGroupNode(CenterX + step, CenterZ + step, width),
    ];
  }

  /** A square of twice the width that reaches toward a column outside; this one becomes a quarter of it. */
  extendRange(x: number, z: number): BuildingGroupNode {
    const { MinX, MaxX, MinZ, MaxZ } = this;
    const centerX = Math.abs(x - MaxX) < Math.abs(x - MinX) ? MaxX : MinX;
    const centerZ = Math.abs(z - MaxZ) < Math.abs(z - MinZ) ? MaxZ : MinZ;
    const larger = new BuildingGroupNode(centerX, centerZ, this.Width * 2);
    larger.createChildren();
    larger.Children[larger.getIndex(this.CenterX, this.CenterZ)] = this;
    larger.states.models = Switched.Partly;
    larger.states.colliders = Switched.Partly;
    return larger;
  }

  PushBuilding(building: BuildingEntity, x: number, y: number, z: number) {
    if (this.Width === 1) {
      this.Pile ??= new BuildingPile();
      this.Pile.PushBuilding(building, y);
      return;
    }
    if (this.Children.length === 0) this.createChildren();
    this.Children[this.getIndex(x, z)].PushBuilding(building, x, y, z);
  }

  FindPile(x: number, z: number): BuildingPile | undefined {
    return this.Width === 1 ? this.Pile : this.Children[this.getIndex(x, z)]?.FindPile(x, z);
  }

  /** Switches a column on wherever the player is, until a pass finds it too far away. */
  switchOn(part: Part, x: number, z: number) {
    if (this.Width === 1) this.turn(part, Switched.On);
    else if (this.states[part] === Switched.Off) this.states[part] = Switched.Partly;
    this.Children[this.getIndex(x, z)]?.switchOn(part, x, z);
  }

  /** Switches all columns in the window on and all others off; skips what is so already. */
  pass(part: Part, window: GridWindow) {
    const { MinX, MaxX, MinZ, MaxZ } = this;
    const { x0, z0, x1, z1 } = window;
    if (x1 < MinX || x0 >= MaxX || z1 < MinZ || z0 >= MaxZ) this.turn(part, Switched.Off);
    else if (x0 <= MinX && x1 >= MaxX - 1 && z0 <= MinZ && z1 >= MaxZ - 1) this.turn(part, Switched.On);
    else {
      for (const child of this.Children) child.pass(part, window);
      this.states[part] = Switched.Partly;
    }
  }

  private turn(part: Part, to: Switched.On | Switched.Off) {
    if (this.states[part] === to) return;
    this.states[part] = to;
    if (this.Pile) SWITCHES[part][to](this.Pile);
    for (const child of this.Children) child.turn(part, to);
  }
}
