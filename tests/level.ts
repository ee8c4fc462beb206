import { GuideStep } from '../src/base/GuideStep';
import { PrefabPath } from '../src/base/PrefabPath';
import { GameData } from '../src/core/GameData';
import { ItemData } from '../src/core/ItemData';
import { PackageManager } from '../src/core/PackageManager';
import { type Screen, Screens } from '../src/core/Screens';
import { ItemId } from '../src/core/tables/ItemId';
import { addPrefab, Camera3D, engine, Node3D, physics, timer } from '../src/engine';
import { BuildingConfig } from '../src/station/BuildingConfig';
import type { LevelHud } from '../src/world/LevelHud';
import { SpaceAreaScene } from '../src/world/SpaceAreaScene';
import { BulletTable } from '../src/world/tables/BulletTable';
import { PlainHud } from './hud';
import { makeRoot } from './root';
import { loadSave } from './save';

/** The nodes that the player's model has. */
function character(): Node3D {
  const eyes = new Camera3D('MainCamera');
  eyes.position.y = 1.6;
  eyes.turn(0, 180, 0);
  const hands = new Node3D('Hands_Arms');
  hands.add(new Node3D('Wuqi_Point'));
  return new Node3D('Character').add(eyes.add(new Node3D('Rotation').add(new Camera3D('AimCamera'), hands)));
}

function building(name: string): Node3D {
  const model = new Node3D(name);
  model.addCollider({ shape: 'box', size: [1, 1, 1], center: [0, 0.5, 0] });
  return model;
}

/** The station of a player who has just finished the opening, with the sword at hand, or another level, with models that are mere boxes. */
export async function startLevel<Scene extends SpaceAreaScene = SpaceAreaScene>(
  View: new () => Screen & LevelHud = PlainHud,
  Level: new () => SpaceAreaScene | Scene = SpaceAreaScene,
): Promise<SpaceAreaScene | Scene> {
  Screens.Table = { GameLevelView: { View, stays: true }, CreateMainView: { View, stays: true } };
  await physics.init();
  loadSave();
  Object.assign(GameData, {
    isLookStory: 1,
    guideStep: GuideStep.End,
    FirstHunger: false,
    AllowSound: false,
    AllowMusic: false,
    AllowVibrator: false,
  });
  GameData.PlayerPos = null;
  PackageManager.AddItem([new ItemData(ItemId.Sword, 1)]);
  PackageManager.SetItemToItemArrayFirst(ItemId.Sword);
  addPrefab(SpaceAreaScene.SceneUrl, new Node3D('Surroundings'));
  addPrefab(PrefabPath('Character'), character());
  for (const { Mesh, BadMesh } of BuildingConfig.BuildingsCfgList) {
    for (const name of BadMesh ? [Mesh, BadMesh] : [Mesh]) addPrefab(PrefabPath(name), building(name));
  }
  for (const { BulletMesh, ExplodeMesh } of BulletTable) {
    for (const name of [BulletMesh, ExplodeMesh]) addPrefab(PrefabPath(name), new Node3D(name));
  }
  Object.assign(makeRoot(), { isGuide: false, delta: 1 / 60 });
  const scene = new Level();
  scene.onInit();
  timer.everyFrame(scene, () => scene.onUpdate(1 / 60));
  engine.step(5);
  return scene;
}
