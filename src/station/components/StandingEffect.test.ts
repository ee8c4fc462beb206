/*
 * Checks that StandingEffect copes with late loading and follows its building out of sight. The
 * pool's loader is replaced, so each test decides when a prefab arrives: on request in the first,
 * at once in the second.
 */
import { expect, test, vi } from 'vitest';
import { makeStation, place } from '../../../tests/station';
import { LevelScene } from '../../core/LevelScene';
import { ObjectPool } from '../../core/ObjectPool';
import { Node3D } from '../../engine';
import { StandingEffect } from './StandingEffect';

test('an effect that has yet to be loaded shows once, and only if it is still wanted', () => {
  const loads: ((node: Node3D) => void)[] = [];
  const building = place(makeStation(), 1101, 3, 1, 0);
  // Without a shown building, visible = true would be ignored and nothing would be loaded.
  building.EnableDisplay();
  vi.spyOn(ObjectPool.Ins, 'getItem').mockImplementation((_name, done) => loads.push(done));
  const effect = new StandingEffect(building, 'Late');
  const shown = () =>
    loads.map((done) => {
      const node = new Node3D('Late');
      done(node);
      return node.parent === LevelScene.Ins?.mScene;
    });
  effect.visible = true;
  effect.visible = false;
  expect(shown()).toEqual([false]);
  effect.visible = true;
  // Both requests are answered now. The first answer finds the effect wanted and is shown; the
  // second finds a copy in place and goes back to the pool.
  expect(shown()).toEqual([true, false]);
});

test('it goes out of sight with its building', () => {
  const building = place(makeStation(), 1101, 3, 1, 0);
  const node = new Node3D('Glow');
  vi.spyOn(ObjectPool.Ins, 'getItem').mockImplementation((_name, done) => done(node));
  building.EnableDisplay();
  new StandingEffect(building, 'Glow').visible = true;
  expect(node.parent).not.toBeNull();
  building.DisableDisplay();
  expect(node.parent).toBeNull();
});
