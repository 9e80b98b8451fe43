/*
 * Turns a stored tournament into what a client gets: matches with people in place of ids, the
 * support for both sides, and the odds on them. The stage that stageOf works out for the given
 * time decides how much may be told, and results of later rounds are left out until then.
 * supportOf joins the tournament with the bets of its zone, picks one match of the current round
 * and adds the teams of both players. Nothing here changes the records it reads.
 */
import { sumBy } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import type { EliteMatch, EliteSupport } from '../../../src/net/protocol';
import { RoundPhase } from '../../../src/pvp/elite/RoundPhase';
import { Random } from '../../battle/Random';
import { shownTo } from '../../formation/lineups';
import type { Hand } from '../../Hand';
import { publicPart } from '../../players/brief';
import { fighterQueue } from '../duel';
import { rounds, type Stage, stageOf } from './schedule';
import { coinsOf, type Stands, stands } from './stands';
import { chanceOf, type Match, pointsAWin, shownMatch, type Tournament, yieldAt } from './tournament';

/** What players see of a tournament. A result is told when its round is settled, not before. */

type Watching = Pick<Hand, 'game' | 'now'>;

/**
 * Told are all rounds before the current one, and the current one from its settlement on: at index
 * 3 that is 0 to 3 in settlement, but 0 to 2 before. Status -1 tells every round.
 */
function isTold(tournament: Pick<Tournament, 'start'>, index: number, now: number): boolean {
  const stage = stageOf(tournament.start, now);
  return (
    stage.status === -1 || index < stage.index || (index === stage.index && stage.status === RoundPhase.settlement)
  );
}

/**
 * Untold matches are copied without their win, so the stored tournament keeps it. Told rounds are
 * passed on as they are and must not be changed by the caller.
 */
export const told = (tournament: Tournament, now: number): Tournament => ({
  ...tournament,
  rounds: tournament.rounds.map((matches, index) =>
    isTold(tournament, index, now) ? matches : matches.map(({ win: _, ...match }) => match),
  ),
});

type Person = ReturnType<typeof publicPart>;

/** Whose file was deleted since. */
const nobody: Omit<Person, 'userId'> = {
  gameId: 0,
  nickname: '',
  gender: '1',
  flag: '1',
  headFrame: 1,
  bust: '1',
  title: 0,
  level: 1,
  vip: 0,
  combat: 0,
  heroId: 0,
};

export const personOf = ({ game }: Watching, userId: number): Person => {
  const brief = game.briefs.get(userId);
  return brief ? publicPart(brief) : { userId, ...nobody };
};

/** A match whose second player is missing had no fight. */
export const matchShown = (hand: Watching, { a, b, win, uuid }: Match, index: number): EliteMatch => ({
  userA: personOf(hand, a),
  ...(b && { userB: personOf(hand, b) }),
  points: pointsAWin,
  ...rounds[index],
  ...(win && { winTeamId: win, ...(uuid && { battleUuid: uuid }) }),
});

const loudest = 200;

/** The server's own captains are in the stands, too: most of them back who is stronger. */
function crowdFor({ start }: Tournament, { a }: Match, index: number, chance: number): [number, number] {
  // The draw is keyed by tournament, round and first player, not by the moment of asking. The
  // order of the two calls of next() matters: the first sets the size, the second the share.
  const luck = Random.of('stands', start, index, a);
  const all = Math.round(loudest * (0.4 + 0.6 * luck.next()));
  // With a chance of 0.8 and both draws at 0.5 the crowd is 140 and the share 0.71, which makes 99
  // against 41.
  const share = 0.5 + (chance - 0.5) * 0.7 + (luck.next() - 0.5) * 0.2;
  return [Math.round(all * share), Math.round(all * (1 - share))];
}

/** How many are behind each of the two. */
export function backersOf(
  tournament: Tournament,
  bets: Stands['bets'],
  match: Match,
  index: number,
): Pick<EliteSupport, 'supportANum' | 'supportBNum'> {
  const [crowdA, crowdB] = crowdFor(tournament, match, index, chanceOf(tournament, match));
  const backers = (on: number) => sumBy(Object.values(bets), (one) => Number(one[index]?.on === on));
  return { supportANum: crowdA + backers(match.a), supportBNum: crowdB + backers(match.b) };
}

const noMatch = { userA: null, userB: null, userABattleData: null, userBBattleData: null };

/** The match that a player watches, as that one sees it. */
export async function supportOf(
  hand: Watching,
  zone: string,
  tournament: Tournament,
  userId: number,
): Promise<EliteSupport> {
  const { game, now } = hand;
  const { index, ...stage }: Stage = stageOf(tournament.start, now);
  const all = game.shared.look(stands, zone)!;
  // Stands that belong to a tournament with another start don't count, so old bets can't slip into
  // the new one.
  const bets = all.start === tournament.start ? all.bets : {};
  const own = bets[userId] ?? {};
  const match = shownMatch(tournament, index, userId);
  // Coins are worked out from told results, or the balance would give away a fight before its
  // settlement.
  const coin = coinsOf(told(tournament, now), own);
  const blank = { betCoin: 0, supportANum: 0, supportBNum: 0, supportUserId: 0, oddsA: 0, oddsB: 0 };
  if (!match) return { ...stage, coin, ...blank, ...noMatch };
  const chance = chanceOf(tournament, match);
  const [userABattleData, userBBattleData] = await Promise.all([match.a, match.b].map((one) => teamOf(hand, one)));
  // Each side's odds come from its own chance: 0.75 yields 20 percent on top, the 0.25 of the
  // other side 260.
  return {
    ...stage,
    coin,
    betCoin: own[index]?.coins ?? 0,
    supportUserId: own[index]?.on ?? 0,
    ...backersOf(tournament, bets, match, index),
    oddsA: yieldAt(chance),
    oddsB: yieldAt(1 - chance),
    userA: personOf(hand, match.a),
    userB: personOf(hand, match.b),
    userABattleData,
    userBBattleData,
    ...(match.uuid && { battleUuid: match.uuid }),
    ...(match.win && isTold(tournament, index, now) && { winTeamId: match.win }),
  };
}

async function teamOf({ game }: Watching, userId: number) {
  const record = await game.recordOf(userId);
  return record ? shownTo(record, fighterQueue(record, BATTLE_SCENE.PVP_ELITE, BATTLE_MODE.ATTACK)) : null;
}
