import '../../tests/save';
import { expect, test, vi } from 'vitest';
import { makeStation, place } from '../../tests/station';
import { LevelScene } from '../core/LevelScene';
import { Box, Button, Camera3D, engine, stage, Vector3 } from '../engine';
import { BuildingIconView } from './BuildingIconView';

test('a sign steps back where a button of the HUD lies over it', () => {
  const building = place(makeStation([]), 1201, 0, 0, 0);
  const hud = stage.addChild(Object.assign(new Box(), { left: 0, right: 0, top: 0, bottom: 0 }));
  hud.addChild(BuildingIconView.BuildingIconLayer);
  hud.addChild(Object.assign(new Button(), { x: 300, y: 100, width: 60, height: 60, mouseEnabled: true }));
  const camera = new Camera3D('eyes');
  if (LevelScene.Ins) LevelScene.Ins.mCamera = camera;
  const sign = BuildingIconView.createUI('', building);
  const alphaAt = (x: number) => {
    vi.spyOn(camera, 'worldToStage').mockImplementation((_, point) =>
      Object.assign(point ?? {}, { x, y: 130, z: 0, w: 1 }),
    );
    for (let frame = 0; frame < 60; frame++) {
      engine.step();
      sign.updatePos(new Vector3());
    }
    return sign.alpha;
  };
  expect(alphaAt(270)).toBeLessThan(0.2);
  expect(alphaAt(200)).toBeGreaterThan(0.9);
  hud.destroy();
});
