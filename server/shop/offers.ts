import { giftpush } from '../../content/tables/recharge';
import { day } from '../../src/foundation/tools/Calendar';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { count, countOf } from '../rules/tallies';
import { sells } from './purchases';

/** Packs that are offered to a player for a while. */

/** `event` of an offer: what brings it. */
const OfferEvent = { opening: 1, lostBattle: 2, newPlayer: 3 } as const;

/** An offer that was pushed to the player: once, and while it lasts. */
sells(
  giftpush.map(({ payid }) => payid),
  (player, row) => {
    const { user, now } = player;
    const { giftid, reward, event, param } = giftpush.find(({ payid }) => payid === row.id)!;
    const offer = user.giftMap?.[giftid];
    if (!offer || now >= (offer.time ?? 0) || !isOfToday(player, event, param)) throw refuse(Code.notActive);
    if (offer.buyCount) throw refuse(Code.soldOut);
    user.giftMap = { ...user.giftMap, [giftid]: { ...offer, buyCount: 1 } };
    return reward;
  },
);

/** Some count on one day of the server alone. */
function isOfToday({ user, game, calendar, now }: Player, event: number, param: number): boolean {
  if (event !== OfferEvent.opening) return true;
  const { openServerTime = now } = game.servers.find(({ gameId }) => gameId === user.gameId) ?? {};
  return Math.ceil(calendar.daysBetween(openServerTime, now)) === param;
}

/** The stop of the story, 1-5, that a newcomer has passed before anybody offers something. */
export const firstOffersAfter = 10_008;

/** The first offers. The client shows those of a server's first day on that day alone. */
export function welcome(player: Player): void {
  const isFirst = ({ event, param }: (typeof giftpush)[number]) =>
    event === OfferEvent.newPlayer || (event === OfferEvent.opening && param === 1);
  push(player, giftpush.filter(isFirst));
}

/** Once a week somebody who has lost a battle finds an offer at home. */
export function comfort(player: Player): void {
  if (countOf(player, 'comfort', 'week')) return;
  count(player, 'comfort', { period: 'week' });
  const offers = giftpush.filter(({ event }) => event === OfferEvent.lostBattle);
  push(player, offers);
}

function push({ user, now }: Player, offers: typeof giftpush): void {
  const fresh = offers.map(({ giftid }) => [giftid, { time: now + day, buyCount: 0 }]);
  user.giftMap = { ...user.giftMap, ...Object.fromEntries(fresh) };
}
