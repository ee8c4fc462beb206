import { groupBit } from '../engine';

/** What rays can look for: one bit each. */
export class CollisionGroup {
  static readonly kDefaultGroup = groupBit(0);
  static readonly kGroundGroup = groupBit(1);
  static readonly kBuildingGroup = groupBit(2);
  static readonly KFloatingGroup = groupBit(3);
  static readonly kMonsterGroup = groupBit(5);
  /** The ground of a ruin. */
  static readonly kTranGroundGroup = groupBit(6);
  static readonly kPlayerGroup = groupBit(10);
  /** Buildings and the ground of a ruin: what one stands on and bumps into. */
  static readonly kSolidGroups = CollisionGroup.kBuildingGroup | CollisionGroup.kTranGroundGroup;
}
