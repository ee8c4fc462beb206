import { createServer, type Server } from 'node:http';
import { Api } from './Api';
import { Chat } from './Chat';
import { Faults } from './Faults';
import { Switches } from './Switches';
import { World } from './World';

export interface ServerOptions {
  /** 0 takes any that is free. */
  port?: number;
  chatPort?: number;
  /** Where all is kept; without one it is forgotten at the end. */
  file?: string;
}

/** Only this machine is served: an account's id is all by which the server knows a player. */
const HOST = '127.0.0.1';

async function listen(server: Server, port: number): Promise<string> {
  await new Promise<void>((done, fail) => {
    const onFault = (fault: NodeJS.ErrnoException) =>
      fail(fault.code === 'EADDRINUSE' ? new Error(`Port ${port} is taken: is another game server running?`) : fault);
    server.once('error', onFault);
    server.listen(port, HOST, done);
  });
  const address = server.address();
  return `${HOST}:${typeof address === 'object' ? address?.port : port}`;
}

/** A game server to play and test with. */
export class GameServer {
  readonly faults = new Faults();
  readonly world: World;
  readonly chat: Chat;
  readonly switches: Switches;
  /** Host and port of both halves. */
  address = '';
  chatAddress = '';
  private readonly api: Server;
  private readonly socket = createServer((_, response) => void response.writeHead(426).end());

  private constructor({ file }: ServerOptions) {
    this.world = new World(file);
    this.api = new Api(this.world, this.faults, () => this.chatAddress).server;
    this.chat = new Chat(this.socket, this.world);
    this.switches = new Switches(this.world, this.chat);
  }

  static async start(options: ServerOptions = {}): Promise<GameServer> {
    const server = new GameServer(options);
    try {
      server.chatAddress = await listen(server.socket, options.chatPort ?? 0);
      server.address = await listen(server.api, options.port ?? 0);
    } catch (fault) {
      await server.close();
      throw fault;
    }
    return server;
  }

  async stop() {
    await this.close();
    this.world.write();
  }

  private async close() {
    this.chat.dropAll();
    for (const server of [this.api, this.socket]) {
      server.closeAllConnections();
      await new Promise((done) => server.close(done));
    }
  }
}
