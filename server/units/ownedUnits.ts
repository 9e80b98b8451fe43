import { hero } from '../../content/tables/units';
import { addedUp } from '../../src/data/bag/addedUp';
import type { SavedLineups } from '../../src/formation/lineups';
import type { HeroData, ItemEntry } from '../../src/net/protocol';
import { GrowthRules } from '../../src/units/growth/GrowthRules';
import { paidFor } from '../../src/units/growth/paid';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { leaveMissions } from '../port/dispatchRecord';
import { leaveFacilities } from '../port/workshopRecord';
import { owned } from '../rules/inventory';
import { configTables } from '../rules/tables';

const heroRows = new Map(hero.map((row) => [row.id, row]));

export function unitTypeOf({ id }: HeroData) {
  return heroRows.get(id)!;
}

export function ownedUnit({ bag }: Player, idAlias: string): HeroData {
  if (!Object.hasOwn(bag.heroMap, idAlias)) throw refuse(Code.notOwned);
  return bag.heroMap[idAlias];
}

/** That of the most grown unit. */
export const bestLevel = ({ bag }: Pick<Player, 'bag'>): number =>
  Math.max(1, ...Object.values(bag.heroMap).map(({ level }) => level));

function lineupsOf({ user }: Player): SavedLineups {
  return user.commonCountData?.atkAndDefMap ?? {};
}

/** The client's own rules of growth, on what the server knows of the player. */
export function growthRulesFor(player: Player): GrowthRules {
  const sync = player.user.heroSyncData ?? {};
  return new GrowthRules(configTables, {
    heroMap: player.bag.heroMap,
    lineups: lineupsOf(player),
    syncLevel: sync.syncLevel ?? 0,
    isBreached: Boolean(sync.breach),
    countOf: (id) => owned(player, id),
  });
}

/** Uses units up, and answers what their levels had cost, which is given back. */
export function useUp(player: Player, idAliases: string[]): ItemEntry[] {
  const spent = idAliases.flatMap((idAlias) => paidFor(ownedUnit(player, idAlias), 'levels'));
  dismiss(player, idAliases);
  return addedUp(spent);
}

/** Units leave for good, wherever they serve; what they wore, and who flew them, returns. */
export function dismiss(player: Player, idAliases: string[]): void {
  const { bag } = player;
  const leaving = idAliases.map((idAlias) => ownedUnit(player, idAlias));
  if (!growthRulesFor(player).breachStandsWithout(...leaving)) throw refuse(Code.carriesSync);
  for (const idAlias of idAliases) {
    for (const worn of [bag.equipMap, bag.chipMap]) {
      for (const piece of Object.values(worn)) if (piece.toHeroIdAlias === idAlias) layDown(piece);
    }
    for (const pilot of Object.values(bag.pilotMap)) if (pilot.heroIdAlias === idAlias) pilot.heroIdAlias = '';
    delete bag.heroMap[idAlias];
  }
  leaveLineups(player, idAliases);
  leaveMissions(player, idAliases);
  leaveFacilities(player, idAliases);
}

export function layDown(piece: { isWear: number; toHeroIdAlias: string }): void {
  piece.isWear = 0;
  piece.toHeroIdAlias = '';
}

/** Takes units out of the saved teams of these keys, or of all. */
export function leaveLineups(player: Player, idAliases: string[], keys = Object.keys(lineupsOf(player))): void {
  for (const queue of keys.flatMap((key) => lineupsOf(player)[key] ?? [])) {
    const places = queue?.heroIdAliasList ?? [];
    places.forEach((idAlias, index) => {
      if (idAlias && idAliases.includes(idAlias)) places[index] = null;
    });
  }
}
