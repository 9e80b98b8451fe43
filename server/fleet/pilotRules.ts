import { Feature } from '../../src/data/unlocks/Feature';
import { type Feats, featsOf } from '../../src/fleet/pilots/specialBonus';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { PilotData, UserInfo } from '../../src/net/protocol';
import { clearedFloors } from '../../src/pve/fortressAssault/corridors';
import type { Player } from '../players/Player';
import { configTables } from '../rules/tables';
import { isUnlocked } from '../rules/unlocks';

/** The level from which on a unit takes a pilot. */
export const [boardingLevel] = settingsOf(configTables, 'public').heroPilotOpenLev;

/** Until then pilots can't be met, and bring nothing. */
export const arePilotsOpen = (user: UserInfo) => isUnlocked(user, Feature.pilots);

/** What a player has done, as far as the special bonuses of pilots count it. */
export function allFeatsOf(user: UserInfo): Feats {
  const { virtualDrillData, pveFortData = {}, pveRiftData } = user;
  return {
    ...featsOf(user),
    drillFloor: (subMode) => virtualDrillData?.battleData?.[subMode]?.floor ?? 1,
    clearedFloors: (corridor) => clearedFloors(configTables, pveFortData, corridor),
    riftStars: pveRiftData?.dunStarMap as Record<string, number> | undefined,
  };
}

/** Pilot and unit point at each other; both forget. */
export function leaveUnit({ bag }: Pick<Player, 'bag'>, pilot: PilotData): void {
  const unit = bag.heroMap[pilot.heroIdAlias ?? ''];
  if (unit) unit.pilotIdAlias = '';
  pilot.heroIdAlias = '';
}
