import { PrefabPath } from '../base/PrefabPath';
import { ItemConfig } from '../core/ItemConfig';
import { PackageManager } from '../core/PackageManager';
import { PHYSICS } from '../engine';
import { GameRoleUI } from '../frontend/ui/GameRoleUI';
import { GameLevelUI } from '../hud/ui/GameLevelUI';
import { HOME_SKY } from '../progression/exploring/tables/SpaceAreaTable';
import { BuildingConfig } from '../station/BuildingConfig';
import { publicResources } from './publicResources';

/** How the root brings in a scene. */
export interface SceneEntry {
  /** The physics, the scene file, its prefabs and the pictures of its screen. */
  resources: string[];
  /** What the loading screen says. */
  Loadlab: string;
  /** Title of the error modal. */
  failure: string;
}

/** The five role models. */
const RoleRes = ['Man', 'Woman', 'Npc_02', 'Npc_03', 'Npc_04'].map(PrefabPath);

const buildings = (): string[] =>
  BuildingConfig.BuildingsCfgList.flatMap(({ BadMesh, Mesh }) => (BadMesh ? [BadMesh, Mesh] : [Mesh]).map(PrefabPath));

/** The pictures of the HUD, with what lies in its hot bar. */
const hudPictures = (): string[] => [
  ...GameLevelUI.loadList,
  ...PackageManager.ItemArray.flatMap(({ Itemid }) => ItemConfig.GetItemConfigById(Itemid ?? 0)?.Icon ?? []),
];

/** A scene with a station in it. */
const station =
  (Loadlab: string, failure: string) =>
  (sceneUrl: string, sky: string = HOME_SKY): SceneEntry => ({
    resources: [PHYSICS, sceneUrl, sky, ...hudPictures(), ...RoleRes, ...buildings(), ...publicResources()],
    Loadlab,
    failure,
  });

export const SceneEntries = {
  spaceArea: station('资源加载中', '模式场景资源加载失败！'),
  create: station('模式场景资源加载中', '模式场景资源加载失败！'),
  challenge: station('挑战场景资源加载中', '挑战场景资源加载失败！'),
  transcript: (sceneUrl: string): SceneEntry => ({
    resources: [PHYSICS, sceneUrl, ...hudPictures(), ...buildings(), ...publicResources()],
    Loadlab: '副本场景资源加载中',
    failure: '副本场景资源加载失败！',
  }),
  chooseRoles: (sceneUrl: string): SceneEntry => ({
    resources: [PHYSICS, sceneUrl, ...GameRoleUI.loadList, ...RoleRes],
    Loadlab: '选角场景资源加载中',
    failure: '选角场景资源加载失败！',
  }),
};
