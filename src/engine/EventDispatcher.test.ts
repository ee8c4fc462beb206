import { expect, test } from 'vitest';
import { EventDispatcher } from './EventDispatcher';

type Events = { pair: [id: number, count: number]; flag: [on: boolean]; chest: [items: number[]]; plain: [] };

test('arguments, repeated registrations and removals during a raise', () => {
  const bus = new EventDispatcher<Events>();
  const owner = {};
  const heard: unknown[] = [];
  const onPair = (id: number, count: number) => heard.push(`pair ${id} ${count}`);
  const later = () => heard.push('later');
  const first = () => bus.off('plain', owner, later);

  bus.on('pair', owner, onPair);
  bus.on('pair', owner, onPair);
  bus.on('flag', owner, (on) => heard.push(on));
  bus.on('chest', owner, (items) => heard.push(items.length));
  bus.on('plain', owner, first);
  bus.on('plain', owner, later);
  bus.event('pair', [7, 2]);
  bus.event('flag', false);
  bus.event('chest', [[1, 2, 3]]);
  bus.event('plain');
  expect(heard).toEqual(['pair 7 2', false, 3]);

  bus.offAllCaller(owner);
  bus.event('pair', [1, 1]);
  expect(heard).toHaveLength(3);
  expect(bus.listenerCount).toBe(0);
});
