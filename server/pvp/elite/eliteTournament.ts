/*
 * Answers what players ask and do around the elite tournament: where it stands, the stands with
 * their chat and bets, the bracket and the results. Importing the rounds and shouts modules
 * registers the timed work that draws, fights and pays; the handlers here only read the tournament
 * and write to the stands and the player. The stage is worked out from the start and the current
 * time on each request. Coins aren't stored either: they follow from the purse, the bets and the
 * matches decided so far.
 */
import { ELITE_BACKS, ELITE_SHOUTS } from '../../../content/taskTypes';
import { RoundPhase } from '../../../src/pvp/elite/RoundPhase';
import { did } from '../../activity/taskProgress';
import { Code, feature, refuse } from '../../feature';
import type { Player } from '../../players/Player';
import { chatText } from '../../social/chatText';
import { hearersOf } from '../../social/friendships';
import { raceToEnter } from './entrants';
import { firstKnockout, rounds, stageOf, startAround } from './schedule';
import { coinsOf, purse, stands, watchersOf } from './stands';
import {
  chanceOf,
  isIn,
  matchesOf,
  pointsAWin,
  shownMatch,
  type Tournament,
  tournamentOf,
  winnerOf,
  winsOf,
  yieldAt,
  zoneOf,
} from './tournament';
import { backersOf, matchShown, personOf, supportOf, told } from './view';
import './rounds';
import './shouts';

/**
 * The least holds for each single bet, the most for the sum that a player puts on one round.
 */
const [leastBet, mostBet] = [10, 500];
const longestShout = 40;
/** Between two shouts of the same player, in ms. */
const pauseOfShouts = 5000;
const groupCount = 8;

const zoneFor = (player: Player) => zoneOf(player, player.user.gameId);
const current = (player: Player) => tournamentOf(player, player.user.gameId);

