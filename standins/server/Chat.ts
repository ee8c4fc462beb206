/*
 * Speaks binary frames over WebSocket: two bytes of id, low byte first, then an encoded body. Each
 * connection is one guest in a set, and who sits in which room is read from that set alone, so
 * counts and readers are worked out anew when needed. A guest must log in before other frames have
 * an effect. Private lines that find no reader go to the world, and the next login hands them
 * over. Errors, closing, silence and unread bytes all end a connection in the same place.
 */
import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import {
  type MsgChatPlayer,
  S2U_Chat,
  S2U_EnterRoom,
  S2U_EnterRoom_Ntf,
  S2U_LeaveRoom,
  S2U_LeaveRoom_Ntf,
  S2U_Login,
  S2U_RoomInfo,
  S2U_RoomList,
  U2S_Chat,
  U2S_EnterRoom,
  U2S_Login,
} from '../../src/chat/ChatMessages';
import { ChatType } from '../../src/chat/ChatType';
import { Num_TimeStr } from '../../src/server/timeText';
import { isAllowed } from './Api';
import type { World } from './World';

const LONGEST_FRAME = 1 << 20;
/** Whoever sends nothing for so long, not even a heartbeat, is gone. */
const SILENCE = 90_000;
/** Bytes that wait for somebody who doesn't read them. */
const MOST_UNREAD = 16 * LONGEST_FRAME;
const PLACES = 100;
const DONE = 0;
const REFUSED = 1;
const CLOSED = 2;

interface Line {
  type: ChatType;
  text: string;
  sender: string;
  /** The sender's; without one a line to the room goes nowhere. */
  room?: Room;
  friend?: string;
}

/**
 * Rooms are compared as objects, not by number, so a guest must hold one out of the chat's own
 * list.
 */
interface Room {
  nid: number;
  isFull: boolean;
}

/** One connection. */
interface Guest {
  socket: WebSocket;
  /** Since the login. */
  player?: MsgChatPlayer;
  room?: Room;
  silence?: NodeJS.Timeout;
}

/** The chat half of the server. */
export class Chat {
  /**
   * Room 3 starts full: it counts as 100 players, and whoever wants to enter is refused.
   */
  readonly rooms: Room[] = [1, 2, 3].map((nid) => ({ nid, isFull: nid === 3 }));
  /** Nobody is let in. */
  isClosed = false;
  private readonly server: WebSocketServer;
  private readonly guests = new Set<Guest>();

  constructor(
    http: Server,
    private readonly world: World,
  ) {
    const verifyClient = ({ origin }: { origin?: string }) => isAllowed(origin);
    this.server = new WebSocketServer({ server: http, maxPayload: LONGEST_FRAME, verifyClient });
    this.server.on('connection', (socket) => this.welcome(socket));
    // Whoever starts the server hears of a port that is taken. Unheard here, the fault would end the process.
    this.server.on('error', () => {});
  }

  private welcome(socket: WebSocket) {
    const guest: Guest = { socket };
    this.guests.add(guest);
    // The clock starts before the first frame, so a connection that never says anything ends as
    // well.
    this.waitFor(guest);
    socket.on('error', () => this.dismiss(guest));
    socket.on('close', () => this.dismiss(guest));
    socket.on('message', (data, isBinary) => {
      // Texts, and frames too short for an id, are dropped before the clock is set back, so they
      // don't keep a connection alive.
      if (!isBinary || !(data instanceof Buffer) || data.length < 2) return;
      this.waitFor(guest);
      try {
        // The bytes E9 03 give 0x03E9, which is 1001, a login. The body is copied, so that it has
        // a buffer of its own that starts at 0.
        this.onMessage(guest, data.readUInt16LE(), new Uint8Array(data.subarray(2)));
      } catch (fault) {
        // A body that can't be decoded, or a refusal by the world, costs this one frame; the
        // connection stays.
        console.warn('Chat: unreadable', fault instanceof Error ? fault.message : fault);
      }
    });
  }

  private waitFor(guest: Guest) {
    clearTimeout(guest.silence);
    guest.silence = setTimeout(() => this.dismiss(guest), SILENCE);
  }

  /** Ends a connection, also one that doesn't know yet that it has ended. */
  private dismiss(guest: Guest) {
    // Terminating the socket brings a close event, which leads here again. Only the call that
    // still finds the guest in the set does the rest.
    if (!this.guests.delete(guest)) return;
    clearTimeout(guest.silence);
    this.leave(guest);
    guest.socket.terminate();
  }

  fill(nid: number) {
    for (const room of this.rooms) if (room.nid === nid) room.isFull = true;
  }

  /** As when the line is cut. */
  dropAll() {
    for (const guest of this.guests) this.dismiss(guest);
  }

