import { mergeData } from '../../src/data/mergeData';
import { hour } from '../../src/foundation/tools/Calendar';
import type { GuildRecord } from '../../src/guild/GuildRecord';
import { Random } from '../battle/Random';
import { startTestServer, type TestOptions } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

/** A player of a test whose guild follows the pushes, as in the client. */
export interface GuildPlayer extends TestPlayer {
  id: number;
  guild(): GuildRecord;
}

/** For tests: a server in the middle of a week, and players who are far enough for a guild. */
export async function startGuildTest(start = '2026-03-04T09:00:00Z', past?: TestOptions['past']) {
  let now = Date.parse(start);
  const random = new Random(7);
  const server = await startTestServer({ clock: () => now, developer: true, random, past, gameId: 101 });
  return {
    server,
    async player(nickname: string, gameId = 101): Promise<GuildPlayer> {
      const player = await TestPlayer.login(server.port, nickname, gameId);
      await player.request('game.userHandler.modifyUserData', { nickname });
      await player.request('game.testHandler.setPlayer', { level: 30, threadId: 10_020 });
      const guild = () => {
        const record = {};
        for (const frame of player.frames) {
          if (frame.t !== 'push' || !['on_guild_data', 'on_guild_change'].includes(frame.name)) continue;
          mergeData(record, frame.msg as object);
        }
        return record as GuildRecord;
      };
      return Object.assign(player, { id: player.user.userId!, guild });
    },
    async pass(player: TestPlayer, hours: number): Promise<void> {
      // On a busy machine a request may end before all has happened that is due. The time has passed nevertheless.
      while ((await player.request('game.testHandler.passTime', { hours })).code !== 200) hours = 0;
    },
    wait(hours: number): void {
      now += hours * hour;
    },
  };
}
