/*
 * Keeps the state of the sync centre under user.heroSyncData and brings the units in its slots in
 * line with it. syncOf reads the state with defaults and changeSync merges a part into it.
 * followSync runs after a change of the player and sets the level and steps of the units in slots,
 * while letGo clears them. Where a unit's level drops, layDownTooHigh frees what it may no longer
 * have.
 */
import { Feature } from '../../src/data/unlocks/Feature';
import { isChipPlaceOpen } from '../../src/equipment/chips/chipPlaces';
import { SyncRules, type SyncState } from '../../src/fleet/sync/SyncRules';
import type { HeroData } from '../../src/net/protocol';
import { isTouched } from '../players/lazyCopy';
import type { Player } from '../players/Player';
import { whenSetBack } from '../rules/gameDay';
import { configTables } from '../rules/tables';
import { isUnlocked } from '../rules/unlocks';
import { layDown } from '../units/ownedUnits';
import { boardingLevel, leaveUnit } from './pilotRules';

export const syncRules = new SyncRules(configTables);

export const isSyncOpen = ({ user }: Player) => isUnlocked(user, Feature.syncCentre);

export function syncOf({ user }: Pick<Player, 'user'>): Required<SyncState> {
  const known = user.heroSyncData ?? {};
  // The stored fields come last, so a default counts only where nothing is stored.
  return { syncLevel: 0, breach: 0, slots: syncRules.firstSlots(), linkLevel: 0, linkStars: {}, ...known };
}

export function changeSync(player: Player, part: SyncState): void {
  player.user.heroSyncData = { ...syncOf(player), ...part };
}

whenSetBack((player) => {
  if (!player.user.heroSyncData) return;
  const latest = player.now + syncRules.restMs;
  // No slot may rest longer than a full restMs from now; shorter rests stay as they are.
  const slots = syncOf(player).slots.map((slot) => ({
    ...slot,
    syncNextSetTime: Math.min(slot.syncNextSetTime, latest),
  }));
  changeSync(player, { slots });
});

/** After every change of the player's units: the sync level follows the strongest, the units in the slots follow it. */
export function followSync(player: Player): void {
  const { bag, user, original } = player;
  // Nothing can differ if neither units nor sync data were touched. A player who had no sync data
  // before goes on regardless, and gets it stored at the end.
  const isSame = !isTouched(bag, 'heroMap') && !isTouched(user, 'heroSyncData') && original.user.heroSyncData;
  if (isSame) return;
  const { heroMap } = bag;
  const { syncLevel: before, breach, slots } = syncOf(player);
  // Before the breach the level is worked out from the player's units; after it, it stays where
  // upLevel has put it.
  const syncLevel = breach ? before : syncRules.levelFrom(Object.values(player.record.bag.heroMap));
  for (const { idAlias } of slots) if (heroMap[idAlias]) lift(player, heroMap[idAlias], syncLevel);
  if (syncLevel !== before || !user.heroSyncData) changeSync(player, { syncLevel });
}

/** Never below what the unit has reached by itself. */
function lift(player: Player, unit: HeroData, level: number): void {
  // Compared before syncLevel is overwritten. A unit of level 40 that was lifted to 60 and is now
  // given 30 ends at 40, and its pilot and chips are checked again. A unit just placed has
  // syncLevel 0, so it isn't falling.
  const isFalling = level < unit.syncLevel;
  unit.syncLevel = Math.max(level, unit.level);
  unit.syncHeroSteps = Math.max(syncRules.stepsAt(unit.syncLevel), unit.steps);
  if (isFalling) layDownTooHigh(player, unit);
}

/** Back to its own level. */
export function letGo(player: Player, unit: HeroData): void {
  unit.syncLevel = 0;
  unit.syncHeroSteps = 0;
  layDownTooHigh(player, unit);
}

/** A pilot and chips that the unit could only have with its higher level are free again. */
export function layDownTooHigh({ bag }: Player, unit: HeroData): void {
  // A syncLevel of 0 means the unit's own level counts, so letGo must clear it before calling
  // this.
  const level = unit.syncLevel || unit.level;
  const pilot = bag.pilotMap[unit.pilotIdAlias];
  if (pilot && level < boardingLevel) leaveUnit({ bag }, pilot);
  // Object.values has made its own list, so entries can be deleted from the map during the loop.
  for (const { idAlias, pos } of Object.values(unit.wearChipMap)) {
    if (isChipPlaceOpen(configTables, pos, { level, star: unit.star })) continue;
    delete unit.wearChipMap[idAlias];
    layDown(bag.chipMap[idAlias]);
  }
}
