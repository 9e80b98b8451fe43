import { activityLimitHero } from '../../../content/tables/events';
import type { Claims } from '../../../src/activity/Claims';
import { isMet } from '../../../src/activity/limitedUnit/conditions';
import { int, shape } from '../../../src/net/protocol/shapes';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { give } from '../../rules/inventory';
import { sendLeftovers } from '../../social/letters';
import { type ActivityKind, claim } from '../ActivityKind';

/** Conditions that each bring something, and a unit for whoever has met them all. */
export const limitedUnit: ActivityKind<Claims, { id: number }> = {
  args: shape({ id: int }),
  act(player, { state }, { id }) {
    const row = activityLimitHero.find((one) => one.id === id);
    if (!row) throw refuse(Code.noSuchThing);
    claim(state, id, isDue(player, state, row, player.now));
    return { rewards: give(player, row.reward) };
  },
  end(player, { state, end }) {
    const left = activityLimitHero.flatMap((row) => {
      if (state.exchangeArr?.includes(row.id) || !isDue(player, state, row, end - 1)) return [];
      claim(state, row.id, true);
      return row.reward;
    });
    sendLeftovers(player, left);
  },
};

const isDue = (player: Player, { exchangeArr = [] }: Claims, row: (typeof activityLimitHero)[number], now: number) =>
  isMet(row, player.user, now, exchangeArr, activityLimitHero.length - 1);
