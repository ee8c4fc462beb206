import { createHash } from 'node:crypto';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { Arguments, Refusal } from './Arguments';
import type { Action } from './actions/Action';
import { friends, jobs } from './actions/friends';
import { raids } from './actions/raids';
import { rankings } from './actions/rankings';
import { saves } from './actions/saves';
import type { Faults } from './Faults';
import type { World } from './World';

const LONGEST_BODY = 8_000_000;
const HOSTS = ['wxapp', 'miniqq', 'byte'];

const ACTIONS = new Map<string, Action>(Object.entries({ ...saves, ...friends, ...jobs, ...rankings, ...raids }));

/** Pages of this machine may ask; other websites that the player happens to visit may not. */
export function isAllowed(origin: string | undefined): boolean {
  return !origin || (URL.canParse(origin) && ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname));
}

/** The same account each time that the host shows the same token. */
const idOf = (host: string, token: string) =>
  createHash('sha256').update(`${host} ${token}`).digest('hex').slice(0, 32);

/** Heard to its end even if too long: else the next question on this connection would be cut off, too. */
async function readBody(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size <= LONGEST_BODY) parts.push(part);
  }
  if (size > LONGEST_BODY) throw new Refusal('Too long');
  return Buffer.concat(parts).toString();
}

/** The HTTP half of the server. */
export class Api {
  readonly server = createServer((request, response) => void this.serve(request, response));

  constructor(
    private readonly world: World,
    private readonly faults: Faults,
    private readonly chatAddress: () => string,
  ) {}

  private async serve(request: IncomingMessage, response: ServerResponse) {
    const { origin, host } = request.headers;
    if (!isAllowed(origin) || !isAllowed(`http://${host}`)) {
      response.writeHead(403).end();
      return;
    }
    const { url = '' } = request;
    const [path] = url.split('?');
    let fields = new URLSearchParams(url.slice(path.length));
    let text: string;
    try {
      if (request.method === 'POST') fields = new URLSearchParams(await readBody(request));
      text = await this.reply(`${request.method} ${path}`, fields);
    } catch (fault) {
      console.warn(`${path} ${fields.get('a') ?? ''}: ${fault instanceof Error ? fault.message : fault}`);
      text = JSON.stringify({ ret: 1, data: null });
    }
    response.setHeader('Content-Type', 'application/json');
    if (origin) response.setHeader('Access-Control-Allow-Origin', origin);
    response.end(text);
  }

  private async reply(page: string, fields: URLSearchParams): Promise<string> {
    const name = fields.get('a') ?? page.slice(page.lastIndexOf('/') + 1);
    const { isRefused, isGarbled, ms } = this.faults.next(name);
    if (ms > 0) await sleep(ms, undefined, { ref: false });
    if (isRefused) throw new Refusal('Refused as ordered');
    const text = JSON.stringify({ ret: 0, data: this.answer(page, fields) ?? null });
    this.world.keep();
    return isGarbled ? text.slice(0, text.length / 2) : text;
  }

  private answer(page: string, fields: URLSearchParams): unknown {
    const field = (name: string) => {
      const value = fields.get(name);
      if (!value) throw new Refusal(`${name} is missing`);
      return value;
    };
    switch (page) {
      case 'GET /login/login':
        return this.login(field('snsid'));
      case 'GET /login/loginsdk':
        if (!HOSTS.includes(field('pfid'))) throw new Refusal('No such host');
        return this.login(idOf(field('pfid'), field('token')));
      case 'POST /login/account':
        return { openId: idOf(field('pfid'), field('token')), smallAvatar: '', nickName: '太空旅客' };
      case 'GET /api/get_service':
        if (field('name') !== 'api-chat') throw new Refusal('No such service');
        return { addr: this.chatAddress() };
      case 'GET /api/cmnapi':
        return this.act(`GET ${field('s')}/${field('a')}`, field('b'));
      case 'POST /api/cmnapip':
        return this.act(`POST ${field('s')}/${field('a')}`, field('b'));
      default:
        throw new Refusal('No such page');
    }
  }

  private login(snsid: string) {
    this.world.lastLogin = snsid;
    return { player: { snsid, name: this.world.meet(snsid).name } };
  }

  private act(name: string, args: string): unknown {
    const action = ACTIONS.get(name);
    if (!action) throw new Refusal(`No such action: ${name}`);
    // All that may be long is posted.
    if (name.startsWith('POST')) this.world.needRoom();
    return action(Arguments.parse(args), this.world);
  }
}
