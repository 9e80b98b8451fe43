import { memoize } from 'es-toolkit';
import type { Standing, Where } from '../../rank/Board';
import { pointsRace, pointsRaceOfAll } from '../../rank/leaderboards';
import { isCross } from '../../rules/serverAge';
import { settings } from './schedule';

/** The points race by which a server's players enter the tournament: servers that have grown up enter it together. */
export function raceToEnter(where: Where, gameId: number): Standing[] {
  const isGrownUp = memoize((one: number) => isCross(where, one));
  if (!isGrownUp(gameId)) return pointsRace.standings(where, gameId);
  return pointsRaceOfAll.standings(where, gameId).filter(({ brief }) => isGrownUp(brief.gameId));
}

export const placesToEnter = (where: Where, gameId: number): number =>
  settings[isCross(where, gameId) ? 'pveElite_enrollRank_cross' : 'pveElite_enrollRank'][0];
