import type { Period } from '../../src/foundation/tools/Calendar';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';

/** How often something was done since the beginning of a period. */
export interface Tally {
  num: number;
  since: number;
}

type When = Pick<Player, 'calendar' | 'now'>;

/** What a tally still counts now: nothing, once its period is over. */
export function numOf({ calendar, now }: When, tally: Tally | undefined, period: Period): number {
  return tally?.since === calendar.startOf(period, now) ? tally.num : 0;
}

/** How often the player has done something in the game day, or another period, that runs. */
export function countOf(player: When & Pick<Player, 'own'>, name: string, period: Period = 'day'): number {
  return numOf(player, player.own.tallies[name], period);
}

/** Counts it once more, or refuses when that would be more than allowed. Nobody has to end the count. */
export function count(
  player: Player,
  name: string,
  { most = Number.POSITIVE_INFINITY, num = 1, period = 'day' }: { most?: number; num?: number; period?: Period } = {},
): number {
  const counted = countOf(player, name, period) + num;
  if (counted > most) throw refuse(Code.atItsLimit);
  const since = player.calendar.startOf(period, player.now);
  player.own.tallies = { ...player.own.tallies, [name]: { num: counted, since } };
  return counted;
}