/** Twice a week the best of the points race fight it out; everybody else can watch, and back somebody. */
export const eliteTournament = feature({
  'game.pveEliteHandler.lobbyInfo': (player) => {
    const { user, now, calendar } = player;
    const tournament = current(player);
    const { index: _, ...stage } = stageOf(tournament.start, now);
    // The record keeps the previous tournament until the next field is fixed, so the coming start
    // is taken from the calendar. Unless both starts agree, isIn would speak of the last field.
    // The ranks below count from 1, and 0 means not listed.
    const startTime = startAround(now, calendar);
    return {
      ...stage,
      startTime,
      isIn: tournament.start === startTime && user.userId in tournament.field,
      myRank: tournament.ranking.findIndex(({ userId }) => userId === user.userId) + 1,
      raceRank: raceToEnter(player, user.gameId).findIndex(({ brief }) => brief.userId === user.userId) + 1,
    };
  },

  'game.pveEliteHandler.enterChannel': async (player) => {
    const channel = await player.shared.open(stands, zoneFor(player));
    // Entering twice leaves one entry. Those who went offline without leaving are dropped only
    // here, so whoever reads the watchers elsewhere has to expect them.
    const others = channel.watchers.filter((userId) => userId !== player.user.userId && player.game.isOnline(userId));
    channel.watchers = [...others, player.user.userId];
    return {};
  },

  'game.pveEliteHandler.exitChannel': async (player) => {
    const channel = await player.shared.open(stands, zoneFor(player));
    channel.watchers = channel.watchers.filter((userId) => userId !== player.user.userId);
    return {};
  },

  'game.pveEliteHandler.chat': async (player, { content }) => {
    const { own, now, user } = player;
    // The second condition lets a player shout when the clock was set back; otherwise they would
    // stay silent until it caught up.
    if (now - own.shoutedAt < pauseOfShouts && now >= own.shoutedAt) throw refuse(Code.tooFast);
    const said = chatText(content, longestShout);
    // Returning before the time is noted means that an empty shout costs no pause and doesn't
    // count for the task.
    if (!said || !user.bCreateRole) return {};
    own.shoutedAt = now;
    did(player, ELITE_SHOUTS);
    const chatRecord = { userId: user.userId, nickname: user.nickname ?? '', content: said };
    const hearers = await hearersOf(player, watchersOf(player, zoneFor(player)), user.userId);
    player.tellOthers(hearers, 'on_pve_elite_chat_change', { chatRecord });
    return {};
  },

  /** Coins on one of the two whom the player watches, until the gates open. Who fights doesn't bet on losing. */
  'game.pveEliteHandler.guss': async (player, { gussUserId, bet }) => {
    const { userId } = player.user;
    const on = Number(gussUserId);
    const tournament = current(player);
    const { status, index } = stageOf(tournament.start, player.now);
    const match = shownMatch(tournament, index, userId);
    if (status !== RoundPhase.preparation) throw refuse(Code.betsClosed);
    if (!match || !isIn(match, on)) throw refuse(Code.notActive);
    if (isIn(match, userId) && on !== userId) throw refuse(Code.notUsable);
    const zone = zoneFor(player);
    // Nothing is awaited from here until the bet is written, so no other request can come between
    // reading the old bet and replacing it, which keeps the limits below reliable.
    const open = await player.shared.open(stands, zone);
    const own = open.bets[userId] ?? {};
    const before = own[index];
    if (before && before.on !== on) throw refuse(Code.alreadyTaken);
    const coins = (before?.coins ?? 0) + bet;
    if (bet < leastBet || coins > mostBet) throw refuse(Code.notUsable);
    // The coins of an earlier bet on this round are already taken off, so only the new ones have
    // to be covered: with 300 of 1000 put down, 700 remain.
    if (coinsOf(told(tournament, player.now), own) < bet) throw refuse(Code.notEnough);
    const chance = chanceOf(tournament, match);
    // The chance is that of a, and b has the rest: 0.7 for a means 0.3 for b.
    const odds = yieldAt(on === match.a ? chance : 1 - chance);
    open.bets[userId] = { ...own, [index]: { on, coins, odds } };
    // Adding to a bet ends here: it counts once a round for the task, and the others aren't told
    // again.
    if (before) return {};
    did(player, ELITE_BACKS);
    // Matches are compared by identity, so both must be looked up in the same tournament object.
    const others = open.watchers.filter((one) => one !== userId && shownMatch(tournament, index, one) === match);
    player.tellOthers(others, 'on_pve_elite_guss_change', backersOf(tournament, open.bets, match, index));
    return {};
  },

  'game.pveEliteHandler.gussInfo': (player) => supportOf(player, zoneFor(player), current(player), player.user.userId),

  'game.pveEliteHandler.matchGroupList': (player) => {
    const all = told(current(player), player.now);
    const knockout = all.rounds.slice(firstKnockout);
    // The wave counts from the first knockout round and is turned back into an index among all
    // rounds. Places without a first player are left out.
    const shown = (matches: Tournament['rounds'][number] = [], wave: number) =>
      matches.filter(({ a }) => a).map((match) => matchShown(player, match, firstKnockout + wave));
    const groupWaves = rounds.filter(({ round }) => round === 2).length;
    const groups = Array.from({ length: knockout.length ? groupCount : 0 }, (_, group) =>
      knockout.slice(0, groupWaves).flatMap((matches, wave) => {
        // Each group owns an equal run of neighbouring matches: of 32 it is 4, so the third group
        // has 8 to 11, then 2 of 16 and 1 of 8. This needs a draw that keeps the winners in
        // bracket order.
        const size = matches.length / groupCount;
        return shown(matches.slice(group * size, (group + 1) * size), wave);
      }),
    );
    const finals = knockout.slice(groupWaves).flatMap((matches, wave) => shown(matches, groupWaves + wave));
    const own = matchesOf(all, player.user.userId).map(({ match, index }) => matchShown(player, match, index));
    return { groups, finals, own: own.reverse() };
  },

  'game.pveEliteHandler.selfMatchList': (player) => {
    const { userId } = player.user;
    // Matches still open and those without an opponent are left out.
    const decided = matchesOf(told(current(player), player.now), userId).filter(({ match }) => match.win && match.b);
    const list = decided.map(({ match, index }) => ({
      bWin: winnerOf(match) === userId,
      points: pointsAWin,
      ...rounds[index],
      enemyUser: personOf(player, match.a === userId ? match.b : match.a),
      ...(match.uuid && { battleUuid: match.uuid }),
    }));
    return { list: list.reverse() };
  },

  'game.pveEliteHandler.getLastMatchResult': (player) => {
    const { userId } = player.user;
    const tournament = current(player);
    // The ranking is made at the end, so while a newer tournament is running it is still that of
    // the one before, and start is told as 0.
    const isLast = tournament.ranked === tournament.start;
    const { start, bets } = player.game.shared.look(stands, zoneFor(player))!;
    // Bets are keyed by round index alone, so those of another tournament would be counted against
    // the wrong matches.
    const own = start === tournament.start ? bets[userId] : undefined;
    // Who hasn't bet gets 0 here, not the untouched purse. With bets, 1150 coins are told as 150
    // won and 700 as -300.
    const coin = own ? coinsOf(tournament, own) : 0;
    const [best] = tournament.ranking;
    return {
      start: isLast ? tournament.ranked : 0,
      rank: tournament.ranking.findIndex((one) => one.userId === userId) + 1,
      matchCount: matchesOf(tournament, userId).length,
      winCount: winsOf(tournament, userId),
      coin,
      won: own ? coin - purse : 0,
      ...(best && { champion: personOf(player, best.userId).nickname }),
    };
  },
});
