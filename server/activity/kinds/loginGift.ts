import type { Claims } from '../../../src/activity/Claims';
import type { Deed } from '../../../src/activity/deeds';
import { openDayOf } from '../../../src/activity/loginGift/loginGiftRules';
import { Code, refuse } from '../../codes';
import { type ActivityKind, claim } from '../ActivityKind';

/** A gift opens on each day of the event, whether the player was there on the days before or not. */
export const loginGift: ActivityKind<Claims, Deed<'sevenActivity'>> = {
  act(player, { info, start, state }, { id }) {
    const gifts = info.dataList.sevenDay ?? [];
    const index = gifts.findIndex((gift) => gift.id === id);
    if (index < 0) throw refuse(Code.noSuchThing);
    const today = Math.floor(player.calendar.daysBetween(start, player.now)) + 1;
    return claim(player, state, gifts[index], today >= openDayOf(index, gifts.length));
  },
  /** A gift is for whoever comes for it. */
  end() {},
};
