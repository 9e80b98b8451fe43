/*
 * Puts new units, equipment, chips and pilots into the player's bag, each under a key that its
 * entry repeats as `idAlias`. Units, equipment and chips draw their keys from the one counter
 * `own.things`; a pilot's key is made from its id.
 */
import { hero } from '../../content/tables/units';
import { pilotKey } from '../../src/fleet/pilots/pilotAttributes';
import type { EquipData } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import { equipRow, rollChip } from '../equipment/gear';
import type { Player } from '../players/Player';

const heroRows = new Map(hero.map((row) => [row.id, row]));

/** Owned things that are each their own: units, equipment, chips and pilots. */

export function addUnit(player: Player, id: number, star = heroRows.get(id)?.star ?? 1): void {
  const { bag } = player;
  // Refuses before a key is drawn or anything is written.
  if (Object.keys(bag.heroMap).length >= bag.heroBagNum) throw refuse(Code.unitBagFull);
  const idAlias = newKey(player, 'unit');
  bag.heroMap[idAlias] = {
    id,
    idAlias,
    level: 1,
    steps: 0,
    star,
    lock: 0,
    syncLevel: 0,
    syncHeroSteps: 0,
    pilotIdAlias: '',
    wearEquipMap: {},
    wearChipMap: {},
    reformMap: {},
  };
  // Counts the units ever added: using one up takes it out of `heroMap` but doesn't lower this.
  bag.heroCountMap[id] = (bag.heroCountMap[id] ?? 0) + 1;
  noteStar(player, id, star);
}

/** The best star that a type ever had. */
export function noteStar({ user }: Player, id: number, star: number): void {
  const best = user.heroStarMap ?? {};
  // Runs for every new unit, so an equal or lower star must leave the best one standing.
  if (star <= Number(best[id] ?? 0)) return;
  user.heroStarMap = { ...best, [id]: star };
}

export function addEquipment(player: Player, id: number): void {
  const idAlias = newKey(player, 'equip');
  player.bag.equipMap[idAlias] = newEquipment(id, idAlias);
}

/**
 * Only builds the entry; the caller chooses the key and stores it.
 */
export const newEquipment = (id: number, idAlias: string): EquipData => ({
  id,
  idAlias,
  strong: 0,
  strongExp: 0,
  star: equipRow(id).star,
  randomAttr: [],
  skill: [],
  reloadAttr: [],
  reloadSkill: [],
  lock: 0,
  isWear: 0,
  toHeroIdAlias: '',
});

export function addChip(player: Player, id: number): void {
  const idAlias = newKey(player, 'chip');
  player.bag.chipMap[idAlias] = {
    id,
    idAlias,
    ...rollChip(player.random, id),
    reloadAttr: [],
    reloadSkill: [],
    lock: 0,
    isWear: 0,
    toHeroIdAlias: '',
  };
}

export function addPilot({ bag }: Player, id: number): void {
  const idAlias = pilotKey(id);
  bag.pilotMap[idAlias] = { id, idAlias, star: 1, level: 0, heroIdAlias: '' };
}

function newKey({ own }: Player, kind: string): string {
  // All kinds share the counter, which must never be set back, or a new thing could overwrite an
  // old one. After 4 come `unit_5` and then `chip_6`.
  return `${kind}_${++own.things}`;
}
