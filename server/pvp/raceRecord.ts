import { compact, maxBy, orderBy, sumBy } from 'es-toolkit';
import { pvp_sport_challenge_award } from '../../content/tables/arena';
import type { BattleInfo, PvpBattleRecord, RaceStatistics } from '../../src/net/protocol';
import { carriedOver, firstPoints } from '../../src/pvp/race/points';
import type { Player } from '../players/Player';
import { pointsRace } from '../rank/leaderboards';
import { atNewDay } from '../rules/gameDay';
import { sendBoxes } from '../social/letters';

interface Season {
  start: number;
  fights: number;
  wins: number;
  /** Challenge counts whose boxes were opened. */
  boxes: number[];
}

/** What the server keeps of a player's points race, beside the score. */
export interface RaceRecord {
  fights: number;
  wins: number;
  streak: number;
  bestStreak: number;
  bestPoints: number;
  /** 0 without any. */
  bestPlace: number;
  season: Season;
  /** Whom the line-up shows. */
  rivals: number[];
  /** Whom the fight that runs is against. */
  against?: number;
  /** Who has beaten the defence, and waits for an answer. */
  grudge?: number;
  /** Up to when it is settled who came by. */
  visitedUntil: number;
  /** Visits that the player hasn't read of. */
  visits: { num: number; points: number };
  /** The newest first. */
  reports: PvpBattleRecord[];
  /** By type of unit. */
  sorties: Record<string, number>;
  /** Over all fights. */
  hurt: number;
  cure: number;
  injured: number;
}

/** Each season has opponents of its own, and nobody reads of what the last one cost. */
const beginOf = (start: number): Pick<RaceRecord, 'season' | 'rivals' | 'visits' | 'grudge'> => ({
  season: { start, fights: 0, wins: 0, boxes: [] },
  rivals: [],
  visits: { num: 0, points: 0 },
  grudge: undefined,
});

/** To be changed freely; a new season begins by itself. */
export function raceOf(player: Player): RaceRecord {
  const { own, now } = player;
  const start = pointsRace.season(player);
  own.race ??= {
    fights: 0,
    wins: 0,
    streak: 0,
    bestStreak: 0,
    bestPoints: 0,
    bestPlace: 0,
    visitedUntil: now,
    reports: [],
    sorties: {},
    hurt: 0,
    cure: 0,
    injured: 0,
    ...beginOf(start),
  };
  if (own.race.season.start !== start) {
    const { fights, boxes } = own.race.season;
    sendBoxes(player, pvp_sport_challenge_award, fights, (count) => boxes.includes(count));
    Object.assign(own.race, beginOf(start));
  }
  return own.race;
}

atNewDay((player) => {
  if (player.own.race) raceOf(player);
});

/** Whoever hasn't fought this season yet begins with a part of the last one's points. */
export function ownPoints(player: Player): number {
  const now = pointsRace.of(player);
  if (now) return now.integral;
  const last = maxBy(Object.entries(player.own.scores[pointsRace.type] ?? {}), ([season]) => Number(season));
  return last ? carriedOver(last[1].integral) : firstPoints;
}

/** Adds to the player's points, or takes from them; answers by how much they have really changed. */
export function changePoints(player: Player, change: number): number {
  const before = ownPoints(player);
  const after = Math.max(1, before + change);
  pointsRace.set(player, after);
  const race = raceOf(player);
  race.bestPoints = Math.max(race.bestPoints, after);
  const place = pointsRace.placeOf(player);
  race.bestPlace = Math.min(place, race.bestPlace || place);
  return after - before;
}

/** Counts a challenge of the player, who is side 1 of it. */
export function countFight(race: RaceRecord, isWon: boolean, battle: BattleInfo | undefined): void {
  race.fights++;
  race.season.fights++;
  race.streak = isWon ? race.streak + 1 : 0;
  race.bestStreak = Math.max(race.bestStreak, race.streak);
  if (isWon) {
    race.wins++;
    race.season.wins++;
  }
  const units = battle?.result.flatMap(({ heroDataArr1 }) => compact(heroDataArr1)) ?? [];
  race.hurt += sumBy(units, ({ atkHurt }) => atkHurt);
  race.cure += sumBy(units, ({ atkAddHp }) => atkAddHp);
  race.injured += sumBy(units, ({ defHurt }) => defHurt);
  for (const { heroId } of units) race.sorties[heroId] = (race.sorties[heroId] ?? 0) + 1;
}

const shownUnits = 6;

export function statisticsOf({ season, ...race }: RaceRecord): RaceStatistics {
  const share = (part: number, whole: number) => (whole ? part / whole : 0);
  const sorties = Object.entries(race.sorties).map(([heroId, count]) => ({ heroId: Number(heroId), count }));
  return {
    maxIntegral: race.bestPoints,
    maxRank: race.bestPlace,
    maxStreak: race.bestStreak,
    winCount: race.wins,
    seasonWinRate: share(season.wins, season.fights),
    winRate: share(race.wins, race.fights),
    hurt: Math.round(share(race.hurt, race.fights)),
    cure: Math.round(share(race.cure, race.fights)),
    injured: Math.round(share(race.injured, race.fights)),
    heroList: orderBy(sorties, ['count'], ['desc']).slice(0, shownUnits),
  };
}
