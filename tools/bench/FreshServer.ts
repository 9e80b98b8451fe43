/*
 * Runs a game server inside the calling process, on a temporary folder, and puts requests to it
 * directly, without a connection. The folder outlives a single instance: opening from an earlier
 * server starts a new game on the files that one wrote.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { features } from '../../server/features';
import { Game } from '../../server/Game';
import type { Client } from '../../server/Seats';
import { World } from '../../server/World';
import { Calendar } from '../../src/foundation/tools/Calendar';
import type { Message, NetReply, RouteName } from '../../src/net/protocol';
import { worked } from './figures';

const opening = Date.parse('2026-03-03T14:00:00Z');
const client: Client = { isOpen: true, push: () => {}, kick: () => {} };

/** A server with its first player. */
export class FreshServer {
  private constructor(
    readonly folder: string,
    readonly game: Game,
  ) {}

  /** Given another one, it is that one, started again so many ms later. */
  static async open(last?: FreshServer, pause = 0): Promise<FreshServer> {
    const folder = last?.folder ?? (await mkdtemp(join(tmpdir(), 'hangar-')));
    // `pause` counts from `opening`, not from the time `last` had reached: 365 days give
    // 2027-03-03T14:00Z.
    const game = new Game(await World.open(folder), features(true), new Calendar(0, 5), () => opening + pause);
    await game.wake();
    return new FreshServer(folder, game);
  }

  ask<R extends RouteName>(route: R, message: Message<R>): Promise<NetReply> {
    return new Promise((resolve) => void this.game.request(client, route, message, resolve, 'bench'));
  }

  /** How long the server works on it, in ms. */
  async time<R extends RouteName>(route: R, message: Message<R>): Promise<number> {
    const begin = worked();
    const { code } = await this.ask(route, message);
    if (code !== 200) throw new Error(`${route} answers ${code}`);
    // Processor time of the whole process, so waiting for the disk doesn't count, but other work
    // running meanwhile does.
    return worked() - begin;
  }

  async close(): Promise<void> {
    await this.game.settled();
    // A server reopened from this one shares the folder, so close just one of them; a second
    // removal would reject.
    await rm(this.folder, { recursive: true });
  }
}
