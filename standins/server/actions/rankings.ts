import { PVPSeasonConfig } from '../../../src/raids/PVPSeasonConfig';
import { TStr_Num } from '../../../src/server/timeText';
import { type Arguments, Refusal } from '../Arguments';
import type { World } from '../World';
import type { Actions } from './Action';

const RIFT_SCORE = 2;
const RIFT = /\[10002,/;
const OPPONENTS = 5;
/** Of them the game shows so many. */
const SHOWN = 3;
const RAID_PAUSE = 4 * 3600_000;

/** The number of one of the three rankings. */
function typeOf(args: Arguments): number {
  const type = args.number('type');
  if (![1, 2, 3].includes(type)) throw new Refusal('No such ranking');
  return type;
}

/** Notes how a season has ended before anything else is heard: else whoever is paid would leave the place to the next. */
function endSeason(world: World) {
  const { season } = PVPSeasonConfig;
  if (world.season === season) return;
  world.season = season;
  for (const player of world.players.values()) player.unpaid = null;
  for (const [index, { uid, value }] of ranking(world, RIFT_SCORE).entries()) {
    world.know(uid).unpaid = { place: index + 1, score: value };
  }
  world.changed();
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
    endSeason(world);
    const player = world.know(args.id('snsid'));
    const [type, value] = [typeOf(args), args.number('value')];
    player.scores[type] = value;
    player.farid = args.number('farid');
    // The game begins anew once it has paid. Whoever had nothing begins with the first points.
    const { score = 0 } = player.unpaid ?? {};
    if (type === RIFT_SCORE && (value < score || (score === 0 && value > 0))) player.unpaid = null;
    world.changed();
  },

  'GET rank-service/get_rank_data'(args, world) {
    endSeason(world);
    const [type, snsid] = [typeOf(args), args.id('snsid')];
    const data = ranking(world, type).map(({ farid, ...row }) => row);
    const { unpaid } = world.players.get(snsid) ?? {};
    const isDue = type === RIFT_SCORE && unpaid;
    return { data, self_rank: isDue ? unpaid.place : data.findIndex(({ uid }) => uid === snsid) + 1 };
  },

  /**
   * Only bases with a rift: its pad is where a raider arrives. The first three are shown, best first: one stronger than
   * the player, the nearest in score and one weaker, as far as there are such who were not offered the last time.
   */
  'GET rank-service/get_pk_user'(args, world) {
    const snsid = args.id('snsid');
    const own = world.know(snsid).scores[RIFT_SCORE] ?? 0;
    const purpose = `opponents of ${snsid}`;
    const last = world.drawn.get(purpose) ?? [];
    const rows = ranking(world, RIFT_SCORE)
      .filter(({ uid }) => uid !== snsid && RIFT.test(world.know(uid).builddata) && !isResting(world, uid))
      .sort((a, b) => Math.abs(a.value - own) - Math.abs(b.value - own))
      .sort((a, b) => Number(last.includes(a.uid)) - Number(last.includes(b.uid)));
    const [nearest, ...others] = rows;
    const stronger = others.find(({ value }) => value > own);
    const weaker = others.find(({ value }) => value < own);
    const order = [nearest, stronger, weaker, ...others].filter((row) => row !== undefined);
    const all = [...new Set(order)].slice(0, OPPONENTS);
    world.drawn.set(
      purpose,
      all.map(({ uid }) => uid),
    );
    const shown = all.slice(0, SHOWN).sort((a, b) => b.value - a.value);
    return [...shown, ...all.slice(SHOWN)];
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
