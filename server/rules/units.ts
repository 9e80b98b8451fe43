import { hero } from '../../content/tables/units';
import { addedUp } from '../../src/data/addedUp';
import type { SyncState } from '../../src/fleet/sync/SyncRules';
import type { SavedLineups } from '../../src/formation/lineups';
import type { HeroData, ItemEntry } from '../../src/net/protocol';
import { GrowthRules } from '../../src/units/GrowthRules';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { owned } from './inventory';
import { configTables } from './tables';

const heroRows = new Map(hero.map((row) => [row.id, row]));

export function unitTypeOf({ id }: HeroData) {
  return heroRows.get(id)!;
}

export function ownedUnit({ bag }: Player, idAlias: string): HeroData {
  if (!Object.hasOwn(bag.heroMap, idAlias)) throw refuse(Code.notOwned);
  return bag.heroMap[idAlias];
}

export function lineupsOf({ user }: Player): SavedLineups {
  return (user.commonCountData?.atkAndDefMap ?? {}) as SavedLineups;
}

/** The client's own rules of growth, on what the server knows of the player. */
export function growthRulesFor(player: Player): GrowthRules {
  const sync = (player.user.heroSyncData ?? {}) as SyncState;
  return new GrowthRules(configTables, {
    heroMap: player.bag.heroMap,
    lineups: lineupsOf(player),
    syncLevel: sync.syncLevel ?? 0,
    isBreached: Boolean(sync.breach),
    countOf: (id) => owned(player, id),
  });
}

/** Uses units up: what they wore returns to the bag. Answers what their levels had cost, which is given back. */
export function useUp(player: Player, idAliases: string[]): ItemEntry[] {
  const { bag } = player;
  const rules = growthRulesFor(player);
  const spent: ItemEntry[] = [];
  for (const idAlias of idAliases) {
    const unit = ownedUnit(player, idAlias);
    spent.push(...spentOn(rules, unit));
    for (const worn of [bag.equipMap, bag.chipMap]) {
      for (const piece of Object.values(worn)) if (piece.toHeroIdAlias === idAlias) layDown(piece);
    }
    for (const pilot of Object.values(bag.pilotMap)) if (pilot.heroIdAlias === idAlias) pilot.heroIdAlias = '';
    delete bag.heroMap[idAlias];
  }
  leaveLineups(player, idAliases);
  return addedUp(spent);
}

/** What a unit's levels and breakthroughs cost, from its first level on. */
export function spentOn(rules: GrowthRules, { level, steps }: HeroData): ItemEntry[] {
  const spent: ItemEntry[] = [];
  for (let each = 1; each < level; each++) spent.push(...rules.levelCost(each));
  for (let each = 0; each < steps; each++) spent.push(...rules.stepCost(each));
  return addedUp(spent);
}

export function layDown(piece: { isWear: number; toHeroIdAlias: string }): void {
  piece.isWear = 0;
  piece.toHeroIdAlias = '';
}

/** Takes units out of saved teams: of all, or of those whose key fits. */
export function leaveLineups(player: Player, idAliases: string[], fits = (_key: string) => true): void {
  for (const [key, queues] of Object.entries(lineupsOf(player))) {
    if (!fits(key)) continue;
    for (const queue of queues) {
      const places = queue?.heroIdAliasList ?? [];
      places.forEach((idAlias, index) => {
        if (idAlias && idAliases.includes(idAlias)) places[index] = null;
      });
    }
  }
}
