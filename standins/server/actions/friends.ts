/*
 * Answers the game's questions about friendships and about jobs that friends do, by changing the
 * players' lists in the world and then having them written. A friendship stands in the lists of
 * both players, so making or ending one changes two records. A request stands only with the player
 * who was asked. Asking and answering are functions of their own, because the switches use them
 * too.
 */
import { Num_TimeStr } from '../../../src/server/timeText';
import type { World } from '../World';
import type { Actions } from './Action';

const FRIENDS = 1;
const ACCEPTED = 1;
const PROPOSALS = 10;

const without = (list: readonly string[], id: string) => list.filter((other) => other !== id);

/**
 * An id that the world doesn't know is refused, and with it the whole list being built.
 */
function rowOf(world: World, snsid: string) {
  const { name, sex, headimg, level } = world.know(snsid);
  return { snsid, name, sex, headimg, level };
}

export function askForFriendship(world: World, id: string, friend: string) {
  const { asking, friends } = world.know(friend);
  // Asking oneself, asking twice or asking a friend changes nothing and isn't refused.
  if (id === friend || asking.includes(id) || friends.includes(id)) return;
  asking.push(id);
  world.changed();
}

export function answerFriendship(world: World, id: string, friend: string, agree: boolean) {
  const [one, other] = [world.know(id), world.know(friend)];
  // Here id answers and friend has asked. Agreeing without a request makes no friendship, so
  // accepting for every player at once touches only those who were asked.
  if (agree && one.asking.includes(friend)) {
    one.friends.push(friend);
    other.friends.push(id);
  }
  one.asking = without(one.asking, friend);
  // If both had asked each other, one answer settles both requests, whether it is yes or no.
  other.asking = without(other.asking, id);
  world.changed();
}

export const friends: Actions = {
  'GET data-service/get_friend_list'(args, world) {
    const player = world.know(args.id('snsid'));
    const list = args.number('flag') === FRIENDS ? player.friends : player.asking;
    return list.map((id) => rowOf(world, id));
  },

  'GET data-service/recommend_friend'(args, world) {
    const snsid = args.id('snsid');
    const { friends: known, asking } = world.know(snsid);
    const strangers = [...world.players.keys()].filter((id) => ![snsid, ...known, ...asking].includes(id));
    // Each player has a draw of their own, which prefers strangers who weren't proposed the last
    // time.
    return world.draw(`friends of ${snsid}`, strangers, PROPOSALS).map((id) => rowOf(world, id));
  },

  'GET sns-service/apply_friend'(args, world) {
    const snsid = args.id('snsid');
    // Only the friend is looked up when asking, so an unknown asker has to be refused here.
    world.know(snsid);
    askForFriendship(world, snsid, args.id('friendid'));
  },

  'GET sns-service/deal_friend_apply'(args, world) {
    answerFriendship(world, args.id('snsid'), args.id('friendid'), args.number('agree') === ACCEPTED);
  },

  'GET sns-service/del_friend'(args, world) {
    const [snsid, friendid] = [args.id('snsid'), args.id('friendid')];
    // Both are looked up before either list changes, so an unknown id leaves no friendship half
    // ended.
    const [one, other] = [world.know(snsid), world.know(friendid)];
    one.friends = without(one.friends, friendid);
    other.friends = without(other.friends, snsid);
    world.changed();
  },
};

/** Friends' work for others. The records lie with who works. */
export const jobs: Actions = {
  'GET data-service/get_sns_record': (args, world) => world.know(args.id('snsid')).jobs,

  'GET sns-service/record_sns_op'(args, world) {
    const employer = args.id('snsid');
    world.know(employer);
    const worker = world.know(args.id('friendid'));
    const time = Num_TimeStr(Date.now());
    const job = { op_id: world.newId(), friendid: employer, op: args.number('op'), time, flag: '0' };
    // A worker holds one job for each employer: a new one replaces the old, whatever its flag.
    worker.jobs = [...worker.jobs.filter(({ friendid }) => friendid !== employer), job];
    world.changed();
    return job;
  },

  'GET sns-service/update_sns_op'(args, world) {
    const [{ jobs: all }, opId] = [world.know(args.id('snsid')), args.id('op_id')];
    const flag = args.textOrNumber('flag');
    for (const job of all) if (job.op_id === opId) job.flag = flag;
    world.changed();
  },

  'GET sns-service/del_sns_op'(args, world) {
    const [worker, opId] = [world.know(args.id('snsid')), args.id('op_id')];
    worker.jobs = worker.jobs.filter(({ op_id }) => op_id !== opId);
    world.changed();
  },
};
