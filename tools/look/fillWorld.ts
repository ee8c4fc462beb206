import type { GameServer } from '../../standins/server/GameServer';
import { NAME } from './longName';

const TEXT = '欢迎来到我的基地，这里有工作台、植物培养基和很多很多方块，快来看看吧！';

/** Whoever has just logged in has many friends, letters and raids, and all are called and score as much as there may be room for. */
export function fillWorld({ world, switches }: GameServer) {
  const own = world.know(world.lastLogin);
  const others = [...world.players].filter(([, player]) => player !== own);
  for (const [index, [id, player]] of others.entries()) {
    player.name = NAME;
    for (const type of [1, 2, 3]) player.scores[type] = 12_345_678;
    if (index % 2 > 0) continue;
    own.friends.push(id);
    player.friends.push(world.lastLogin);
  }
  switches.reports(world.lastLogin);
  switches.say(world.lastLogin, TEXT);
}
