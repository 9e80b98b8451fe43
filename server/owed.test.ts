/*
 * Plays the past of an account on the handlers directly, gives its record the marks of an older
 * server, then logs in twice as a client. The first login has to bring the missing frames, the
 * raised count and two letters. The second has to find exactly the same, as nothing may be paid
 * twice.
 */
import { expect, test } from 'vitest';
import { DIAMOND, LIMITED_TICKET, STAR_CORE } from '../content/itemIds';
import { letterOf } from '../content/letters';
import { items } from '../content/rows';
import { ActivityType } from '../src/activity/activities';
import { day } from '../src/foundation/tools/Calendar';
import { features } from './features';
import type { Player } from './players/Player';
import { give } from './rules/inventory';
import { receiveLetter } from './social/letters';
import { startTestServer } from './startTestServer';
import { TestPlayer } from './TestPlayer';

test('whoever comes from an older server gets what they had earned there, once', async () => {
  const monday = Date.parse('2025-02-24T06:00:00Z');
  let now = monday;
  const play = features(true);
  const oldHand = async (player: Player) => {
    await play['game.testHandler.setPlayer']!(player, { level: 20, threadId: 10_030 });
    give(player, items([LIMITED_TICKET, 30]));
    // Three times ten take the 30 tickets, and the last message claims one reward.
    for (const args of [{ num: 10 }, { num: 10 }, { num: 10 }, { reward: 10 }]) {
      await play['game.activityHandler.activitySendMsg']!(player, { type: ActivityType.limitBuild, args });
    }
    await play['game.payHandler.pay']!(player, { payId: 1002 });
    // The day after the event: nobody has sent what it still owed, and the best of it wore no frame.
    now = monday + 14 * day;
    const { user, own } = player;
    // As in a record from before this mark: the next login settles what is owed.
    own.hasOwed = false;
    // An hour before the clock: 10 March, 05:00 UTC.
    own.lastDay = now - day / 24;
    own.scores = { [ActivityType.boosChallenge]: { [monday - day / 24]: { integral: 1e9, at: monday + 8 * day } } };
    receiveLetter(player, { format: letterOf('guild_war'), params: [1] });
    user.heroStarMap = { ...user.heroStarMap, 25401: 10, 26401: 10 };
    // Recorded as 4, to be 5 after the first login and still 5 after the second.
    user['heroFettersData'] = { starActiveCountMap: { 7: 4 } };
  };
  const server = await startTestServer({ clock: () => now, past: { 'old hand': oldHand } });
  const owing = [letterOf('compensation'), letterOf('left_behind')];
  for (const _ of ['first', 'second']) {
    const player = await TestPlayer.login(server.port, 'old hand');
    expect(player.user.headframeMap).toEqual({ 3: 0, 4: 0 });
    expect(player.user['heroFettersData']).toMatchObject({ starActiveCountMap: { 7: 5 } });
    const { result } = await player.request('game.mailHandler.getMail', { type: 1 });
    // The mailbox holds other letters too, such as the one about the guild war; only these two
    // kinds count here.
    const letters = result!.list.filter(({ format = 0 }) => owing.includes(format));
    expect(letters.map(({ reward }) => reward)).toEqual([
      items([DIAMOND, 30]),
      items([LIMITED_TICKET, 3], [STAR_CORE, 6]),
    ]);
  }
  await server.close();
});
