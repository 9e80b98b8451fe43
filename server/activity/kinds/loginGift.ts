import type { Claims } from '../../../src/activity/Claims';
import { openDayOf } from '../../../src/activity/loginGift/loginGiftRules';
import { int, shape } from '../../../src/net/protocol/shapes';
import { Code, refuse } from '../../codes';
import { give } from '../../rules/inventory';
import { type ActivityKind, claim } from '../ActivityKind';

/** A gift opens on each day of the event, whether the player was there on the days before or not. */
export const loginGift: ActivityKind<Claims, { id: number }> = {
  args: shape({ id: int }),
  act(player, { info, start, state }, { id }) {
    const gifts = info.dataList.sevenDay ?? [];
    const index = gifts.findIndex((gift) => gift.id === id);
    if (index < 0) throw refuse(Code.noSuchThing);
    const today = Math.floor(player.calendar.daysBetween(start, player.now)) + 1;
    claim(state, id, today >= openDayOf(index, gifts.length));
    return { rewards: give(player, gifts[index].reward) };
  },
};
