/*
 * Uses and sells what is in a player's bag. Both requests go through their list entry by entry,
 * taking things out first and gathering what they bring, which is given in one go at the end. What
 * a use brings depends on the item's use type: a fixed unit, a chosen offer or random drops.
 */
import { itemPiece } from '../../content/tables/item';
import { addedUp } from '../../src/data/bag/addedUp';
import { ItemType, mostUsesAtOnce, UseType } from '../../src/data/bag/itemKinds';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { offersOfDropGroup, rollDropGroup } from '../rules/drops';
import { give, itemRow, owned, take, times } from '../rules/inventory';
import { levelUpRewards } from '../rules/levels';
import { giveOrSend } from '../social/letters';
import { newsOf } from '../social/news';

const pieces = new Map(itemPiece.map((row) => [row.id, row]));

interface Sale {
  id: number;
  num: number;
  idAlias?: string;
}

export const bag = feature({
  'game.bagHandler.use': (player, { useList }) => {
    // Read before anything is given, since giving can raise the level; the reply lists the rewards
    // for the levels between.
    const { level } = player.user;
    const gained: ItemEntry[] = [];
    for (const { id, num, choice } of useList) {
      take(player, [{ id: Number(id), num }]);
      gained.push(...contentsOf(player, Number(id), num, choice));
    }
    const rewards = addedUp(gained);
    // One entry that isn't a box sends the whole list through `give`, which refuses units that
    // find no room.
    if (useList.every(isBox)) giveOrSend(player, gained);
    else give(player, gained);
    player.news.push(...newsOf(player, rewards, 'box'));
    return { rewards, levelUpRewards: levelUpRewards(level, player.user.level) };
  },

  'game.bagHandler.ceil': (player, { ceilList }) => {
    const proceeds: ItemEntry[] = [];
    for (const { id, num, idAlias } of ceilList) {
      const sale = { id: Number(id), num, idAlias };
      const { sales } = itemRow(sale.id);
      if (!sales.length) throw refuse(Code.notSellable);
      // Taken entry by entry, so an item listed twice is checked against what the first entry
      // left.
      hand(player, sale);
      proceeds.push(...times(sales, num));
    }
    return { rewards: give(player, proceeds) };
  },
});

/** Whether there is a unit in it shows too late to refuse it: what finds no room comes by mail. */
const isBox = ({ id }: { id: number | string }) => itemRow(Number(id)).useType === UseType.box;

function contentsOf(player: Player, id: number, num: number, choice?: number): ItemEntry[] {
  const piece = pieces.get(id);
  // With a cost of 40, 80 fragments make 2 uses, while 7 make 0.175 and are refused. Items without
  // a cost count one for one.
  const uses = num / (piece?.heroCostNum ?? 1);
  if (!piece || !Number.isInteger(uses) || uses > mostUsesAtOnce) throw refuse(Code.notUsable);
  switch (itemRow(id).useType) {
    case UseType.unitFragment:
      return [{ id: piece.hero, num: uses }];
    case UseType.chooser:
    case UseType.fragmentChooser: {
      const offer = offersOfDropGroup(piece.drop).find((one) => one.id === choice);
      if (!offer) throw refuse(Code.noSuchThing);
      return times([offer], uses);
    }
    default:
      // Each use rolls for itself; the limit on uses above also bounds this work.
      return Array.from({ length: uses }, () => rollDropGroup(player, piece.drop)).flat();
  }
}

/** Takes what is sold out of the bag. */
function hand(player: Player, sale: Sale): void {
  const { equipMap, chipMap } = player.bag;
  const kind = itemRow(sale.id).itemType;
  if (kind === ItemType.equipment) handPieces(equipMap, sale);
  else if (kind === ItemType.chip) handPieces(chipMap, sale);
  else if (owned(player, sale.id) < sale.num) throw refuse(Code.notEnough);
  else take(player, [sale]);
}

interface Piece {
  id: number;
  idAlias: string;
  isWear: number;
  lock: number;
  strong?: number;
}

/** Equipment and chips go one by one: the named piece, else the spare ones with the least work in them. */
function handPieces(map: Record<string, Piece>, { id, num, idAlias }: Sale): void {
  // Only the map's own keys count, so an alias such as `__proto__` finds nothing.
  const named = idAlias !== undefined && Object.hasOwn(map, idAlias) ? [map[idAlias]] : [];
  const candidates = (idAlias ? named : Object.values(map)).filter((piece) => piece.id === id);
  const spare = candidates.filter(({ isWear, lock }) => !isWear && !lock);
  // Of two pieces with one worn, selling two is refused as in use, selling three as not enough.
  if (spare.length < num) throw refuse(candidates.length < num ? Code.notEnough : Code.inUse);
  // Pieces without `strong` count as 0: of 5, 0 and 3, a sale of two takes 0 and 3.
  spare.sort((a, b) => (a.strong ?? 0) - (b.strong ?? 0));
  for (const piece of spare.slice(0, num)) delete map[piece.idAlias];
}
