// npm run server: a game server on this machine. Whoever plays can let things happen by typing them here.
import { createInterface } from 'node:readline';
import { parseArgs } from 'node:util';
import { GameServer } from './GameServer';

/**
 * Options come as strings, so the ports are converted below. An option that isn't listed makes
 * parseArgs throw before any server starts.
 */
const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '5510' },
    'chat-port': { type: 'string', default: '5600' },
    file: { type: 'string', default: 'build/server.json' },
  },
});
/**
 * Awaited at the top level, so no command is read before the server runs. If the start fails, only
 * the message is printed and the process ends with 1; nothing below ever sees a missing server.
 */
const server = await GameServer.start({
  port: Number(values.port),
  chatPort: Number(values['chat-port']),
  file: values.file,
}).catch((fault: Error) => {
  console.error(fault.message);
  process.exit(1);
});
/**
 * The commands work on these objects in place: `peace on`, for example, sets the keepsPeace that
 * the search for opponents reads.
 */
const { chat, faults, switches, world } = server;

/** Whoever logged in last. */
function player(): string {
  // Thrown while a command's arguments are still being worked out, so the switch isn't called at
  // all. The handler of typed lines prints the message and the server goes on.
  if (!world.lastLogin) throw new Error('Nobody has logged in yet');
  return world.lastLogin;
}

/** An action by its name, or one answer in so many. */
const which = (word = '') => Number(word) || word;

/** What can be typed, what else belongs to it, and what happens then, mostly to the player. */
const commands: [name: string, rest: string, help: string, run: (...words: string[]) => void][] = [
  ['ask', '', 'a neighbour asks for friendship', () => switches.ask(player())],
  ['accept', '', 'whoever was asked for friendship accepts', () => switches.accept(player())],
  ['say', 'TEXT', 'to the room, to everybody, and in private', (...text) => switches.say(player(), text.join(' '))],
  ['share', '', 'a neighbour shows the room a map', () => switches.share(player())],
  ['raid', 'GRADE', 'a neighbour raids the station', (grade) => switches.raid(player(), Number(grade))],
  ['reports', '', 'one report of a raid of each kind', () => switches.reports(player())],
  ['crowd', '1|2|3', 'a hundred players more in a ranking', (type) => switches.crowd(Number(type))],
  [
    'peace',
    'on|off',
    'nobody is raided twice in four hours',
    (word) => Object.assign(world, { keepsPeace: word === 'on' }),
  ],
  ['refuse', 'ACTION|N', 'refuses an action, or one answer in N', (of) => faults.add('refuse', which(of))],
  ['garble', 'ACTION|N', 'cuts answers off', (of) => faults.add('garble', which(of))],
  ['delay', 'ACTION|N MS', 'lets answers wait', (of, ms) => faults.add('delay', which(of), Number(ms))],
  ['normal', '', 'ends refusing, cutting off and waiting', () => faults.clear()],
  ['drop', '', 'cuts all chat connections', () => chat.dropAll()],
  ['chat', 'on|off', 'off: closed for maintenance', (word) => Object.assign(chat, { isClosed: word === 'off' })],
  ['full', 'ROOM', 'nobody more gets into a chat room', (room) => chat.fill(Number(room))],
];

console.log(
  `The game server listens at http://${server.address}; its chat at ws://${server.chatAddress}. It keeps all in ${values.file}.`,
);
console.log(commands.map(([name, rest, help]) => `  ${`${name} ${rest}`.padEnd(20)} ${help}`).join('\n'));

createInterface(process.stdin).on('line', (line) => {
  // An empty line gives the single word '', which matches no command and is passed over silently.
  // Runs of spaces count as one, so `say a   b` sends "a b".
  const [word, ...rest] = line.trim().split(/\s+/);
  const command = commands.find(([name]) => name === word);
  try {
    // The rest of the words are handed over as strings, and each command converts its own: `refuse
    // 3` becomes the number 3, while the name of an action isn't a number and stays text.
    if (command) command[3](...rest);
    else if (word) console.log('No such thing');
  } catch (fault) {
    console.log(fault instanceof Error ? fault.message : fault);
  }
});
// The process ends only once stop() has finished. Each listener hears its signal once, so a second
// Ctrl+C while stopping gets the default treatment and ends the process at once.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => void server.stop().then(() => process.exit()));
