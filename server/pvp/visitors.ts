/*
 * Settles, when the player returns, the attacks that captains made in the meantime.
 * receiveVisitors works out the stretch of time not yet dealt with, fights each attack as a duel
 * against the player's present defence and hands the outcome to takeVisit, which moves the points
 * and writes the report. The race record keeps both the time up to which this is done and what the
 * player has yet to read.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { day } from '../../src/foundation/tools/Calendar';
import { gainOf, lossOf } from '../../src/pvp/race/points';
import { attackEvery, attacksOn } from '../captains/initiative';
import type { Player } from '../players/Player';
import { pointsRace } from '../rank/leaderboards';
import { hasBlocked } from '../social/friendships';
import { bestPowerOf } from '../units/power';
import { duel, fighterLineup, isEmpty, sideOf, uuidOf, withReport } from './duel';
import { pointsOf } from './lineUp';
import { changePoints, ownPoints, raceOf } from './raceRecord';

/** Whoever stays away for weeks finds the attacks of the last days. */
const remembered = 2 * day;
/** A defence that nobody led costs no more. */
const mostLost = 5;

/** The server's own captains attack whoever is away. They fight when the player comes back, and the player reads of it. */
export async function receiveVisitors(player: Player): Promise<void> {
  const { game, user, now, random } = player;
  const race = raceOf(player);
  // The latest of three times counts: where the last call stopped, two days ago, or the start of
  // the season.
  const since = Math.max(Math.min(race.visitedUntil, now), now - remembered, race.season.start);
  // Moves on by whole intervals, and before the first await, so that a second call doesn't begin
  // at the old time. If the interval were 4 hours, 10 hours away would move it by 8.
  race.visitedUntil = since + Math.floor((now - since) / attackEvery) * attackEvery;
  const { userId, gameId } = user;
  for (const { captain, at } of attacksOn(game, { userId, gameId, combat: bestPowerOf(player) }, since, now)) {
    const attacker = await game.recordOf(captain.userId);
    if (!attacker || hasBlocked(player, captain.userId)) continue;
    const defence = fighterLineup(player, now, BATTLE_SCENE.PVP_ING);
    if (isEmpty(defence)) return;
    const attack = fighterLineup(attacker, now, BATTLE_SCENE.PVP_ING, BATTLE_MODE.ATTACK);
    const battle = duel(attack, defence, { mapId: String(BATTLE_SCENE.PVP_ING), at, random });
    await game.replays.save(battle);
    takeVisit(player, captain.userId, battle.winTeamId === 1, uuidOf(battle));
  }
}

function takeVisit(player: Player, visitorId: number, isLost: boolean, uuid: string): void {
  const { game, user } = player;
  const race = raceOf(player);
  const visitor = game.briefs.get(visitorId)!;
  const theirs = pointsOf(player, visitor);
  const own = ownPoints(player);
  const cost = Math.min(mostLost, lossOf(gainOf(theirs, own)));
  // The change can be smaller than the cost, because points stop at 1: from 3 points a cost of 5
  // takes only 2, and the player reads of -2.
  const change = changePoints(player, isLost ? -cost : gainOf(own, theirs));
  if (isLost) race.grudge = visitorId;
  race.visits = { num: race.visits.num + 1, points: race.visits.points + change };
  race.reports = withReport(race.reports, {
    uuid,
    winTeamId: isLost ? 1 : 2,
    atkUserInfo: sideOf(visitor, {
      rank: pointsRace.standings(player, user.gameId).find(({ brief }) => brief.userId === visitorId)?.rank ?? 0,
      changeIntegral: isLost ? cost * 2 : -lossOf(change),
    }),
    defUserInfo: sideOf(game.briefs.get(user.userId)!, {
      rank: pointsRace.placeOf(player),
      changeIntegral: change,
    }),
  });
}
