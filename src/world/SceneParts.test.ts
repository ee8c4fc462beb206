import { expect, test, vi } from 'vitest';
import { Vector3 } from '../engine';
import { SceneParts, Turn } from './SceneParts';

const feet = new Vector3();

function makeParts() {
  const parts = new SceneParts();
  const log: string[] = [];
  const part = (name: string) => ({ onUpdate: () => log.push(name), onUninit: () => log.push(`${name} ends`) });
  return { parts, log, part };
}

test('parts live by turns, whenever they came, and end the other way round, whatever goes wrong', () => {
  const { parts, log, part } = makeParts();
  parts.add(part('merchant'), Turn.Last);
  parts.add(part('buildings'), Turn.Buildings);
  parts.add(part('player'), Turn.Player);
  parts.add(part('camera'), Turn.Player);
  parts.onUpdate(feet);
  expect(log.splice(0)).toEqual(['player', 'camera', 'buildings', 'merchant']);

  const fault = new Error('no screen');
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  parts.add(
    {
      onUninit: () => {
        throw fault;
      },
    },
    Turn.Hud,
  );
  parts.onUninit();
  expect(log).toEqual(['merchant ends', 'buildings ends', 'camera ends', 'player ends']);
  expect(complaint.mock.calls).toEqual([[fault]]);
});

test('a scene that grows or ends in the middle of a frame gives nobody a second turn, or one after the end', () => {
  const { parts, log, part } = makeParts();
  const stick = { onUpdate: () => parts.add(part('keys'), Turn.Camera) };
  parts.add(stick, Turn.Press);
  parts.add(part('player'), Turn.Player);
  parts.onUpdate(feet);
  expect(log.splice(0)).toEqual(['player']);
  stick.onUpdate = () => 0;
  parts.add({ onUpdate: () => parts.onUninit() }, Turn.Monsters);
  parts.add(part('hud'), Turn.Hud);
  parts.onUpdate(feet);
  expect(log).toEqual(['keys', 'player', 'hud ends', 'player ends', 'keys ends']);
});
