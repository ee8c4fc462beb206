import { TStr_Num } from '../../../src/online/timeText';
import { type Arguments, Refusal } from '../Arguments';
import type { World } from '../World';
import type { Actions } from './Action';

const RIFT_SCORE = 2;
const RIFT = /\[10002,/;
const OPPONENTS = 5;
/** Opponents are drawn from so many, whose scores are the nearest to the player's. */
const EQUALS = 10;
const RAID_PAUSE = 4 * 3600_000;

/** The number of one of the three rankings. */
function typeOf(args: Arguments): number {
  const type = args.number('type');
  if (![1, 2, 3].includes(type)) throw new Refusal('No such ranking');
  return type;
}

/** Everybody who ever sent a value, the best first. */
function ranking(world: World, type: number) {
  return [...world.players]
    .flatMap(([uid, { name, headimg: headurl, level, farid, scores }]) => {
      const value = scores[type];
      return value === undefined ? [] : { uid, name, value, headurl, level, farid };
    })
    .sort((a, b) => b.value - a.value);
}

export const rankings: Actions = {
  'GET rank-service/update_rank_value'(args, world) {
    const player = world.know(args.id('snsid'));
    player.scores[typeOf(args)] = args.number('value');
    player.farid = args.number('farid');
    world.changed();
  },

  'GET rank-service/get_rank_data'(args, world) {
    const snsid = args.id('snsid');
    const data = ranking(world, typeOf(args)).map(({ farid, ...row }) => row);
    return { data, self_rank: data.findIndex(({ uid }) => uid === snsid) + 1 };
  },

  /** Only bases with a rift: its pad is where a raider arrives. */
  'GET rank-service/get_pk_user'(args, world) {
    const snsid = args.id('snsid');
    const own = world.know(snsid).scores[RIFT_SCORE] ?? 0;
    const rows = ranking(world, RIFT_SCORE)
      .filter(({ uid }) => uid !== snsid && RIFT.test(world.know(uid).builddata) && !isResting(world, uid))
      .sort((a, b) => Math.abs(a.value - own) - Math.abs(b.value - own))
      .slice(0, EQUALS)
      .sort((a, b) => b.value - a.value);
    const drawn = world.draw(
      `opponents of ${snsid}`,
      rows.map(({ uid }) => uid),
      OPPONENTS,
    );
    return rows.filter(({ uid }) => drawn.includes(uid));
  },

  'GET data-service/get_visit_count': (args, world) => world.know(args.id('snsid')).visits,

  'GET sns-service/update_visit_count'(args, world) {
    world.know(args.id('snsid')).visits = args.number('count');
    world.changed();
  },
};

/** The game promises four hours between two raids on a player. */
function isResting({ raids, keepsPeace }: World, id: string): boolean {
  const since = Date.now() - RAID_PAUSE;
  return keepsPeace && raids.some(({ victim, pktime }) => victim === id && TStr_Num(pktime) > since);
}
