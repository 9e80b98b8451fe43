/*
 * Recruits pilots, seats them in units and raises their level and stars. Pilot and unit hold each
 * other's alias, and both sides have to change together, which is why leaving goes through
 * leaveUnit. Apart from recruiting, which makes its own check, the routes fetch the pilot through
 * ownedPilot, so none of them works before pilots are unlocked.
 */
import { pilot } from '../../content/tables/pilots';
import { pilotKey } from '../../src/fleet/pilots/pilotAttributes';
import { PilotGrowth } from '../../src/fleet/pilots/pilotGrowth';
import type { PilotData } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { addPilot } from '../rules/things';
import { ownedUnit } from '../units/ownedUnits';
import { arePilotsOpen, boardingLevel, leaveUnit } from './pilotRules';

const growth = new PilotGrowth(configTables);
const rows = new Map(pilot.map((row) => [row.id, row]));

/** Those who fly the units: recruited, trained, and put aboard. */
export const pilots = feature({
  'game.pilotHandler.pilotUnlock': (player, { id }) => {
    const row = rows.get(id);
    if (!row) throw refuse(Code.noSuchThing);
    if (!arePilotsOpen(player.user)) throw refuse(Code.levelTooLow);
    if (Object.hasOwn(player.bag.pilotMap, pilotKey(id))) throw refuse(Code.alreadyTaken);
    take(player, row.unlock_cost);
    addPilot(player, id);
    return {};
  },

  'game.pilotHandler.entryHero': (player, { heroIdAlias, pilotIdAlias }) => {
    const unit = ownedUnit(player, heroIdAlias);
    const boarding = ownedPilot(player, pilotIdAlias);
    // A synced unit is judged by its sync level; its own level counts only without one.
    if ((unit.syncLevel || unit.level) < boardingLevel) throw refuse(Code.levelTooLow);
    // The pilot leaves the old unit before this one is looked at. If that is the same unit, its
    // seat is empty by then and the link is simply made anew; otherwise whoever sits here is sent
    // off, so that no pilot points at a unit that has forgotten them.
    leaveUnit(player, boarding);
    const aboard = player.bag.pilotMap[unit.pilotIdAlias];
    if (aboard) leaveUnit(player, aboard);
    boarding.heroIdAlias = heroIdAlias;
    unit.pilotIdAlias = pilotIdAlias;
    return {};
  },

  'game.pilotHandler.leaveHero': (player, { pilotIdAlias }) => {
    leaveUnit(player, ownedPilot(player, pilotIdAlias));
    return {};
  },

  'game.pilotHandler.upgradeLevel': (player, { pilotIdAlias }) => {
    const trained = ownedPilot(player, pilotIdAlias);
    if (!growth.mayLevelUp(trained)) throw refuse(Code.atItsLimit);
    // Paid before the level rises, since the price is worked out from the pilot as they are now.
    take(player, growth.levelCost(trained));
    trained.level = (trained.level ?? 0) + 1;
    return {};
  },

  'game.pilotHandler.upgradeStar': (player, { pilotIdAlias }) => {
    const trained = ownedPilot(player, pilotIdAlias);
    if (!growth.mayStarUp(trained)) throw refuse(Code.atItsLimit);
    take(player, growth.starCost(trained));
    // A star of 0 or none counts as 1, so the first rise gives 2; a missing level counts as 0.
    trained.star = (trained.star || 1) + 1;
    return {};
  },
});

function ownedPilot(player: Player, idAlias: string): PilotData {
  if (!arePilotsOpen(player.user)) throw refuse(Code.levelTooLow);
  // Looks at the map's own keys, as a plain lookup would also find inherited names such as
  // "constructor".
  if (!Object.hasOwn(player.bag.pilotMap, idAlias)) throw refuse(Code.notOwned);
  return player.bag.pilotMap[idAlias];
}
