/*
 * Pays for conditions one by one and, as the last row of the same table, a unit once the others
 * are claimed; the list of claims in the state links the two.
 */
import { activityLimitHero } from '../../../content/tables/events';
import type { Claims } from '../../../src/activity/Claims';
import type { Deed } from '../../../src/activity/deeds';
import { isMet } from '../../../src/activity/limitedUnit/conditions';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { type ActivityKind, claim, mailUnclaimed } from '../ActivityKind';

/** Conditions that each bring something, and a unit for whoever has met them all. */
export const limitedUnit: ActivityKind<Claims, Deed<'limitTimeHero'>> = {
  act(player, { state }, { id }) {
    const row = activityLimitHero.find((one) => one.id === id);
    if (!row) throw refuse(Code.noSuchThing);
    return claim(player, state, row, isDue(player, state.exchangeArr, row, player.now));
  },
  end(player, { state, end }) {
    const claimed = new Set(state.exchangeArr);
    // Set.add returns the set, which is truthy, so a row that is due counts as claimed for the
    // rows after it. With 1 and 2 claimed and 3 due, 3 is added and the unit in row 4 follows.
    const due = activityLimitHero.filter((row) => isDue(player, [...claimed], row, end - 1) && claimed.add(row.id));
    mailUnclaimed(player, state, due);
  },
};

const isDue = (player: Player, claimed: number[] = [], row: (typeof activityLimitHero)[number], now: number) =>
  isMet(row, player.user, now, claimed, activityLimitHero.length - 1);
