import { halfMonthBag } from '../../../content/eventGoods';
import { ActivityType } from '../../../src/activity/activities';
import { type LunchBox, type Tray, traysOpen } from '../../../src/activity/lunchBox/trays';
import { int, maybe, shape } from '../../../src/net/protocol/shapes';
import { Code, refuse } from '../../codes';
import { give } from '../../rules/inventory';
import { sells } from '../../shop/purchases';
import { sendLeftovers } from '../../social/letters';
import { type ActivityKind, claim } from '../ActivityKind';
import { playedNow } from '../schedule';

/** A box that is bought once; each day opens a tray, and of some the player takes one thing. */
export const lunchBox: ActivityKind<LunchBox, { id: number; choice?: number }> = {
  args: shape({ id: int, choice: maybe(int) }),
  act(player, { info, state, end }, { id, choice }) {
    const tray = info.dataList.days?.find((day) => day.id === id);
    const content = tray && contentOf(tray, choice);
    if (!content) throw refuse(Code.noSuchThing);
    claim(state, id, id <= traysOpen(state, player.calendar, player.now, end));
    return { rewards: give(player, content) };
  },
  /** The event may end before the last tray: what was paid for comes all the same. */
  end(player, { info, state }) {
    if (state.time === undefined) return;
    const left = info.dataList.days?.filter(({ id }) => !state.exchangeArr?.includes(id)) ?? [];
    for (const { id } of left) claim(state, id, true);
    sendLeftovers(
      player,
      left.flatMap((tray) => contentOf(tray, 0)!),
    );
  },
};

function contentOf({ reward, choice }: Tray, chosen = -1) {
  if (!choice) return reward;
  return reward[chosen] && [reward[chosen]];
}

sells([halfMonthBag.payId], (player) => {
  const activity = playedNow<LunchBox>(player, ActivityType.halfMoonGiftBag);
  if (!activity) throw refuse(Code.eventOver);
  if (activity.state.time !== undefined) throw refuse(Code.soldOut);
  activity.state.time = player.now;
  return [];
});
