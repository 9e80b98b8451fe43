/*
 * Gives a past player a title with seven days left, then checks what another player is told about
 * it before and at its end.
 */
import { expect, test } from 'vitest';
import { day } from '../../src/foundation/tools/Calendar';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

test('others see a title as long as it lasts, though its owner never comes back', async () => {
  const champion = 12;
  let now = Date.parse('2025-03-12T10:00:00Z');
  let userId = 0;
  const server = await startTestServer({
    clock: () => now,
    past: {
      raven: ({ user }) => {
        userId = user.userId;
        Object.assign(user, { bCreateRole: 1, title: champion, titleMap: { [champion]: now + 7 * day } });
      },
    },
  });
  const other = await TestPlayer.login(server.port, 'magpie');
  const seen = async () => (await other.request('game.currencyHandler.getUserInfo', { userId })).result!.title;
  expect(await seen()).toBe(champion);
  // The server reads `now` through its clock, so this moves its time to exactly the stored end,
  // which must already count as over.
  now += 7 * day;
  expect(await seen()).toBe(0);
  await server.close();
});
