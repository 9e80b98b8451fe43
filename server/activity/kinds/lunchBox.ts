import { halfMonthBag } from '../../../content/eventGoods';
import { ActivityType } from '../../../src/activity/activities';
import type { Deed } from '../../../src/activity/deeds';
import { type LunchBox, type Tray, traysOpen } from '../../../src/activity/lunchBox/trays';
import { Code, refuse } from '../../codes';
import { sells } from '../../shop/purchases';
import { type ActivityKind, claim, mailUnclaimed } from '../ActivityKind';
import { playedNow } from '../schedule';

/** A box that is bought once; each day opens a tray, and of some the player takes one thing. */
export const lunchBox: ActivityKind<LunchBox, Deed<'halfMoonGiftBag'>> = {
  act(player, { info, state, end }, { id, choice }) {
    const tray = info.dataList.days?.find((day) => day.id === id);
    const reward = tray && contentOf(tray, choice);
    if (!reward) throw refuse(Code.noSuchThing);
    return claim(player, state, { id, reward }, id <= traysOpen(state, player.calendar, player.now, end));
  },
  /** The event may end before the last tray: what was paid for comes all the same. */
  end(player, { info, state }) {
    if (state.time === undefined) return;
    const trays = (info.dataList.days ?? []).map((tray) => ({ id: tray.id, reward: contentOf(tray, 0)! }));
    mailUnclaimed(player, state, trays);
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
