import { expect, test } from 'vitest';
import { EventDispatcher } from './EventDispatcher';
import { Control } from './stage';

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

test('who has ended hears nothing more, wherever it listened', () => {
  const buses = [new EventDispatcher<Events>(), new EventDispatcher<Events>()];
  const [ended, other] = [new Control(), new Control()];
  const heard: object[] = [];
  for (const bus of buses) for (const owner of [ended, other]) bus.on('plain', owner, () => heard.push(owner));
  buses[0].on('flag', ended, () => ended.destroy());
  buses[0].event('flag', true);
  for (const bus of buses) bus.event('plain');
  expect(heard).toEqual([other, other]);
  expect(buses.map((bus) => bus.listenerCount)).toEqual([1, 1]);
});
