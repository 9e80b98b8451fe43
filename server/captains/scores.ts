import { fb_fort_floor } from '../../content/tables/sorties';
import { RankListType } from '../../src/rank/RankListType';
import { boards, type Score } from '../rank/Board';
import { along, type Line } from './along';
import type { Captain, Visit } from './Captain';
import { type Kept, pointsOf } from './kept';

/** How far somebody is with a board's season, or with the game. */
interface Progress {
  level: number;
  /** Game days of the season on which the captain has played. */
  days: number;
  isFirstSeason: boolean;
  /** What of the best captain's result this one reaches, on good days a little more. */
  share: number;
  /** What fights against players have brought or cost in the points race. */
  points: number;
}

type Result = Pick<Score, 'integral' | 'integral2'>;

/** What captains reach on each board; null where it is for players only, or where places are taken. */
const results: Record<RankListType, ((progress: Progress) => Result) | null> = {
  [RankListType.pointsRace]: pointsRace,
  [RankListType.pointsRaceAll]: pointsRace,
  [RankListType.riftStars]: ({ level, share }) => ({
    integral: Math.min(allStars, Math.floor(along(riftStars, level) * share)),
  }),
  [RankListType.drill]: ({ level, share }) => ({
    integral: Math.min(lastFloor, Math.floor(along(drillFloors, level) * zeal(share))),
  }),
  [RankListType.corridor1]: corridor,
  [RankListType.corridor2]: corridor,
  [RankListType.corridor3]: corridor,
  [RankListType.corridor4]: corridor,
  [RankListType.mobileFortress]: ({ level, share }) => ({
    integral: Math.floor(along(bossDamage, level) * bossRounds * zeal(share)),
  }),
  [RankListType.bossChallenge]: ({ level, share }) => ({ integral: Math.floor(bossFight(level) * share) }),
  [RankListType.infiniteChallenge]: ({ level, share }) => ({ integral: Math.floor(stagePoints * level * share) }),
  [RankListType.supplies]: ({ level, share }) => ({ integral: Math.floor(suppliesALevel * level * share) }),
  [RankListType.trade]: ({ days, share }) => ({ integral: Math.floor(dailyTrade * days * share) }),
  [RankListType.growth1]: null,
  [RankListType.growth2]: null,
  [RankListType.growth3]: null,
  [RankListType.growth6]: null,
  [RankListType.profile]: null,
  [RankListType.elite]: null,
  [RankListType.qualifying1]: null,
  [RankListType.qualifying2]: null,
  [RankListType.qualifying3]: null,
};

const raceDays = 14;
const raceStart = 1000;
const racePoints = 1150;
/** What is left of the points above the start when a new season begins. */
const carried = 1 / 4;

function pointsRace({ days, share, isFirstSeason, points }: Progress): Result {
  const begin = isFirstSeason ? 0 : carried;
  const won = racePoints * share * (begin + (1 - begin) * Math.min(1, days / raceDays));
  return { integral: Math.max(0, Math.floor(raceStart + won + points)) };
}

const allStars = 150;
/** What players hold who go back for stars, by the captain's level. */
const riftStars: Line = [
  [12, 0],
  [20, 30],
  [35, 60],
  [60, 90],
  [73, 108],
  [88, 131],
  [100, 141],
  [120, allStars],
];

/** How far players come who do it every day, by the captain's level. `npm run weeks` tells. */
const drillFloors: Line = [
  [5, 1],
  [10, 8],
  [21, 20],
  [32, 38],
  [45, 51],
  [56, 61],
  [65, 69],
  [76, 78],
  [88, 86],
  [100, 92],
];
const lastFloor = 100;
/** The best get a fifth more out of it than others, those who take it easy less. */
const zeal = (share: number) => 0.75 + share / 2;

const waves = fb_fort_floor.filter(({ type }) => type === 1);

function corridor({ level, share }: Progress): Result {
  const last = waves[Math.ceil((waves.length * Math.min(100, level) * Math.min(1, share)) / 100) - 1];
  return { integral: last.floor, integral2: last.wave };
}

/** What players do to it in one round, by the captain's level. */
const bossDamage: Line = [
  [1, 1000],
  [10, 10_000],
  [20, 24_000],
  [32, 44_000],
  [43, 75_000],
  [60, 127_000],
  [76, 173_000],
  [100, 215_000],
  [113, 215_000],
  [160, 260_000],
];
const bossRounds = 30;

/** What a team of that level does to a boss in ten rounds. */
export const bossFight = (level: number): number => along(bossDamage, level) * 10;

const suppliesALevel = 10;

const dailyTrade = 300_000;
/** Of the infinite challenge, for each level. */
const stagePoints = 40;

/** So much it is more or less, from season to season. */
const luck = 0.05;

/** A captain's score on a board, in the season that began then: as of its end, when it is over. */
export function scoreOf(
  captain: Captain,
  type: number,
  season: number,
  now: number,
  kept: Readonly<Kept> = {},
): Score | undefined {
  const { opening, calendar } = captain.home;
  const { rules } = boards.get(type) ?? {};
  const resultOf = results[type as RankListType];
  if (!rules || !resultOf) return undefined;
  const end = rules.period === undefined ? Number.POSITIVE_INFINITY : calendar.endOf(rules.period, season);
  const time = Math.min(now, end - 1);
  const visit = captain.lastVisit(time);
  if (visit.start < season) return undefined;
  const fortune = 1 + luck * (2 * captain.chance('score', type, season).next() - 1);
  const progress: Progress = {
    level: captain.levelAt(visit),
    days: visit.days - captain.dayOf(season),
    isFirstSeason: season <= opening,
    share: captain.share * fortune,
    points: pointsOf(kept, season, time),
  };
  // On equal scores players stand in front.
  return { ...resultOf(progress), at: Number.POSITIVE_INFINITY };
}

/** From those who live here: whoever stands in front gets one or two a day. */
export const likesOf = (captain: Captain, board: number, { days }: Visit): number =>
  Math.floor(days * captain.share ** 2 * (1 + captain.chance('likes', board).next()));
