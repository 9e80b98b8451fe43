/*
 * Keeps the player's workshop record and settles production when its rates change. What has been
 * made is the amount in `stored`, reckoned up to `storedTime`, plus what the rates have yielded
 * since. `followWorkshop` compares the rates before and after a request, and fixes the earlier
 * yield if they differ.
 */
import { isEqual } from 'es-toolkit';
import { type Station, type WorkShopInfo, WorkshopRules } from '../../src/port/workshop/WorkshopRules';
import { isTouched } from '../players/lazyCopy';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { whenSetBack } from '../rules/gameDay';
import { configTables } from '../rules/tables';

export const workshopRules = new WorkshopRules(configTables);

export const workshopOf = ({ user }: Pick<PlayerRecord, 'user'>): WorkShopInfo => user.workShopData ?? {};

/**
 * Merges the top level only, so a caller that changes one facility must pass all of them.
 */
export function changeWorkshop(player: Player, part: WorkShopInfo): void {
  player.user.workShopData = { ...workshopOf(player), ...part };
}

/** What production depends on now; `record` may be the player's state before this request. */
export function stationOf(player: Player, record: Pick<PlayerRecord, 'user' | 'bag'> = player): Station {
  const { calendar, now } = player;
  return {
    info: workshopOf(record),
    now,
    day: calendar.startOf('day', now),
    week: calendar.startOf('week', now),
    privilegeTime: record.user.privilegeTime ?? 0,
    vip: record.user.vip ?? 0,
    unitOf: (idAlias) => record.bag.heroMap[idAlias],
  };
}

// Times that now lie in the future are pulled back to the present, so that no negative stretch
// arises. Before the first visit there is nothing to correct.
whenSetBack((player) => {
  const { receiveTime = 0, storedTime = receiveTime } = workshopOf(player);
  if (!receiveTime) return;
  const { now } = player;
  changeWorkshop(player, { receiveTime: Math.min(receiveTime, now), storedTime: Math.min(storedTime, now) });
});

/** After every request: whatever has changed the rates, what was made until now stays as it was. */
export function followWorkshop(player: Player): void {
  const { original, user, bag, now } = player;
  const parts = ['workShopData', 'privilegeTime', 'vip'] as const;
  // A quick test first, which spares the reckoning when a request touched nothing that the rates
  // depend on.
  if (!parts.some((part) => isTouched(user, part)) && !isTouched(bag, 'heroMap')) return;
  const before = stationOf(player, original);
  if (isEqual(workshopRules.speeds(before), workshopRules.speeds(stationOf(player)))) return;
  // Replaces the old `stored`, so `made` has to include it. `receiveTime` stays, and with it the
  // count of idle time.
  const stored = Object.fromEntries(workshopRules.made(before).map(({ id, num }) => [id, num]));
  changeWorkshop(player, { stored, storedTime: now });
}

/** Units that are gone leave their places empty. */
export function leaveFacilities(player: Player, idAliases: string[]): void {
  const { facilities } = workshopOf(player);
  for (const { heroIds = [] } of Object.values(facilities ?? {})) {
    heroIds.forEach((idAlias, place) => {
      // Blanked rather than removed, so the other units keep their places.
      if (idAlias && idAliases.includes(idAlias)) heroIds[place] = '';
    });
  }
}
