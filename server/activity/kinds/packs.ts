/*
 * Sells event packs for real payments, checking at the moment of purchase that a running event
 * still offers the pack. The sale finds that event by pay id, asks `packsLeft` whether another one
 * may be bought, and notes the purchase in the player's state for the event.
 */
import { eventPacks, PACKS_OF_SUPPLIES, PACKS_OF_WEEK, PACKS_OF_WINTER } from '../../../content/eventGoods';
import { ActivityType } from '../../../src/activity/activities';
import type { Claims } from '../../../src/activity/Claims';
import { packsLeft } from '../../../src/activity/packs/packsLeft';
import type { ActivityInfo } from '../../../src/net/protocol';
import { Code, refuse } from '../../codes';
import { sells } from '../../shop/purchases';
import { playedNow } from '../schedule';

/**
 * One run of consecutive pay ids for each of the three starts: the third pack has its start plus
 * 2.
 */
const payIds = [PACKS_OF_WEEK, PACKS_OF_SUPPLIES, PACKS_OF_WINTER].flatMap((first) =>
  eventPacks.map((_, index) => first + index),
);

/** Packs of an event: each is sold as often as the event says, and while it runs. */
sells(payIds, (player, row) => {
  const packIn = ({ dataList }: ActivityInfo) => dataList.giftBag?.find(({ payId }) => payId === row.id);
  const activity = playedNow<Claims>(player, ActivityType.limitTimeGift, (info) => Boolean(packIn(info)));
  if (!activity) throw refuse(Code.eventOver);
  const { info, state } = activity;
  const pack = packIn(info)!;
  if (!packsLeft(pack, state)) throw refuse(Code.soldOut);
  // An id is added for every purchase, so a pack bought twice stands here twice.
  state.exchangeArr = [...(state.exchangeArr ?? []), pack.id];
  return pack.item;
});
