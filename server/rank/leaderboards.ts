import { boardLetter } from '../../content/boardLetters';
import { eventPrizes } from '../../content/eventGoods';
import { range } from '../../content/rows';
import * as arena from '../../content/tables/arena';
import { activity1 } from '../../content/tables/events';
import { crackDashConfig, crackDashRank } from '../../content/tables/rifts';
import { fb_fort_rank, fb_worldboss_rank } from '../../content/tables/sorties';
import { day, minute } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { bandAt, type Places } from '../../src/rank/bands';
import { RankListType } from '../../src/rank/RankListType';
import { openCorridor } from '../pve/corridors';
import { eliteRanking } from '../pvp/elite/tournament';
import { isClimbed, placesOf } from '../pvp/ladder';
import { ageOf, daysUntilCross } from '../rules/serverAge';
import type { Award } from '../social/titles';
import { board, type Prize } from './Board';

/**
 * Every leaderboard that clients ask for. A mode tells what a player has reached, `drill.reach(player, floor)`, and all else
 * follows: places, seasons, likes, letters, and who was the first.
 */

const halfAnHour = 30 * minute;

function prize<Band extends Places>(
  type: RankListType,
  time: 'day' | 'season',
  bands: readonly Band[],
  goods: (band: Band) => ItemEntry[],
  isDue?: Prize['isDue'],
): Prize {
  const rewardOf = (place: number) => {
    const band = bandAt(bands, place);
    return band ? goods(band) : [];
  };
  return { ...boardLetter(type, time), rewardOf, isDue };
}

/** A title for some days, and a frame for good. */
const arenaAward = (place: number): Award | undefined =>
  place > 10 ? undefined : { title: place === 1 ? 12 : 11, frame: 2 };

/** Two weeks each; `add` the points won or lost. */
export const pointsRace = board(RankListType.pointsRace, {
  period: 14,
  pause: halfAnHour,
  prize: {
    ...prize(RankListType.pointsRace, 'season', arena.pvp_sports_rank, (row) => row.local_items),
    awardOf: arenaAward,
  },
  dailyPrize: prize(RankListType.pointsRace, 'day', arena.pvp_sports_darank, (row) => row.daily_items),
});

/** The same race among all servers. It pays on those that have grown up. */
export const pointsRaceOfAll = board(RankListType.pointsRaceAll, {
  period: 14,
  pause: halfAnHour,
  isCross: true,
  prize: prize(
    RankListType.pointsRaceAll,
    'season',
    arena.pvp_sports_clrank,
    (row) => row.cluster_items,
    (gameId, end, hand) => ageOf(gameId, end, hand) >= daysUntilCross,
  ),
});

const [starRaceDays] = crackDashConfig[0].value;

/** Stars of all rifts. Once in its life a server pays for them: when its star race ends, or as it wakes after that. */
export const riftStars = board(RankListType.riftStars, {
  dailyPrize: prize(
    RankListType.riftStars,
    'season',
    crackDashRank,
    (row) => row.local_items,
    (gameId, end, hand) => ageOf(gameId, end, hand) <= starRaceDays && ageOf(gameId, hand.now, hand) >= starRaceDays,
  ),
});

/** The highest floor of the first drill. */
export const drill = board(RankListType.drill, {});

for (const type of [RankListType.growth1, RankListType.growth2, RankListType.growth3, RankListType.growth6]) {
  board(type, {});
}

/** By type of corridor, from 1: `corridors[type].reach(player, floor, { integral2: wave })`. The open one pays each day. */
export const corridors = Object.fromEntries(
  range(1, 4).map((corridor) => {
    const type = RankListType.corridor1 + corridor - 1;
    const bands = fb_fort_rank.filter((row) => row.type === corridor);
    const isOpen: Prize['isDue'] = (_, end, { calendar }) => openCorridor(calendar, end - 1) === corridor;
    return [corridor, board(type, { dailyPrize: prize(type, 'day', bands, (row) => row.daily_items, isOpen) })];
  }),
);

/** The damage of the day: `add` that of each fight. */
export const mobileFortress = board(RankListType.mobileFortress, {
  period: 'day',
  prize: prize(RankListType.mobileFortress, 'day', fb_worldboss_rank, (row) => row.reward),
});

/** The best fortune of the week. Its prize is claimed at the harbour. */
export const trade = board(RankListType.trade, { period: 'week' });

/** Points of the backup drive, which pays each player at the end of their own. */
export const supplies = board(RankListType.supplies, {});

/** The last tournament, which pays when it is over: `elite.pay(hand, elite.rules.prize!, end)`. */
export const elite = board(RankListType.elite, {
  places: eliteRanking,
  prize: prize(RankListType.elite, 'season', arena.pveEliteRank, (row) => row.reward),
});

/** By group, from 1. The board ranks by `integral`, so a better place is a higher one; `integral2` is the power. */
export const qualifying = Object.fromEntries(
  range(1, 3).map((group) => {
    const type = RankListType.qualifying1 + group - 1;
    const isDue: Prize['isDue'] = (gameId, _, { game }) => isClimbed(game, gameId);
    const ofGroup = <Row extends { type: number }>(rows: Row[]) => rows.filter((row) => row.type === group);
    return [
      group,
      board(type, {
        period: 'week',
        pause: 12 * halfAnHour,
        places: (where, gameId) => placesOf(where, gameId, group),
        prize: prize(type, 'season', ofGroup(arena.pvp_qualifying_rank), (row) => row.local_items, isDue),
        dailyPrize: prize(type, 'day', ofGroup(arena.pvp_qualifying_darank), (row) => row.daily_items, isDue),
      }),
    ];
  }),
);

/** A frame for the best of an event. */
export const eventAward = (place: number): Award | undefined => (place > 10 ? undefined : { frame: 4 });

/** Of an event that comes back: a season is one run of it, and pays when it ends. */
function eventBoard(type: RankListType) {
  const { every, after, lasts } = activity1.find((row) => row.type === type)!;
  const period = Number(every);
  const rules = prize(type, 'season', eventPrizes, ({ reward }) => reward);
  return board(type, { period, pause: (period - after - lasts) * day, prize: { ...rules, awardOf: eventAward } });
}

/** The best hit. */
export const bossChallenge = eventBoard(RankListType.bossChallenge);
/** The points of all stages. */
export const infiniteChallenge = eventBoard(RankListType.infiniteChallenge);
