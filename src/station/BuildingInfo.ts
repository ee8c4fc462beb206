import type { MVec3 } from '../base/MVec3';

/** A placed building as it is saved. */
export interface BuildingInfo {
  /** Its row of the building table. */
  ConfigID: number;
  /** The centre column of its bottom layer. */
  Grid: MVec3;
  /** Degrees about the vertical axis. */
  RotDir: number;
  /** 0 is broken. */
  Level: number;
  /** What the building's component keeps; null until it first saves. */
  ComponentData: Record<string, unknown> | null;
  /** Given when the building first stands; the very first one is 0. */
  OnlyId?: number;
  /** A raid left its mark on the building. */
  Damage?: boolean;
  /** When the running repair ends, ms since the epoch. */
  RepairTime?: number | null;
}
