/*
 * Draws what a support stop or a shop of the dimension war offers and keeps it with the player, so
 * that a later visit shows the same. `offersAt` looks for offers kept under the season and the
 * stop's name, and draws and stores new ones when there are none. Supporters come from friends,
 * guild mates and other captains, at the player's own level; goods are priced by `offerOf`.
 */
import { uniqBy } from 'es-toolkit';
import { shopDimension } from '../../content/tables/shops';
import { type LentUnit, nameOf, Stop } from '../../src/pve/dimensionWar/runRules';
import { bare, powerAt } from '../battle/combatants';
import { syncOf } from '../fleet/syncRecord';
import { guildWith } from '../guild/guilds';
import type { Player } from '../players/Player';
import { hasBlocked } from '../social/friendships';
import { bestLevel } from '../units/ownedUnits';
import { runOf, typeAt } from './dimensionRun';

/** Units to borrow. */
const offered = 3;
const goodsOnSale = 4;
/**
 * The share that is still paid, not the part taken off.
 */
const discount = 0.8;

/** What a stop offers the player, drawn once. */
export interface StopOffers {
  /** Whose units can be borrowed. */
  support?: LentUnit[];
  goods?: { id: number; isSold: boolean }[];
}

export function keepOffers(player: Player, floor: number, index: number, offers: StopOffers): StopOffers {
  const { season } = runOf(player);
  const before = player.own.planeOffers;
  // Stops of another season are dropped here, so the record doesn't grow from season to season.
  const stops = before?.season === season ? before?.stops : {};
  player.own.planeOffers = { season: season!, stops: { ...stops, [nameOf(floor, index)]: offers } };
  return offers;
}

/** The same for whoever comes back. */
export function offersAt(player: Player, floor: number, index: number): StopOffers {
  const { season, stops = {} } = player.own.planeOffers ?? {};
  // The same floor and index exist again in the next season, so the season is compared before the
  // name is looked up.
  const known = season === runOf(player).season ? stops[nameOf(floor, index)] : undefined;
  if (known) return known;
  const isShop = typeAt(runOf(player), floor, index) === Stop.shop;
  const goods = player.random.some(shopDimension, goodsOnSale).map(({ id }) => ({ id, isSold: false }));
  return keepOffers(player, floor, index, isShop ? { goods } : { support: supportersFor(player) });
}

/** Goods of a shop stop, cheaper than elsewhere. */
export function offerOf(goodsId: number) {
  const { goods, price } = shopDimension.find(({ id }) => id === goodsId)!;
  // Rounded up: 99 becomes 79.2 and costs 80, and a price of 1 stays 1 instead of falling to
  // nothing.
  return { id: goodsId, goods, price: price.map(({ id, num }) => ({ id, num: Math.ceil(num * discount) })), discount };
}

/** Friends and guild mates lend the units that lead their teams; other captains help out. */
function supportersFor(player: Player): LentUnit[] {
  const { game, user, random } = player;
  const { heroMap = {} } = runOf(player);
  const mates = Object.keys(guildWith(player, user.userId)?.members ?? {}).map(Number);
  const near = [...player.own.friendships.friends, ...mates].flatMap((userId) => game.briefs.get(userId) ?? []);
  // Four times as many as are needed, 12 for 3 places, because the filter and the doubles below
  // thin them out.
  const others = random
    .some([...game.captains.crewOf(user.gameId)], offered * 4)
    .flatMap(({ userId }) => game.briefs.get(userId) ?? []);
  // Friends and mates stand in front, and `uniqBy` keeps the first of each unit, so theirs is
  // preferred to a stranger's. Units whose id is already in the run are left out.
  const lenders = [...random.some(near, near.length), ...others].filter(
    ({ userId, heroId }) =>
      userId !== user.userId &&
      heroId &&
      !hasBlocked(player, userId) &&
      !Object.values(heroMap).some(({ id }) => id === heroId),
  );
  // A borrowed unit fights at the player's level, whatever level it has with its owner.
  const level = Math.max(bestLevel(player), syncOf(player).syncLevel);
  // One of each unit, which also keeps the aliases apart, as they are made from the unit's id.
  // Fewer than three can come out.
  return uniqBy(lenders, ({ heroId }) => heroId)
    .slice(0, offered)
    .map(({ userId, nickname, gender, flag, headFrame, heroId: id }) => ({
      id,
      idAlias: `lent_${id}`,
      level,
      syncLevel: 0,
      star: bare(id, level).star,
      combat: Math.round(powerAt(id, level)),
      hpRate: 1,
      from: { userId, nickname, gender, flag, headFrame },
    }));
}
