import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { S2U_Chat } from '../../src/chat/ChatMessages';
import { PVPSeasonConfig } from '../../src/raids/PVPSeasonConfig';
import { Refusal } from './Arguments';
import { newPlayer, type Player } from './Player';
import { neighbours, SOCIABLE } from './seeds/neighbours';

export interface Raid {
  pkid: number;
  pktime: string;
  attacker: string;
  victim: string;
  result: string;
}

interface Stored {
  players: [id: string, player: Player][];
  raids: Raid[];
  lastId: number;
  season: number;
}

/** Letters in the file. Five times as many, and no text could hold them. */
const MOST = 100_000_000;

function readStored(file: string): Stored {
  try {
    const { players, raids, lastId, season = PVPSeasonConfig.season }: Stored = JSON.parse(readFileSync(file, 'utf8'));
    return { players: players.map(([id, player]) => [id, newPlayer(player)]), raids: [...raids], lastId, season };
  } catch (cause) {
    throw new Error(`${file} is damaged: move it away, and all begins anew`, { cause });
  }
}

/** All that the server knows, kept in one file that is replaced whole. */
export class World {
  readonly players: Map<string, Player>;
  readonly raids: Raid[];
  /** The last season of raids of which anything was heard. */
  season: number;
  /** Nobody is offered to raiders twice within four hours. */
  keepsPeace = false;
  /** Who logged in last. */
  lastLogin = '';
  private lastId: number;
  private isFull = false;
  /** What was drawn last, by what it was drawn for. */
  readonly drawn = new Map<string, string[]>();
  private unwritten: NodeJS.Immediate | undefined;

  /** Without a file everything is forgotten at the end. */
  constructor(private readonly file?: string) {
    const isNew = !file || !existsSync(file);
    const { players, raids, lastId, season } = isNew
      ? { players: neighbours(), raids: [], lastId: 0, season: PVPSeasonConfig.season }
      : readStored(file);
    this.players = new Map(players);
    this.raids = raids;
    this.lastId = lastId;
    this.season = season;
  }

  /** A player who has been here before. */
  know(id: string): Player {
    const player = this.players.get(id);
    if (!player) throw new Refusal(`Nobody here is called ${id}`);
    return player;
  }

  /** Whoever logs in is known from then on. */
  meet(id: string): Player {
    let player = this.players.get(id);
    if (!player) {
      this.needRoom();
      player = newPlayer({ name: id, asking: [...SOCIABLE] });
      this.players.set(id, player);
      this.changed();
    }
    return player;
  }

  addRaid(raid: Omit<Raid, 'pkid'>) {
    this.raids.push({ pkid: this.raids.length + 1, ...raid });
    this.changed();
  }

  /** For a player who is away. */
  keepLine(id: string, line: S2U_Chat) {
    this.needRoom();
    this.know(id).lines.push(line);
    this.changed();
  }

  newId(): string {
    this.lastId++;
    this.changed();
    return String(this.lastId);
  }

  /** Draws a few, others than the last time as far as there are enough. */
  draw(purpose: string, ids: readonly string[], count: number): string[] {
    const last = this.drawn.get(purpose) ?? [];
    const order = new Map(ids.map((id) => [id, Math.random() + (last.includes(id) ? 1 : 0)]));
    const drawn = ids.toSorted((a, b) => (order.get(a) ?? 0) - (order.get(b) ?? 0)).slice(0, count);
    this.drawn.set(purpose, drawn);
    return drawn;
  }

  /** For what is new here. */
  needRoom() {
    if (this.isFull) throw new Refusal(`${this.file} has grown too long: move it away, and all begins anew`);
  }

  /** Changes that come together are written together. */
  changed() {
    this.unwritten ??= setImmediate(() => this.write());
  }

  /** Whoever is answered may rely on it, even if the server is killed the next moment. */
  keep() {
    if (this.unwritten) this.write();
  }

  write() {
    clearImmediate(this.unwritten);
    this.unwritten = undefined;
    if (!this.file) return;
    const { players, raids, lastId, season } = this;
    const stored: Stored = { players: [...players], raids, lastId, season };
    try {
      // Until there is a text at all.
      this.isFull = true;
      const text = JSON.stringify(stored);
      this.isFull = text.length > MOST;
      mkdirSync(dirname(this.file), { recursive: true });
      writeFileSync(`${this.file}.new`, text);
      renameSync(`${this.file}.new`, this.file);
    } catch (fault) {
      console.error(`${this.file} can't be written: ${fault instanceof Error ? fault.message : fault}`);
    }
  }
}
