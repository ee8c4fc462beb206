/** What a building does; only `Base` buildings carry others. */
export enum BuildingType {
  Base = 0,
  Produce = 1,
  Engine = 2,
  Culture = 3,
  Oxygen = 4,
  LifeSupportBarn = 5,
  DigestiveImprover = 6,
  Locker = 7,
  Medium = 8,
  Rocket = 9,
  SpaceProbe = 10,
  Businessman = 11,
  Friend = 12,
  Defense = 13,
  RiftPVP = 14,
  Npc = 15,
}
