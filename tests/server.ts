import { vi } from 'vitest';
import { WebSocket } from 'ws';
import { BuildConfig } from '../src/base/BuildConfig';
import { SocketService } from '../src/chat/SocketService';
import { AdapterTable } from '../src/game/tables/AdapterTable';
import { meetHost } from '../src/platform/GetSDK';
import { GameServer } from '../standins/server/GameServer';

/** A game server of the test's own, which the game in this process finds. */
export async function startServer(): Promise<GameServer> {
  meetHost(AdapterTable);
  const server = await GameServer.start();
  BuildConfig.SerUrl = `http://${server.address}/`;
  SocketService.server = `ws://${server.chatAddress}`;
  vi.stubGlobal('WebSocket', WebSocket);
  return server;
}
