/*
 * Stores what a player's devices send and hands it back: the profile, the buildings and one more
 * text. Texts are kept as they came, without being parsed here. Each sync ends with
 * world.changed().
 */
import type { Actions } from './Action';

/** What the player's own devices share. */
export const saves: Actions = {
  'GET data-service/sync_base_data'(args, world) {
    // The profile goes through meet, which the ranking test also uses for ids that are new to the
    // World. The other handlers here use know, so this sync belongs before them for a new player.
    const player = world.meet(args.id('snsid'));
    const [name, headimg] = [args.text('name'), args.text('headimg')];
    Object.assign(player, { name, headimg, level: args.number('level'), sex: args.number('sex') });
    world.changed();
  },

  'GET data-service/get_base_data'(args, world) {
    const snsid = args.id('snsid');
    const { name, headimg, level, sex } = world.know(snsid);
    return { uid: snsid, snsid, name, headimg, level, sex };
  },

  'POST data-service/sync_other_data'(args, world) {
    world.know(args.id('snsid')).otherdata = args.text('otherdata');
    world.changed();
  },

  'GET data-service/get_other_data': (args, world) => ({ data: world.know(args.id('snsid')).otherdata }),

  'POST data-service/sync_build_data'(args, world) {
    world.know(args.id('snsid')).builddata = args.text('builddata');
    world.changed();
  },

  'GET data-service/get_build_data': (args, world) => ({ data: world.know(args.id('snsid')).builddata }),
};
