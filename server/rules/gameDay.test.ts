/*
 * Logs one player in repeatedly on a test server whose clock reads `now`, so assigning that
 * variable moves the server's time. Each `comeBack` is a fresh login that returns the record to
 * compare: first at the right time, then 40 days off, then right again.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { day, hour } from '../../src/foundation/tools/Calendar';
import type { UserInfo } from '../../src/net/protocol';
import type { DispatchData } from '../../src/port/dispatch/DispatchRules';
import type { TradeData } from '../../src/port/trade/TradeRules';
import type { WorkShopInfo } from '../../src/port/workshop/WorkshopRules';
import { Random } from '../battle/Random';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const wednesday = Date.parse('2025-03-12T10:00:00Z');
let now: number;
let server: RunningServer;
let player: TestPlayer;

beforeEach(async () => {
  now = wednesday;
  server = await startTestServer({ clock: () => now, random: new Random(3) });
  await comeBack();
});
afterEach(async () => {
  player.cut();
  await server.close();
});

/** The player's record as it comes with the login. */
async function comeBack() {
  // The very first call finds no player yet; later ones drop the old connection before logging in
  // again.
  player?.cut();
  player = await TestPlayer.login(server.port, 'traveller');
  const user = player.pushes('on_login_data')[0].userData! as UserInfo;
  const trade = user.tradeData as TradeData;
  const dispatch = user.dispatchData as Required<DispatchData>;
  return { days: user.loginDayCount!, trade, dispatch, workshop: user.workShopData as WorkShopInfo };
}

test.each([
  ['ahead', 40 * day],
  ['behind', -40 * day],
])(
  'a clock that was once %s, and is right again, costs no week of trade and lets nothing stand still',
  async (_, error) => {
    await player.request('game.tradeHandler.start', {});
    await player.request('game.tradeHandler.roll', {});
    const { trade } = await comeBack();

    now += error;
    const { dispatch } = await comeBack();
    await player.request('game.workShopHandler.getList', {});
    const [unit] = player.pushes('on_login_other_data')[0].bagData!.heroList!;
    // Started under the wrong clock, so that the missions carry times reckoned from it.
    for (const eventId of dispatch.eventList) {
      await player.request('game.dispatchHandler.start', { eventId, heroIds: [unit.idAlias] });
    }

    now = wednesday + hour;
    const right = await comeBack();
    expect(right.trade).toMatchObject({ season: trade.season, market: trade.market, roll: trade.roll });
    const [mission] = right.dispatch.processingList;
    // An end still reckoned from 40 days ahead would lie far more than a day off.
    expect(mission.endTime - now).toBeLessThan(day);
    expect(right.dispatch.recoverTime).toBeLessThanOrEqual(now);
    expect(right.workshop.receiveTime).toBeLessThanOrEqual(now);
    // A second login at the same moment adds no day, the next day's adds one. Had the game day
    // noted 40 days ahead stayed in place, tomorrow would still lie before it and count nothing.
    expect((await comeBack()).days).toBe(right.days);
    now += day;
    expect((await comeBack()).days).toBe(right.days + 1);
  },
);
