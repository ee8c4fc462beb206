import { ChatType } from '../../src/chat/ChatType';
import { LoadBuildingSystem } from '../../src/server/BuildingList';
import type { BuildDamageInfo, PKResultInfo } from '../../src/server/PVPApi';
import { Num_TimeStr } from '../../src/server/timeText';
import { answerFriendship, askForFriendship } from './actions/friends';
import type { Chat } from './Chat';
import type { World } from './World';

const HOUR = 3600_000;
/** The neighbours who act, each in one way. */
const [TALKER, RAIDER, ASKER] = ['star0001', 'star0002', 'star0003'];
const [ALTAR, BLOCKS, UNTOUCHED] = [1006, 1200, 10000];
const HUNDRED = 100;

/** What a test, or a person at the terminal, lets happen to a player. */
export class Switches {
  constructor(
    private readonly world: World,
    private readonly chat: Chat,
  ) {}

  /** A neighbour asks for friendship. */
  ask(player: string) {
    askForFriendship(this.world, ASKER, player);
  }

  /** Every neighbour whom the player asked accepts. */
  accept(player: string) {
    for (const id of this.world.players.keys()) answerFriendship(this.world, id, player, true);
  }

  /** A line to the room, one to everybody and one to the player alone. */
  say(player: string, text: string) {
    const line = { sender: TALKER, text, room: this.chat.roomOf(player), friend: player };
    for (const type of [ChatType.RoomChat, ChatType.WorldChat, ChatType.FriendChat]) this.chat.say({ ...line, type });
  }

  /** A neighbour's map, to the room. */
  share(player: string) {
    const text = this.world.know(TALKER).builddata;
    this.chat.say({ sender: TALKER, text, room: this.chat.roomOf(player), type: ChatType.RoomChat });
  }

  /** A neighbour raids the player's station as the server has it; with grade 5 the altar falls, too. */
  raid(player: string, grade = 5, { hoursAgo = 0, isAvenged = false } = {}) {
    const { builddata } = this.world.know(player);
    const station = (builddata && LoadBuildingSystem(builddata)) || [];
    const lost = station.filter(({ ConfigID: id }) => (id === ALTAR ? grade === 5 : id > BLOCKS && id < UNTOUCHED));
    const Build = station.map((one): [number, number] => [one.OnlyId ?? 0, lost.includes(one) ? 1 : 0]);
    const damage: BuildDamageInfo = { Hit: true, Build, Name: this.world.know(RAIDER).name };
    this.world.know(player).hurt = JSON.stringify(damage);
    const Builds = lost.map(({ ConfigID }): [number, number] => [ConfigID, 1]);
    this.report(RAIDER, player, { Builds, ChallengeNo: grade, Operation: isAvenged }, hoursAgo);
  }

  /** One report of each kind. */
  reports(player: string) {
    this.report(
      player,
      RAIDER,
      {
        ChallengeNo: 4,
        ChallengeSpoils: [
          [9527, 50],
          [2123, 2],
        ],
      },
      30,
    );
    this.raid(player, 5, { hoursAgo: 25 });
    this.raid(player, 5, { hoursAgo: 5, isAvenged: true });
    this.raid(player, 3, { hoursAgo: 2 });
    this.raid(player, 5);
  }

  private report(attacker: string, victim: string, what: Partial<PKResultInfo>, hoursAgo: number) {
    const result: PKResultInfo = {
      AttackerId: attacker,
      VictimId: victim,
      Builds: [],
      ChallengeNo: 1,
      ChallengeScore: 354,
      ChallengeSpoils: [[1101, 5]],
      Operation: false,
      ...what,
    };
    const pktime = Num_TimeStr(Date.now() - hoursAgo * HOUR);
    this.world.addRaid({ attacker, victim, pktime, result: JSON.stringify(result) });
  }

  /** A hundred players more in a ranking. */
  crowd(type: number) {
    for (let place = 1; place <= HUNDRED; place++) {
      const player = this.world.meet(`crowd${String(place).padStart(3, '0')}`);
      player.name = `路人${place}`;
      player.scores[type] = place * 10;
    }
    this.world.changed();
  }
}