  private onMessage(guest: Guest, id: number, body: Uint8Array<ArrayBuffer>) {
    if (id === 1001) this.login(guest, U2S_Login.decode(body));
    else if (!guest.player) return;
    else if (id === 1005) this.enter(guest, U2S_EnterRoom.decode(body).nid);
    else if (id === 1007) {
      this.leave(guest);
      this.send(guest, 1008, S2U_LeaveRoom.encode({ nret: DONE }));
    } else if (id === 1009) {
      const { ntype, strcontent, strfriendsnsid } = U2S_Chat.decode(body);
      // The sender is who logged in on this connection; without a room, a line for the room
      // reaches nobody.
      const { player, room } = guest;
      this.say({ type: ntype, text: strcontent, sender: player.strsnsid, room, friend: strfriendsnsid });
    } else if (id === 1011) this.send(guest, 1012);
    else if (id === 1015) this.listRooms(guest);
  }

  private send(guest: Guest, id: number, body = new Uint8Array()) {
    // What waits is measured before the frame is added. A guest over the limit is dismissed
    // instead, so any send may end a connection and tell the others in its room.
    if (guest.socket.bufferedAmount > MOST_UNREAD) this.dismiss(guest);
    else guest.socket.send(Buffer.concat([Buffer.from([id & 0xff, id >> 8]), body]));
  }

  private login(guest: Guest, { strsnsid, strname, level, headurl }: U2S_Login) {
    if (this.isClosed) {
      this.send(guest, 1002, S2U_Login.encode({ nret: CLOSED }));
      return;
    }
    // This comes before the guest gets a player: if the world has no room for a newcomer, it
    // throws, and the guest stays logged out.
    const player = this.world.meet(strsnsid);
    guest.player = { strsnsid, strname, level, headurl };
    this.send(guest, 1002, S2U_Login.encode({ nret: DONE }));
    this.listRooms(guest);
    for (const line of player.lines) this.send(guest, 1010, S2U_Chat.encode(line));
    // The waiting lines have been sent by now; emptied and written, they don't come again at the
    // next login.
    player.lines = [];
    this.world.changed();
  }

  private listRooms(guest: Guest) {
    const vrooms = this.rooms.map((room) => this.count(room));
    this.send(guest, 1003, S2U_RoomList.encode({ vrooms, nmaxroomplayers: PLACES }));
  }

  private count(room: Room) {
    return { nid: room.nid, nplayers: room.isFull ? PLACES : this.playersIn(room).length };
  }

  /** Each once, though a player may listen with several devices. */
  private playersIn(room: Room): MsgChatPlayer[] {
    const guests = [...this.guests].filter((guest) => guest.room === room);
    // The map keeps one entry for each account, with the details of the device that connected
    // last. Guests without a login drop out.
    return [...new Map(guests.flatMap(({ player }) => (player ? [[player.strsnsid, player]] : []))).values()];
  }

  private enter(guest: Guest, nid: number) {
    const { player } = guest;
    const room = this.rooms.find((one) => one.nid === nid);
    if (!player || !room || this.count(room).nplayers >= PLACES) {
      this.send(guest, 1006, S2U_EnterRoom.encode({ nret: REFUSED }));
      return;
    }
    // Only now, after the checks, is the old room left, so whoever is refused stays where they
    // were.
    this.leave(guest);
    guest.room = room;
    // Read after the room is set, so that the list and the count include the newcomer.
    const vplayers = this.playersIn(room);
    this.send(guest, 1006, S2U_EnterRoom.encode({ nret: DONE, troom: this.count(room) }));
    this.send(guest, 1004, S2U_RoomInfo.encode({ nid, nplayers: vplayers.length, vplayers }));
    this.tellOthers(guest, 1013, S2U_EnterRoom_Ntf.encode({ player }));
  }

  private leave(guest: Guest) {
    // The others are found by the guest's room, so they must be told before it is cleared.
    if (guest.player) this.tellOthers(guest, 1014, S2U_LeaveRoom_Ntf.encode({ strsnsid: guest.player.strsnsid }));
    guest.room = undefined;
  }

  /** Nobody hears of a player who is in the room with another device, too. */
  private tellOthers(guest: Guest, id: number, body: Uint8Array<ArrayBuffer>) {
    // Without the check of the guest's own room, all who are in no room would count as being
    // together.
    const others = [...this.guests].filter((other) => guest.room && other !== guest && other.room === guest.room);
    if (others.some(({ player }) => player?.strsnsid === guest.player?.strsnsid)) return;
    for (const other of others) this.send(other, id, body);
  }

  say({ type, text, sender, room, friend }: Line) {
    const line = { ntype: type, strcontent: text, strchatersnsid: sender, strchattime: Num_TimeStr(Date.now()) };
    const readers = [...this.guests].filter(({ player, room: own }) => {
      const isReader = {
        [ChatType.RoomChat]: room !== undefined && own === room,
        [ChatType.WorldChat]: true,
        [ChatType.FriendChat]: player?.strsnsid === friend,
      }[type];
      return player !== undefined && isReader;
    });
    for (const reader of readers) this.send(reader, 1010, S2U_Chat.encode(line));
    // Only private lines are kept. A friend whom the world doesn't know makes this throw.
    if (type === ChatType.FriendChat && readers.length === 0) this.world.keepLine(friend ?? '', line);
  }

  roomOf(id: string): Room | undefined {
    return [...this.guests].find(({ player }) => player?.strsnsid === id)?.room;
  }
}
