import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { WebSocketServer } from 'ws';
import { settingsOf } from '../src/foundation/config/Tables';
import type { Language } from '../src/foundation/i18n/LanguageTable';
import { Calendar } from '../src/foundation/tools/Calendar';
import { maxFrameBytes } from '../src/net/connection/frames';
import type { Random } from './battle/Random';
import { features } from './features';
import { Game, utcOffsetOf } from './Game';
import { ownAddress } from './http/ownAddress';
import { networkOf, visitorOf } from './http/visitorOf';
import { Web } from './http/Web';

import { lockFolder } from './players/lockFolder';
import { configTables } from './rules/tables';
import { Connection } from './socket/Connection';
import type { Faults } from './socket/Faults';
import { Visitors } from './socket/Visitors';
import { World } from './World';

const [refreshHour] = settingsOf(configTables, 'public').refreshTimeDelay;
/** From one address; a page opens half a dozen connections beside its socket. */
const clientsEach = 64;
const connectionsEach = 500;
const project = fileURLToPath(new URL('..', import.meta.url));

export interface ServerOptions {
  /** 0, the default, takes any free port. */
  port?: number;
  /** This computer only, unless told otherwise. */
  host?: string;
  /** The name under which others reach a public server. */
  publicName?: string;
  /** Players and replays. */
  dataFolder?: string;
  /** The built page. */
  pageFolder?: string;
  /** In which the page begins; its build's own unless told otherwise. */
  language?: Language;
  /** Whether clients may use the commands of the developer panel. */
  developer?: boolean;
  /** Minutes that the server's clock is ahead of UTC; as on this computer when the data began unless told otherwise. */
  utcOffset?: number;
  clock?: () => number;
  /** What all draws are made with: a seed makes them the same each time. */
  random?: Random;
  faults?: Faults;
}

export interface RunningServer {
  url: string;
  port: number;
  /** Answers who still waits, ends every connection and lets go of the players. */
  close(): Promise<void>;
}

export async function startServer({
  port = 0,
  host = '127.0.0.1',
  publicName,
  dataFolder = join(project, 'data'),
  pageFolder = join(project, 'dist'),
  language,
  developer = true,
  utcOffset,
  clock = Date.now,
  random,
  faults = {},
}: ServerOptions = {}): Promise<RunningServer> {
  const unlock = await lockFolder(join(dataFolder, 'players'));
  const world = await World.open(dataFolder);
  const offset = utcOffset ?? utcOffsetOf(world) ?? -new Date().getTimezoneOffset();
  const game = new Game(world, features(developer), new Calendar(offset, refreshHour), clock, random);
  await game.wake();
  const isOwn = ownAddress(host, publicName);
  const web = await Web.open(game, { folder: pageFolder, language }, join(dataFolder, 'battle'), isOwn);

  const http = createServer((request, response) => void web.answer(request, response));
  const { pageBuild } = web;
  const neighbours = new Visitors(connectionsEach);
  http.on('connection', (socket) => {
    const network = networkOf(socket.remoteAddress ?? '');
    if (neighbours.hasRoom(network)) socket.once('close', neighbours.arrive(network));
    else socket.destroy();
  });
  const visitors = new Visitors(clientsEach);
  const verifyClient = ({ req }: { req: IncomingMessage }) => isOwn(req) && visitors.hasRoom(visitorOf(req));
  // Twice the limit of a message: what is a little too big still gets an answer in words.
  const sockets = new WebSocketServer({
    server: http,
    maxPayload: 2 * maxFrameBytes,
    verifyClient,
    // A big account's login data: packed they are a tenth.
    perMessageDeflate: { threshold: 64 * 1024, serverNoContextTakeover: true, clientNoContextTakeover: true },
  });
  sockets.on('connection', (socket, request) => {
    const address = visitorOf(request);
    socket.once('close', visitors.arrive(address));
    new Connection(socket, game, faults, pageBuild, () => visitors.mayBegin(address));
  });
  // The HTTP server reports its errors itself.
  sockets.on('error', () => {});

  await new Promise<void>((resolve, reject) => {
    http.once('error', reject);
    http.listen(port, host, resolve);
  }).catch(async (error) => {
    await unlock();
    throw error;
  });
  const { port: openPort } = http.address() as AddressInfo;
  const heartbeat = setInterval(() => void game.wake(), 1000);

  return {
    url: `http://${host.includes(':') ? `[${host}]` : host}:${openPort}`,
    port: openPort,
    async close() {
      clearInterval(heartbeat);
      const closed = new Promise((resolve) => http.close(resolve));
      await game.settled();
      // Their players leave, which is noted.
      const left = [...sockets.clients].map((socket) => new Promise((resolve) => socket.once('close', resolve)));
      for (const socket of sockets.clients) socket.terminate();
      await Promise.all(left);
      http.closeAllConnections();
      await closed;
      await game.settled();
      await unlock();
    },
  };
}
