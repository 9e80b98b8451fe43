/*
 * Answers the requests about leaderboards: their rows, the likes given on them, and the rewards
 * for marks that somebody on the server was first to reach. A like travels as a deed to whoever is
 * liked and is added to that player's record, or to the kept record of a captain; the lists read
 * it back through the briefs. The bare import of `leaderboards` fills `boards`, and has to run
 * before `likedBoards` is worked out as this module loads.
 */
import { GOLD } from '../../content/itemIds';
import { items } from '../../content/rows';
import { rankReward } from '../../content/tables/arena';
import { day } from '../../src/foundation/tools/Calendar';
import { RankListType } from '../../src/rank/RankListType';
import { answers } from '../captains/answers';
import { admirersOf } from '../captains/initiative';
import { keptOf } from '../captains/kept';
import { Code, feature, refuse } from '../feature';
import { publicPart } from '../players/brief';
import { deed } from '../players/deeds';
import type { Player } from '../players/Player';
import { ownPoints } from '../pvp/raceRecord';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { isFirst } from '../rules/onceEach';
import { count, countOf } from '../rules/tallies';
import { hasBlocked } from '../social/friendships';
import { boards } from './Board';
import { firstsOf } from './firsts';
import './leaderboards';

const mostRows = 100;
const likesADay = 5;
const likeGold = items([GOLD, 1000]);
const leagues: number[] = [RankListType.qualifying1, RankListType.qualifying2, RankListType.qualifying3];
/**
 * Holds for both ways of liking: `rankClick` refuses these boards, and the captains' daily likes
 * pass over them.
 */
const withoutLikes = [
  ...[RankListType.mobileFortress, RankListType.trade],
  ...[RankListType.bossChallenge, RankListType.infiniteChallenge],
  RankListType.supplies,
  ...leagues,
];

/**
 * Builds a new record and leaves the given one as it was: `{ 3: 2 }` with board 3 becomes `{ 3: 3
 * }`, and without any likes yet it becomes `{ 3: 1 }`.
 */
const withMore = (likes: Record<number, number> = {}, board: number, num = 1) => ({
  ...likes,
  [board]: (likes[board] ?? 0) + num,
});

/** Somebody likes a player on a board, or the player's card. */
const like = deed('like', (player, { board, from }: { board: number; from?: number }) => {
  // The like of somebody blocked is dropped here, on the receiving side, so the sender isn't told
  // and is paid all the same.
  if (!from || !hasBlocked(player, from)) player.own.likes = withMore(player.own.likes, board);
});
answers(like, async (hand, captain, { board }) => {
  const kept = await keptOf(hand, captain);
  kept.likes = withMore(kept.likes, board);
});

/**
 * Worked out once at loading, so a board declared later would get no likes from captains.
 */
const likedBoards = [...boards.values()].filter(({ type }) => !withoutLikes.includes(type));

/** The server's own captains like whoever stands on the board that they look at that day. */
atNewDay((player) => {
  const { game, user, own, now } = player;
  // The number of the day picks the board, the same for all players: with 12 boards, day 20522
  // gives index 2, and the next day index 3.
  const board = likedBoards[Math.floor(now / day) % likedBoards.length];
  const place = user.bCreateRole ? board.placeOf(player) : 0;
  // 0 means that the player isn't on the board, and places behind 100 aren't in the list that
  // clients get by default.
  if (!place || place > mostRows) return;
  const admirers = admirersOf(game.captains.crewOf(user.gameId), user.userId, now - day, now);
  own.likes = withMore(own.likes, board.type, admirers.length);
});

/** The leaderboards, and what is paid for being the first on a server. */
export const ranks = feature({
  'game.rankHandler.getRankList': rankListOf,

  /** Each like pays; a board takes a few a day, a card one from everybody. */
  'game.rankHandler.rankClick': (player, { type, userId }) => {
    const isCard = type === RankListType.profile;
    if (!isCard && (!boards.has(type) || withoutLikes.includes(type))) throw refuse(Code.notActive);
    if (!player.game.briefs.has(Number(userId))) throw refuse(Code.noSuchThing);
    // Goes out before the limits below are checked, so a refusal there has to take it back; the
    // test with seven hasty likes relies on that.
    player.send(Number(userId), like, { board: type, from: player.user.userId });
    // The fifth card of a day still pays. From the sixth on the like counts but brings no gold,
    // whereas a sixth like on boards is refused.
    if (isCard && likeCard(player, Number(userId)) > likesADay) return {};
    if (!isCard) count(player, 'likes', { most: likesADay });
    return { rewards: give(player, likeGold) };
  },

  'game.rankHandler.getRankRewardList': async (player) => {
    const data = Object.entries(await firstsOf(player)).map(([id, first]) => ({ rankRewardId: Number(id), ...first }));
    return { data, record: claimedBy(player) };
  },

  'game.rankHandler.rankReward': async (player, { id }) => {
    const mark = rankReward.find((row) => row.id === id);
    if (!mark) throw refuse(Code.noSuchThing);
    const claimed = claimedBy(player);
    if (claimed.includes(id)) throw refuse(Code.alreadyTaken);
    // It is enough that somebody on the server has reached the mark; the claimer needn't have.
    if (!(id in (await firstsOf(player)))) throw refuse(Code.notActive);
    // This entry is what turns a second claim into `alreadyTaken`.
    player.user.commonCountData = { ...player.user.commonCountData, rankRewardRecord: [...claimed, id] };
    return { rewards: give(player, mark.stats_bonus) };
  },
});

/** A leaderboard as the player sees it. */
export function rankListOf(player: Player, { type, count = mostRows }: { type: number; count?: number }) {
  const board = boards.get(type);
  if (!board) throw refuse(Code.notActive);
  const standings = board.standings(player, player.user.gameId);
  // Looked for before the list is cut, so a player in place 250 still sees their own score.
  const own = standings.find(({ brief }) => brief.userId === player.user.userId);
  // `count` is held between 0 and 100: 500 gives 100 rows, and -5 gives none.
  const rankList = standings
    .slice(0, Math.min(mostRows, Math.max(0, count)))
    .map(({ brief, rank, integral, integral2 }) => ({
      ...publicPart(brief),
      rank,
      integral,
      integral2,
      click: brief.likes(type),
    }));
  // The race gives points to begin with, before the first fight brings a place.
  const isRace = type === RankListType.pointsRace || type === RankListType.pointsRaceAll;
  return {
    rankList,
    integral1: own?.integral ?? (isRace ? ownPoints(player) : 0),
    // A league tells the power of whoever stands in another one, too.
    integral2: own?.integral2 ?? (leagues.includes(type) ? (player.user.combat ?? 0) : 0),
    todayClickNum: countOf(player, 'likes'),
    clickNumLimit: likesADay,
  };
}

const claimedBy = ({ user }: Player) => user.commonCountData?.rankRewardRecord ?? [];

/** Answers how many cards the player has liked today. */
function likeCard({ own: { likedCards }, calendar, now }: Player, userId: number): number {
  // Compared with the start of the day, so a card liked yesterday can be liked again. The ids are
  // counted afterwards, so that this card is among them.
  if (!isFirst(likedCards, calendar.startOf('day', now), userId)) throw refuse(Code.alreadyLiked);
  return likedCards.ids.length;
}
