import { EventCenter } from '../../src/base/EventCenter';
import { GameData } from '../../src/core/GameData';
import { ItemData } from '../../src/core/ItemData';
import { LevelScene } from '../../src/core/LevelScene';
import { PackageManager } from '../../src/core/PackageManager';
import { PlayerAttribute } from '../../src/core/PlayerAttribute';
import { ItemId } from '../../src/core/tables/ItemId';
import { engine, Vector3 } from '../../src/engine';
import { BuildingConfig } from '../../src/station/BuildingConfig';
import { CmpProduce } from '../../src/station/components/CmpProduce';

/** What a player has built after some days: item, place on the floor and direction. */
// biome-ignore format: a building a line
const BUILDINGS: readonly [id: number, x: number, z: number, turn?: number][] = [
  [ItemId.PlantBed, -1, -2],
  [ItemId.PlantBed, 0, -3],
  [ItemId.PlantBed, -1, -4],
  [ItemId.PottedTree, 1, -6],
  [ItemId.PottedTree, -3, -5],
  [ItemId.Workbench, 7, -3, 90],
  [1203 /* 简易火炉 */, 7, -1, 90],
  [ItemId.LifeSupport, 8, -4],
  [ItemId.SmallLocker, 6, -5],
  [ItemId.Merchant, 6, -7],
  [ItemId.SmallCannon, 1, -9],
  [ItemId.SmallCannon, 8, -7],
];
/** What grows is not quite ripe. */
const GROWN = 0.7;
const FLOOR = { left: -4, right: 8, near: 4, far: -9 };
const TILES = [1102 /* Brenlo星石花砖 */, ItemId.Block];
const THINGS = [
  [2211 /* 辉银重剑 */, 1],
  [2217 /* 血钻速射枪 */, 1],
  [ItemId.Grenade, 12],
  [ItemId.Block, 20],
  [1117 /* 玻璃砖 */, 16],
  [ItemId.BakedPotato, 6],
] as const;
const VIEW = { from: new Vector3(2.5, 1.2, 2.5), yaw: 165 };
/** Frames after which nothing that came with the player is news. */
const SETTLING = 600;

/** Turns the new station that the player stands on into one that can be shown, and has the player look at it. */
export function furnish() {
  const { BuildingSys, mPlayerEntity } = LevelScene.Ins ?? {};
  if (!BuildingSys || !mPlayerEntity) throw new Error('Nobody is at home');
  const build = (id: number, x: number, y: number, z: number, turn = 0) => {
    const config = BuildingConfig.GetBuildingConfigWithID(id);
    return config && BuildingSys.DoCreateBuiding({ x, y, z }, config, turn);
  };
  for (let x = FLOOR.left; x <= FLOOR.right; x++) {
    for (let z = FLOOR.far; z <= FLOOR.near; z++) {
      if (!BuildingSys.FindBuildingByPos({ x, y: 0, z })) build(TILES[Math.abs(x + z) % 2], x, 0, z);
    }
  }
  for (const [id, x, z, turn] of BUILDINGS) {
    const machine = build(id, x, 1, z, turn)?.mComponent;
    if (id !== ItemId.PlantBed || !(machine instanceof CmpProduce)) continue;
    machine.StartCreate(machine.Config.Items[0], 0);
    machine.Slots[0].GenResidueTime *= 1 - GROWN;
  }
  BuildingSys.getBuildigByConfigId(ItemId.Rocket)?.setLevel(1);
  PackageManager.grabToolCell.Itemid = ItemId.GravityGun;
  PackageManager.AddItem(THINGS.map(([id, num]) => new ItemData(id, num)));
  GameData.AddGold(3280);
  mPlayerEntity.position = VIEW.from;
  mPlayerEntity.mPlayer.eulerY = VIEW.yaw;
  EventCenter.Ins.event(EventCenter.kThingsBtn);
  PlayerAttribute.addHp(PlayerAttribute.HpMaxNum);
  engine.step(SETTLING);
  // Some windows open by themselves.
  EventCenter.Ins.event(EventCenter.kCloseUI);
}
