/*
 * Answers requests about raids out of the shared World, which holds a hurt text for each player
 * and one list of raids. Recording adds a raid with its time, and updating later replaces the
 * result of the raid with that pkid. Handlers that write straight into a player or a raid call
 * world.changed() afterwards.
 */
import { Num_TimeStr } from '../../../src/server/timeText';
import { Refusal } from '../Arguments';
import type { Actions } from './Action';

export const raids: Actions = {
  'GET data-service/get_hurt_data': (args, world) => world.know(args.id('snsid')).hurt,

  'POST sns-service/update_hurt_data'(args, world) {
    world.know(args.id('snsid')).hurt = args.text('hurt');
    world.changed();
  },

  'POST sns-service/record_pk_data'(args, world) {
    const [attacker, victim] = [args.id('snsid'), args.id('friendid')];
    world.know(attacker);
    world.know(victim);
    world.addRaid({ attacker, victim, pktime: Num_TimeStr(Date.now()), result: args.text('result') });
  },

  'POST sns-service/update_pk_data'(args, world) {
    const [pkid, players] = [args.number('pkid'), [args.id('snsid'), args.id('friendid')]];
    const raid = world.raids.find((one) => one.pkid === pkid);
    // The two ids may come in either order, but both sides of the stored raid have to be among
    // them.
    if (!raid || ![raid.attacker, raid.victim].every((id) => players.includes(id))) {
      throw new Refusal('No such raid between these two');
    }
    raid.result = args.text('result');
    world.changed();
  },

  'GET data-service/get_pk_record'(args, world) {
    const snsid = args.id('snsid');
    world.know(snsid);
    return world.raids
      .filter(({ attacker, victim }) => [attacker, victim].includes(snsid))
      .map(({ pkid, pktime, result }) => ({ pkid, pktime, result }));
  },
};
