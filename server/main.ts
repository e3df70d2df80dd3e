import { randomInt } from 'node:crypto';
import { once } from 'node:events';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { Codec } from '#proto/codec';
import { buildProto } from '../tools/proto/build';
import { Accounts } from './accounts/Accounts';
import { FolderLock } from './accounts/FolderLock';
import { keepZone } from './accounts/zone';
import { Clock, steadyTime } from './Clock';
import { DayBook } from './DayBook';
import { directorPaths } from './director';
import type { Feature } from './Feature';
import { Features } from './Features';
import { Line } from './Line';
import { limits } from './limits';
import { World } from './World';
import { Connections } from './web/Connections';
import { callerOf } from './web/callerOf';
import { PageFiles } from './web/PageFiles';
import { WebServer } from './web/WebServer';

export interface ServerOptions {
  /** Shared by the page, the web backend and the game's socket. 0 chooses any free port. */
  port?: number;
  /** The address to listen on. By default only this machine can connect; 0.0.0.0 lets other devices in. */
  listen?: string;
  /** The folder in which accounts are saved. */
  data?: string;
  /** The folder of the built page. */
  page?: string;
  /** Turns on the director. The server then listens to this machine only, whatever `listen` says. */
  director?: boolean;
  /** Milliseconds since 1970. */
  now?: () => number;
  /** At least 0, below 1. */
  random?: () => number;
  log?: (line: string) => void;
  /** Features besides those of the folder. */
  features?: Record<string, Feature>;
}

export interface RunningServer {
  port: number;
  stop(): Promise<void>;
}

const THIS_MACHINE = '127.0.0.1';

/** After how many milliseconds connections without a request are closed, and after how many the server looks for them again. */
const timeouts = { headersTimeout: 20_000, connectionsCheckingInterval: 5000 };

export async function startServer(options: ServerOptions = {}): Promise<RunningServer> {
  const {
    port = 30000,
    listen = THIS_MACHINE,
    data = 'data',
    page,
    director = false,
    now = steadyTime(),
    random = chance,
    log = console.log,
  } = options;
  const lock = new FolderLock(data);
  keepZone(data);
  const accounts = new Accounts(data, log);
  const world = new World(new Codec(await buildProto()), accounts, new Clock(now), random, log);
  const features = new Features({ ...(await Features.load()), ...options.features });
  const paths = new Map([...features.web, ...(director ? directorPaths(features) : [])]);
  const web = new WebServer(world, paths, page === undefined ? undefined : new PageFiles(page), director);

  lock.confirm();
  const days = new DayBook(data, world.clock, log);
  days.makeUp(() => features.everySecond(world));
  features.everySecond(world);

  const server = createServer(timeouts, (request, response) => web.answer(request, response));
  server.maxConnections = limits.connections;
  const connections = new Connections(limits.connectionsOfMachine);
  const players = new Connections(limits.playersOfMachine);
  server.on('connection', (socket) => connections.admit(callerOf({ headers: {}, socket }), socket));
  server.listen(port, director ? THIS_MACHINE : listen);
  await once(server, 'listening').catch((fault) => {
    lock.release();
    throw fault;
  });
  const sockets = new WebSocketServer({
    server,
    maxPayload: limits.waitingBytes,
    maxFragments: limits.fragments,
    maxBufferedChunks: limits.pieces,
    verifyClient: ({ req }: { req: IncomingMessage }) => web.mayCall(req),
  });
  sockets.on('connection', (socket, request) => {
    const address = callerOf(request);
    // If there is a proxy, only its request tells from which machine the connection really comes.
    if (world.refuses || !players.admit(address, request.socket)) socket.terminate();
    else new Line(socket, world, features, address);
  });
  const everySecond = setInterval(() => {
    for (const line of world.lines) line.tick();
    features.everySecond(world);
    // Accounts are saved whenever something is sent to their players, but not every change is sent.
    accounts.saveAll();
    days.note();
    lock.renew();
  }, 1000);

  return {
    port: (server.address() as AddressInfo).port,
    async stop() {
      clearInterval(everySecond);
      const closed = once(server, 'close');
      server.close();
      server.closeAllConnections();
      await Promise.all([...world.lines].map((line) => line.drop()));
      features.stopped(world);
      accounts.saveAll();
      lock.release();
      await closed;
    },
  };
}

/** Random numbers that nobody can predict. */
function chance(): number {
  return randomInt(2 ** 47) / 2 ** 47;
}
