/*
 * Keeps a savings jar per round: payments open marks, and the player claims the reward of each.
 * Every path goes through `roundOf`, which replaces the stored round as soon as its start no
 * longer matches the calendar. What the old round left open is mailed at the new day.
 */
import { activityEveryday } from '../../content/tables/events';
import { settingsOf } from '../../src/foundation/config/Tables';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { whenPaid } from '../shop/purchases';
import { sendLeftovers } from '../social/letters';

const [roundDays] = settingsOf(configTables, 'public').activityEveryday;
const group = 1;
const open = 0;
const claimed = 1;

/** Each day with a top-up fills the jar by one mark; a round lasts a week. */
export const savings = feature({
  'game.activityHandler.receiveDailySavings': (player, { day }) => {
    const { exchangeMap = {} } = roundOf(player);
    if (exchangeMap[day] === claimed) throw refuse(Code.alreadyTaken);
    // A mark not yet filled is undefined rather than `open`, so it is refused here.
    if (exchangeMap[day] !== open) throw refuse(Code.notActive);
    exchangeMap[day] = claimed;
    return { rewards: give(player, rewardOf(day)) };
  },
});

const rewardOf = (day: number) => activityEveryday.find((row) => row.id === group && row.days === day)?.drop ?? [];

function roundOf(player: Player) {
  const { user, calendar, now } = player;
  const startTime = calendar.startOf(roundDays, now);
  if (user.dailySavingsData?.startTime !== startTime) {
    user.dailySavingsData = { startTime, startId: group, exchangeMap: {} };
  }
  return user.dailySavingsData!;
}

whenPaid((player) => {
  const { exchangeMap = {} } = roundOf(player);
  // Marks are filled in order, whatever day of the round it is: with two present, the next payment
  // that counts opens mark 3.
  const days = Object.keys(exchangeMap).length;
  if (countOf(player, 'savings') || days >= roundDays) return;
  count(player, 'savings');
  exchangeMap[days + 1] = open;
});

/** What was paid for and not claimed comes by mail when its round is over. */
atNewDay((player) => {
  // The old round must be read before `roundOf` runs, since that may replace it. Getting the same
  // object back means the round still goes on.
  const last = player.user.dailySavingsData;
  if (last === roundOf(player)) return;
  const left = Object.entries(last?.exchangeMap ?? {}).flatMap(([day, state]) =>
    state === open ? rewardOf(Number(day)) : [],
  );
  sendLeftovers(player, left);
});
