import { ItemId } from '../../src/core/tables/ItemId';
import '../save';
import { CollisionGroup } from '../../src/base/CollisionGroup';
import { SceneType } from '../../src/base/SceneType';
import { GameRoot } from '../../src/core/GameRoot';
import { GameStorage } from '../../src/core/GameStorage';
import { LevelScene } from '../../src/core/LevelScene';
import {
  Camera3D,
  clonePrefab,
  engine,
  HitResult,
  loader,
  openScene,
  physics,
  type Scene3D,
  spaceRenderer,
  stage,
  timer,
  updateSpace,
  Vector3,
} from '../../src/engine';
import { publicResources } from '../../src/game/publicResources';
import { SceneEntries } from '../../src/game/SceneEntries';
import { AdapterTable } from '../../src/game/tables/AdapterTable';
import { componentTable } from '../../src/game/tables/componentTable';
import { meetHost } from '../../src/platform/GetSDK';
import { HOME_SKY } from '../../src/progression/exploring/tables/SpaceAreaTable';
import { BuildingConfig } from '../../src/station/BuildingConfig';
import { BuildingSystem } from '../../src/station/BuildingSystem';
import { BuildingUtil } from '../../src/station/BuildingUtil';
import { ComponentFactory } from '../../src/station/ComponentFactory';
import { HomeBuildingSave } from '../../src/station/HomeBuildingSave';
import { DropItemManager } from '../../src/world/floats/DropItemManager';
import { type Figure, measure } from './measure';

/**
 * A new player's station without the player, to be looked at and to be measured.
 * Taps place blocks; taps with a second finger or the Shift key take them down.
 */

const SURROUNDINGS = 'Resources/Conventional/Mian';
/** The figures are of a station of this many buildings, one in forty of which does something. */
const BUILDINGS = 3000;
const SIDE = 50;
const MONSTERS = 12;
const BLOCKS = [1101, 1111, 1115, 1116, 1117, 1121, 1131, 1230];
const MACHINES = [
  1201, 1202, 1203, 1204, 1205, 1206, 1207, 1209, 1210, 1214, 1215, 1217, 1218, 1219, 1220, 1221, 1222, 1223, 1225,
  1226,
];

ComponentFactory.Table = componentTable;
const eyes = new Camera3D('eyes');

function config(id: number) {
  const row = BuildingConfig.GetBuildingConfigWithID(id);
  if (!row) throw new Error(`There is no building ${id}`);
  return row;
}

function enterScene() {
  LevelScene.Ins?.mScene?.destroy();
  const scene: Scene3D | undefined = openScene(SURROUNDINGS, HOME_SKY);
  if (!scene) throw new Error('The scene is not there');
  const camera = eyes.clone();
  scene.add(camera);
  scene.show();
  LevelScene.Ins = Object.assign(Object.create(LevelScene.prototype), {
    mType: SceneType.SpaceArea,
    mScene: scene,
    mCamera: camera,
    DropItemManger: new DropItemManager(),
  });
  GameRoot.Ins = Object.assign(Object.create(GameRoot.prototype), { _ModleLevelScene: LevelScene.Ins });
}

function showStation(): BuildingSystem {
  enterScene();
  const system = new BuildingSystem();
  system.onInit(new HomeBuildingSave());
  return system;
}

/** A floor with rooms on it, as somebody who has played for months may have it. */
function greatStation() {
  return Array.from({ length: BUILDINGS }, (_, i) => {
    const cell = {
      x: (i % SIDE) - SIDE / 2,
      y: Math.floor(i / SIDE / SIDE),
      z: (Math.floor(i / SIDE) % SIDE) - SIDE / 2,
    };
    const id = i % 40 === 0 ? MACHINES[(i / 40) % MACHINES.length] : BLOCKS[i % BLOCKS.length];
    return BuildingUtil.CreateBuildingInfo(config(id), cell);
  });
}

async function bench(): Promise<Figure[]> {
  engine.pause();
  HomeBuildingSave.BuildingSave = greatStation();
  GameStorage.Save();
  const start = performance.now();
  const system = showStation();
  const loading: Figure = ['  loading it, once', performance.now() - start];
  const { mScene, mCamera } = LevelScene.Ins ?? {};
  for (let i = 0; i < MONSTERS; i++) {
    const monster = clonePrefab('Resources/Conventional/Monster1');
    monster?.position.set(i * 3 - SIDE / 2, 2, 0);
    if (monster) mScene?.add(monster);
  }
  mCamera?.position.set(-SIDE * 0.7, SIDE * 0.5, -SIDE * 0.7);
  spaceRenderer.resize(266, 150);
  const player = new Vector3(0, 3, 0);
  const figures = await measure([
    {
      label: 'station of 3,000 buildings, 12 monsters',
      run(round) {
        mCamera?.lookAt(new Vector3(4 * Math.sin(round / 10), 0, 0));
        timer.advance(1000 / 60);
        updateSpace();
        spaceRenderer.render();
      },
      draws: true,
    },
    { label: '  update of its buildings', run: () => system.onUpdate(player) },
    { label: '  the same while the player walks', run: (round) => system.onUpdate(player.set(round % 20, 3, 0)) },
  ]);
  const block = (round: number) => ({ x: (round % 8) - 20, y: 4, z: Math.floor(round / 8) % 24 });
  const building = await measure([
    {
      label: '  a block placed, and saved',
      run: (round) => system.DoCreateBuiding(block(round), config(ItemId.Block)),
    },
    {
      label: '  a block taken down, and saved',
      run(round) {
        const placed = system.FindBuildingByGrid(block(round));
        if (!placed || !system.PlayerRemoveBuiding(placed)) throw new Error('It stays');
      },
    },
  ]);
  return [...figures, ...building, loading];
}

const canvas = document.querySelector('canvas');
if (!canvas) throw new Error('No canvas');
await engine.start(canvas);
await physics.init();
meetHost(AdapterTable);
GameStorage.Load();
await new Promise((done) =>
  loader.load([...SceneEntries.spaceArea(SURROUNDINGS).resources, ...publicResources()], done),
);

eyes.position.set(-3, 4, -7);
eyes.lookAt(new Vector3(0.5, 1, -1));
const system = showStation();
const hit = new HitResult();
const look = () => {
  const { origin, direction } = (LevelScene.Ins?.mCamera ?? eyes).stageRay(stage.pointer.x, stage.pointer.y);
  physics.rayCastDir(origin, direction, 30, CollisionGroup.kBuildingGroup | CollisionGroup.kGroundGroup, hit);
  system.RefreshPreCreateBuilding(hit, config(ItemId.Block));
};
timer.every(100, system, look);
timer.everyFrame(hit, () => system.onUpdate(new Vector3(0, 1, -2)));
canvas.addEventListener('click', ({ shiftKey }) => {
  const building = system.GetHitBuilding(hit);
  const cell = system.CheckCanCreateBuiding(hit, config(ItemId.Block));
  if (shiftKey && building) system.PlayerRemoveBuiding(building);
  else if (cell && cell !== 'refused') system.DoCreateBuiding(cell, config(ItemId.Block));
});
Object.assign(window, { bench, system });
document.title = 'ready';
