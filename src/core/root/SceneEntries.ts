import { BuildingConfig } from '../../station/BuildingConfig';
import { PrefabPath } from '../PrefabPath';

/** Surroundings of every scene with a station in it. */
const STATION = PrefabPath('Mian');

/** How the root brings in a scene. */
export interface SceneEntry {
  /** The scene file and the prefabs that it needs. */
  resources: string[];
  /** What the loading screen says. */
  Loadlab: string;
  /** Title of the error modal. */
  failure: string;
}

/** The five role models. */
export const RoleRes = ['Man', 'Woman', 'Npc_02', 'Npc_03', 'Npc_04'].map(PrefabPath);

const buildings = (): string[] =>
  BuildingConfig.BuildingsCfgList.flatMap(({ BadMesh, Mesh }) => (BadMesh ? [BadMesh, Mesh] : [Mesh]).map(PrefabPath));

export const SceneEntries = {
  spaceArea: (): SceneEntry => ({
    resources: [STATION, ...RoleRes, ...buildings()],
    Loadlab: '资源加载中',
    failure: '模式场景资源加载失败！',
  }),
  create: (): SceneEntry => ({
    resources: [STATION, ...RoleRes, ...buildings()],
    Loadlab: '模式场景资源加载中',
    failure: '模式场景资源加载失败！',
  }),
  challenge: (): SceneEntry => ({
    resources: [STATION, ...RoleRes, ...buildings()],
    Loadlab: '挑战场景资源加载中',
    failure: '挑战场景资源加载失败！',
  }),
  transcript: (sceneUrl: string): SceneEntry => ({
    resources: [sceneUrl, ...buildings()],
    Loadlab: '副本场景资源加载中',
    failure: '副本场景资源加载失败！',
  }),
  chooseRoles: (): SceneEntry => ({
    resources: [PrefabPath('MianUI'), ...RoleRes],
    Loadlab: '选角场景资源加载中',
    failure: '选角场景资源加载失败！',
  }),
};
