import { onTestFinished } from 'vitest';
import { hour } from '../../src/foundation/tools/Calendar';
import { Random } from '../battle/Random';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

/** For a test: a server on a Wednesday, and a player who is far enough for every sortie. */
export async function startSortieTest() {
  let now = Date.parse('2025-03-12T10:00:00Z');
  const random = new Random(3);
  const server = await startTestServer({ clock: () => now, developer: true, random });
  onTestFinished(() => server.close());
  const player = await TestPlayer.login(server.port, 'raven');
  await player.request('game.userHandler.modifyUserData', { nickname: 'Raven', gender: '2' });
  await player.request('game.testHandler.setPlayer', { level: 40, threadId: 10_030 });
  return {
    player,
    wait(hours: number): void {
      now += hours * hour;
    },
    /** Until the next such day, at ten. */
    waitFor(weekday: number): void {
      now = new Date(now).setUTCHours(10);
      do now += 24 * hour;
      while ((new Date(now).getUTCDay() || 7) !== weekday);
    },
  };
}
