import type { ItemData } from '../../core/ItemData';
import { items } from '../../core/tables/items';

export enum FloatType {
  Common = 0,
  /** A chest that opens in a window of its own. */
  Window = 1,
}

/** Something that drifts past the station. */
export interface FloatInfo {
  id: number;
  Mesh: string;
  Items: ItemData[];
  Type?: FloatType;
}

/** How many rows hold the same things: each row is as likely as any other. */
type Lists = [rows: number, things: [id: number, num: number][]][];

/** A material to build with, what may come with it, and a page of a diary. */
// biome-ignore format: a row a line
const withMaterial = (material: number, page: number): Lists => [
  [32, [[material, 2]]],
  [15, [[material, 1]]],
  [8, [[material, 1], [2003, 2]]],
  [8, [[material, 1], [2006, 1]]],
  [4, [[material, 1], [2001, 2]]],
  [4, [[material, 1], [2029, 2]]],
  [4, [[material, 1], [2122, 1]]],
  [4, [[material, 1], [2006, 2]]],
  [4, [[material, 1], [2001, 1]]],
  [4, [[material, 1], [2122, 1], [2029, 1]]],
  [4, [[material, 1], [2029, 1]]],
  [4, [[material, 1], [2006, 1], [2122, 1]]],
  [1, [[material, 1], [page, 1]]],
];

// biome-ignore format: a row a line
const COMMON: { firstId: number; Mesh: string; lists: Lists }[] = [
  { firstId: 101, Mesh: 'Float12', lists: withMaterial(1101, 3001) },
  { firstId: 201, Mesh: 'Float13', lists: withMaterial(2004, 3002) },
  { firstId: 301, Mesh: 'Float9', lists: [
    [12, [[2006, 2]]],
    [6, [[2006, 1], [2008, 1]]],
    [6, [[2006, 1], [1101, 1]]],
    [4, [[2006, 1], [2004, 2]]],
    [4, [[2006, 2], [2008, 1]]],
    [4, [[2006, 1], [2004, 1], [1101, 1]]],
    [2, [[2006, 1], [2001, 1]]],
    [2, [[2006, 1], [1101, 1], [2001, 2]]],
    [2, [[2006, 1], [2008, 2]]],
    [2, [[2006, 1], [2001, 3]]],
    [2, [[2006, 1], [2001, 2]]],
    [1, [[2006, 1]]],
    [1, [[2006, 1], [3006, 1]]],
  ] },
  { firstId: 401, Mesh: 'Float5', lists: [
    [3, [[1101, 2], [2004, 2]]],
    [2, [[2006, 2], [2004, 1], [1101, 1], [2122, 2]]],
    [2, [[2006, 2], [2004, 1], [1101, 2]]],
    [2, [[2006, 1], [2004, 2], [1101, 1], [2122, 3]]],
    [2, [[2006, 1], [2004, 1], [1101, 1], [2001, 3]]],
    [1, [[1101, 3], [2004, 1]]],
    [1, [[1101, 4]]],
    [1, [[2006, 2], [2004, 1], [1101, 1], [2029, 1]]],
    [1, [[1101, 2], [2004, 2], [2029, 2]]],
    [1, [[2006, 3], [1101, 1], [3004, 1]]],
    [1, [[1101, 1], [2004, 3]]],
    [1, [[2006, 2], [2004, 1], [1101, 2], [2029, 1]]],
    [1, [[1101, 1], [2004, 2], [2029, 2]]],
    [1, [[2006, 2], [1101, 2]]],
  ] },
  { firstId: 501, Mesh: 'Float7', lists: [
    [2, [[2006, 1], [2004, 2], [1101, 1], [2001, 3]]],
    [2, [[2006, 2], [2004, 1], [1101, 2]]],
    [1, [[2006, 1], [2004, 2], [1101, 2]]],
    [1, [[2006, 2], [2004, 1], [1101, 1], [2122, 2]]],
    [1, [[2006, 1], [2004, 1], [1101, 3]]],
    [1, [[1101, 3], [2004, 3], [3003, 1]]],
    [1, [[2006, 2], [2004, 1], [1101, 2], [2122, 3]]],
    [1, [[1101, 3], [2004, 1], [2029, 1]]],
    [1, [[2006, 1], [2004, 2], [1101, 2], [2029, 2]]],
    [1, [[1101, 2], [2004, 2], [2008, 2]]],
    [1, [[2006, 1], [1101, 2], [2008, 1]]],
    [1, [[2006, 1], [2004, 1], [1101, 1], [2122, 2]]],
    [1, [[1101, 3], [2004, 1]]],
    [1, [[2006, 1], [2004, 2], [1101, 2], [2122, 3]]],
    [1, [[1101, 2], [2004, 2], [2029, 1]]],
    [1, [[2006, 3], [2004, 1], [1101, 1], [2029, 2]]],
    [1, [[1101, 2], [2004, 3], [2008, 2]]],
    [1, [[2006, 2], [1101, 2], [2008, 1]]],
  ] },
  { firstId: 601, Mesh: 'Float10', lists: [
    [1, [[2006, 4], [2004, 4], [1101, 4]]],
    [1, [[1101, 4], [2004, 8]]],
    [1, [[2006, 4], [1101, 8]]],
    [1, [[2002, 2], [2004, 5], [1101, 5]]],
    [1, [[2002, 3], [1101, 8]]],
    [1, [[1101, 8], [2004, 4], [3005, 1]]],
  ] },
];

const commonRows = COMMON.flatMap(({ firstId, Mesh, lists }) =>
  lists
    .flatMap(([rows, things]) => Array.from({ length: rows }, () => things))
    .map((things, index): FloatInfo => ({ id: firstId + index, Mesh, Items: items(...things) })),
);

/** The best finds there are; the HUD tells of them. */
const RARE: FloatInfo[] = [
  { id: 701, Mesh: 'Float6', Items: items([1101, 12], [2004, 12], [2001, 10], [2002, 5]) },
  { id: 702, Mesh: 'Float6', Items: items([1101, 20], [2004, 20], [2007, 4]) },
];

/** What drifts past all the time. */
export const RandomGen_Default = [...commonRows, ...RARE];

/** Chests that come now and then. */
export const intervalFloating: FloatInfo[] = [
  { id: 1, Mesh: 'Float14', Items: items([1101, 18], [2004, 18], [2001, 15], [2002, 7]), Type: FloatType.Window },
  { id: 2, Mesh: 'Float14', Items: items([1101, 25], [2004, 25], [2007, 6]), Type: FloatType.Window },
];

/** The first catches of the opening. */
export const GuideFloating: FloatInfo[] = [
  { id: 1, Mesh: 'Float5', Items: items([2001, 3], [2006, 1], [1101, 4]) },
  { id: 2, Mesh: 'Float10', Items: items([2004, 5], [1101, 6], [2006, 2]) },
];

/** What a catch may hold beside its things. */
export interface FloatChestInfo {
  /** The float's model. */
  MeshId: string;
  /** The share of its catches that hold this, from 0 to 1. */
  Range: number;
  Item: ItemData[];
}

export const ChestTable: FloatChestInfo[] = [
  { MeshId: 'Float5', Range: 0.3, Item: items([2105, 5]) },
  { MeshId: 'Float7', Range: 0.3, Item: items([2101, 5]) },
  { MeshId: 'Float10', Range: 0.5, Item: items([2002, 3]) },
  { MeshId: 'Float6', Range: 1, Item: items([2002, 5], [2105, 3], [2101, 3]) },
];
