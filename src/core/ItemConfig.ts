import { ItemData } from './ItemData';
import { ItemId } from './tables/ItemId';
import { ItemTable } from './tables/ItemTable';
import type { ItemConfigInfo } from './tables/itemKinds';
import { type NpcInfo, type NpcOfferInfo, NpcTable } from './tables/NpcTable';
import { TurnTable } from './tables/TurnTable';

export class ItemConfig {
  static readonly ItemTables = ItemTable;
  static readonly NpcTable = NpcTable;
  static readonly TurnTable = TurnTable;
  /** What each claim of free gold is worth, by the claims already made today. */
  static readonly GoldArray = [1, 1.2, 1.4, 1.6, 1.8, 2];

  /** The grab tool of each level. */
  static readonly BiuBiuId = [ItemId.Hook, ItemId.GravityGun];

  /** What the generator stores, how long a unit lasts in ms, and its fuel. */
  static readonly MaxPower = 36000;
  static readonly kPowerExpendDistanceTime = 1000;
  static readonly kElectricityGeneratorItem = { ItemId: ItemId.FuelCan, PowerValue: 600 };

  private static rows: Map<number, ItemConfigInfo> | undefined;

  static GetItemConfigById(id: number | null): ItemConfigInfo | undefined {
    ItemConfig.rows ??= new Map(ItemTable.map((row) => [row.Id, row]));
    return id === null ? undefined : ItemConfig.rows.get(id);
  }

  static iconOf(id: number | null | undefined): string {
    return ItemConfig.GetItemConfigById(id ?? null)?.Icon ?? '';
  }

  static nameOf(id: number | null | undefined): string {
    return ItemConfig.GetItemConfigById(id ?? null)?.Name ?? '';
  }

  /** The level of a grab tool; 0 for any other item. */
  static IsBiuJet(itemId: number | null): number {
    return itemId === null ? 0 : ItemConfig.BiuBiuId.indexOf(itemId) + 1;
  }

  static GetNpc(id: number): NpcInfo | undefined {
    return NpcTable.find((row) => row.Id === id);
  }

  static GetNpcItem(npcId: number, index: number): NpcOfferInfo | undefined {
    return ItemConfig.GetNpc(npcId)?.Item[index];
  }

  /** The short form of a list in server records. */
  static Exchange1(list: ItemData[]): [id: number, num: number][] {
    return list.map(({ Id, Num }) => [Id, Num]);
  }

  static Exchange2(list: [id: number, num: number][]): ItemData[] {
    return list.map(([id, num]) => new ItemData(id, num));
  }
}
