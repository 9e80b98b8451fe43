import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { settingsOf } from '../src/foundation/config/Tables';
import { Calendar } from '../src/foundation/tools/Calendar';
import { Random } from './battle/Random';
import { Game } from './Game';
import { newPlayer } from './newPlayer';
import { Player } from './players/Player';
import { turnLimits } from './players/Turns';
import { configTables } from './rules/tables';
import { frameLimits } from './socket/Connection';
import { type RunningServer, type ServerOptions, startServer } from './start';
import { World } from './World';

// Neither a busy machine is a fault nor a quick one, on which tests ask more than any player could.
turnLimits.longest = 50_000;
frameLimits.perSecond = 1000;

/** By their accounts: who has been here before, and what they did then. */
type Past = Record<string, (player: Player) => void | Promise<void>>;

export interface TestOptions extends Omit<ServerOptions, 'utcOffset'> {
  past?: Past;
  /** The game server on which that was. */
  gameId?: number;
}

const ahead = Date.parse('2025-03-12T10:00:00Z') - Date.now();
/** Tests begin on the same Wednesday, whatever day it is, unless they have a clock of their own. */
export const testClock = () => Date.now() + ahead;

/** A server on UTC and a free port, without a page; its players are forgotten when it closes. */
export async function startTestServer({ past = {}, gameId = 1, ...others }: TestOptions = {}): Promise<RunningServer> {
  // Luck is no fault, either: each run draws the same.
  const options = { random: new Random(1), ...others };
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  await remember(past, gameId, dataFolder, options);
  const server = await startServer({
    dataFolder,
    pageFolder: join(dataFolder, 'page'),
    clock: testClock,
    utcOffset: 0,
    ...options,
  });
  return {
    ...server,
    async close() {
      await server.close();
      await rm(dataFolder, { recursive: true });
    },
  };
}

async function remember(past: Past, gameId: number, folder: string, options: ServerOptions): Promise<void> {
  if (!Object.keys(past).length) return;
  const { clock = testClock, random } = options;
  const [refreshHour] = settingsOf(configTables, 'public').refreshTimeDelay;
  const world = await World.open(folder);
  const game = new Game(world, {}, new Calendar(0, refreshHour), clock, random);
  world.players.servers.add(gameId);
  for (const [uid, live] of Object.entries(past)) {
    const userId = world.players.userIdOf(uid, gameId);
    const player = new Player(newPlayer(userId, uid, gameId, game), game);
    await live(player);
    await world.save(player, player.record);
    player.shared.close();
  }
}
