import { INTEL, PLAYER_EXP, VIP_EXP } from '../../content/itemIds';
import { item } from '../../content/tables/item';
import { pilot } from '../../content/tables/pilots';
import { addedUp } from '../../src/data/bag/addedUp';
import { ItemType, unitOfItem } from '../../src/data/bag/itemKinds';
import { pilotKey } from '../../src/fleet/pilots/pilotAttributes';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { addEnergy } from '../port/dispatchRecord';
import { addPlayerExp, addVipExp, levelUpRewards } from './levels';
import { addChip, addEquipment, addPilot, addUnit } from './things';

const mostAtOnce = 10_000;

const itemRows = new Map(item.map((row) => [row.id, row]));
const pilotRows = new Map(pilot.map((row) => [row.id, row]));

export function itemRow(id: number) {
  const row = itemRows.get(id);
  if (!row) throw refuse(Code.noSuchThing);
  return row;
}

/** How many the player has of an item that is kept by count. */
export function owned({ bag }: Player, id: number): number {
  return bag.propMap[id]?.num ?? 0;
}

/** Puts every item where its kind belongs. Returns the list with equal items added up, for the reward popup. */
export function give(player: Player, items: ItemEntry[]): ItemEntry[] {
  for (const { id, num } of items) giveOne(player, id, num);
  return addedUp(items);
}

export const covers = (player: Player, price: ItemEntry[]): boolean =>
  price.every(({ id, num }) => owned(player, id) >= num);

/** Takes the whole price, or refuses. */
export function take(player: Player, price: ItemEntry[]): void {
  for (const { id, num } of price) {
    const left = owned(player, id) - num;
    if (left < 0) throw refuse(Code.notEnough);
    if (left > 0) player.bag.propMap[id].num = left;
    else delete player.bag.propMap[id];
  }
}

export function times(items: ItemEntry[], factor: number): ItemEntry[] {
  return items.map(({ id, num }) => ({ id, num: num * factor }));
}

const units: number[] = [ItemType.unit, ItemType.unitOfStar];
export const isUnit = ({ id }: ItemEntry): boolean => units.includes(itemRow(id).itemType);

/** How many more units the hangar takes. */
export const roomForUnits = ({ bag }: Player): number => bag.heroBagNum - Object.keys(bag.heroMap).length;

function giveOne(player: Player, id: number, num: number): void {
  if (id === PLAYER_EXP) return givePlayerExp(player, num);
  if (id === VIP_EXP) return addVipExp(player, num);
  if (id === INTEL) return addEnergy(player, num);
  switch (itemRow(id).itemType) {
    case ItemType.equipment:
      return repeat(num, () => addEquipment(player, id));
    case ItemType.unit:
      return repeat(num, () => addUnit(player, id));
    case ItemType.unitOfStar: {
      const { heroId, star } = unitOfItem(id);
      return repeat(num, () => addUnit(player, heroId, star));
    }
    case ItemType.chip:
      return repeat(num, () => addChip(player, id));
    case ItemType.pilot:
      return repeat(num, () => givePilot(player, id));
    default:
      player.bag.propMap[id] = { id, num: owned(player, id) + num };
  }
}

function givePlayerExp(player: Player, num: number): void {
  const { level } = player.user;
  addPlayerExp(player, num);
  give(player, levelUpRewards(level, player.user.level));
}

/** A pilot who is aboard already comes as the items that a second copy is worth. */
function givePilot(player: Player, id: number): void {
  if (Object.hasOwn(player.bag.pilotMap, pilotKey(id))) give(player, pilotRows.get(id)?.unlock_cost ?? []);
  else addPilot(player, id);
}

/** For things that are each a record of their own: a typing slip in the developer panel mustn't fill the memory. */
function repeat(count: number, job: () => void): void {
  if (count > mostAtOnce) throw refuse(Code.notUsable);
  for (let done = 0; done < count; done++) job();
}
