import { unlock } from '../../content/tables/jumps';
import { type Deeds, deedsOf } from '../../src/fleet/pilots/specialBonus';
import type { UserInfo } from '../../src/net/protocol';
import { clearedFloors } from '../../src/pve/clearedFloors';
import { configTables } from './tables';

const opensAt = unlock.find(({ id }) => id === 178)!.level;

/** Until then pilots can't be met, and bring nothing. */
export function arePilotsOpen({ level = 1 }: UserInfo): boolean {
  return level >= opensAt;
}

/** What a player has done, as far as the special bonuses of pilots count it. */
export function allDeedsOf(user: UserInfo): Deeds {
  const { virtualDrillData, pveFortData, pveRiftData } = user as {
    virtualDrillData?: { battleData?: Record<string, { floor?: number }> };
    pveFortData?: Parameters<typeof clearedFloors>[1];
    pveRiftData?: { dunStarMap?: Record<string, number> };
  };
  return {
    ...deedsOf(user),
    drillFloor: (subMode) => virtualDrillData?.battleData?.[subMode]?.floor ?? 1,
    clearedFloors: (corridor) => clearedFloors(configTables, pveFortData ?? {}, corridor),
    riftStars: pveRiftData?.dunStarMap,
  };
}
