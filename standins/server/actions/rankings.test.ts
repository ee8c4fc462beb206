/*
 * Calls the ranking handlers directly, on a new World for each test, and reads most replies
 * through the game's own `answers`. The first test follows how places are paid after a season has
 * ended, the second whom a player is offered as opponents.
 */
import { beforeEach, expect, test } from 'vitest';
import { answers } from '../../../src/server/ServerRecords';
import { Arguments } from '../Arguments';
import { World } from '../World';
import { rankings } from './rankings';

let world: World;
beforeEach(() => {
  world = new World();
});

const ask = (action: string, args: object) =>
  rankings[`GET rank-service/${action}`](Arguments.parse(JSON.stringify(args)), world);
const scoreOf = (id: string) => world.know(id).scores[2] ?? 0;

test('each place of a season is paid once, whoever comes first', () => {
  const place = (snsid: string) => answers.ranking(ask('get_rank_data', { type: 2, snsid }))?.self_rank;
  const send = (snsid: string, value: number) => ask('update_rank_value', { snsid, type: 2, value, farid: 9003 });
  const [first, second, last] = ['star0001', 'star0002', 'star0024'];
  // As if another one had begun since.
  world.season--;
  // At each login the game sends the old score once more.
  send(second, scoreOf(second));
  expect(place(first)).toBe(1);
  send(first, 0);
  // The first was paid and has 0 now, so the live list puts it 24th. The other two still get the
  // places noted at the season's end, 2 and 24, though by score they would be 1st and 23rd.
  expect([place(first), place(second), place(last)]).toEqual([24, 2, 24]);
  send(second, 0);
  send(second, 1_000_000);
  expect([place(second), place(last)]).toEqual([1, 24]);
});

test.each([
  ['the best', 100_000, [-1, -1, -1]],
  ['one of many', 3000, [1, 1, -1]],
  ['a beginner', 0, [1, 1, 0]],
])('%s is offered a stronger one, the nearest and a weaker one, as far as there are such', (_, own, sides) => {
  for (const [id, value] of Object.entries({ me: own, newcomer: 0 })) {
    // Without a rift in its builddata nobody is offered, so the newcomer borrows a base that has
    // one.
    Object.assign(world.meet(id), { scores: { 2: value }, builddata: world.know('star0001').builddata });
  }
  const offer = () => answers.opponents(ask('get_pk_user', { snsid: 'me' })) ?? [];
  const shown = offer().slice(0, 3);
  // With 3000 points the nearest has 3025, the next stronger one 3600 and the next weaker one
  // 2500: signs 1, 1, -1.
  expect(shown.map(({ value }) => Math.sign(Number(value) - own))).toEqual(sides);
  const distances = [...world.players.keys()].filter((id) => id !== 'me').map((id) => Math.abs(scoreOf(id) - own));
  expect(Math.min(...shown.map(({ value }) => Math.abs(Number(value) - own)))).toBe(Math.min(...distances));
  const known = shown.map(({ uid }) => uid);
  expect(offer().filter(({ uid }) => known.includes(uid))).toEqual([]);
});
