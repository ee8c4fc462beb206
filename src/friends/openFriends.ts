import { GameData } from '../core/GameData';
import { ItemId } from '../core/tables/ItemId';
import { BuildingConfig } from '../station/BuildingConfig';
import type { BuildingSystem } from '../station/BuildingSystem';
import { GivenBuildings } from '../station/GivenBuildings';
import { FriendModel } from './FriendModel';

const AREA_OF_FRIENDS = 9002;

/** Whoever has come far enough can hire friends, and gets the broken gravity cannon for them to work at. */
export function openFriends(station: BuildingSystem) {
  if (GameData.FarId < AREA_OF_FRIENDS || FriendModel.UnlockFriend) return;
  FriendModel.UnlockFriend = true;
  if (!station.getBuildigByConfigId(ItemId.GravityCannon))
    GivenBuildings.build(station, BuildingConfig.FriendBuildings);
}
