/*
 * Lets players attack each other's line-ups for points. Matching keeps a list of rivals in the
 * race record, challenge picks one by its place in that list and starts the battle, and settle
 * moves the attacker's points and sends a report to the defender. The defender's points move when
 * that report is handled as the deed attacked, in the defender's own turn. What has to last
 * between requests, such as the rivals, the one being fought, the grudge and the reports, stays in
 * the record that raceOf gives.
 */
import { pvp_sport_challenge_award } from '../../content/tables/arena';
import { ARENA } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { PvpBattleRecord, RaceRival, RaceSettlement } from '../../src/net/protocol';
import { gainOf, lossOf } from '../../src/pvp/race/points';
import { did } from '../activity/taskProgress';
import { answers } from '../captains/answers';
import { addPoints } from '../captains/kept';
import { Code, deed, feature, refuse } from '../feature';
import { type Brief, publicPart } from '../players/brief';
import type { Player } from '../players/Player';
import { pointsRace as board, pointsRaceOfAll } from '../rank/leaderboards';
import { runningRecord, settleBattle, startBattle } from '../rules/battles';
import { give, take } from '../rules/inventory';
import { isCross } from '../rules/serverAge';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { fighterLineup, sideOf, withReport } from './duel';
import { drawRivals, pointsOf } from './lineUp';
import { changePoints, countFight, ownPoints, raceOf, statisticsOf } from './raceRecord';
import { receiveVisitors } from './visitors';

const scene = BATTLE_SCENE.PVP_ING;
const mapId = String(scene);
/**
 * Names of two tallies: the first counts fights begun, the second points gained by defending, not
 * defences.
 */
const fights = 'race';
const defended = 'raceDefended';
/** What a defence gains in a day: nobody is carried up by friends who lose on purpose. */
const mostDefended = 20;

const settings = settingsOf(configTables, 'pvp_sport_config');
const [free] = settings.free_count;
/**
 * With 5 free fights and 5 extra ones the tally may reach 10, and the eleventh is refused.
 */
const most = free + settings.extra_count[0];

/** Somebody has fought the player's defence. */
const attacked = deed('raceAttack', (player, { report }: { report: PvpBattleRecord }) => {
  const race = raceOf(player);
  const { atkUserInfo, defUserInfo, winTeamId } = report;
  // After 15 points gained, a change of 8 is cut to 5 and the next gain to 0. A loss passes the
  // minimum untouched and isn't counted, so it makes no room for further gains.
  const left = mostDefended - countOf(player, defended);
  const change = changePoints(player, Math.min(defUserInfo.changeIntegral ?? 0, left));
  if (change > 0) count(player, defended, { num: change });
  // Team 1 is the attacker. A later one who wins takes the place of an earlier grudge.
  if (winTeamId === 1) race.grudge = atkUserInfo.userId;
  race.visits = { num: race.visits.num + 1, points: race.visits.points + change };
  // The defender's report gets the change that was really made, which may be smaller than the one
  // in the attacker's copy.
  race.reports = withReport(race.reports, { ...report, defUserInfo: { ...defUserInfo, changeIntegral: change } });
  // Whoever is online sees it at once.
  player.user.pvpIngData = { ...player.user.pvpIngData, attackedAt: player.now };
});
// A captain gets the change as reported, without the daily limit that players have.
answers(attacked, (hand, captain, { report }) =>
  addPoints(hand, captain, board.season(hand), report.defUserInfo.changeIntegral ?? 0),
);

/** Between two seasons the old one is being settled. */
function seasonOf({ calendar, now }: Pick<Player, 'calendar' | 'now'>) {
  // A board without rules of its own runs by the week and without a pause. Otherwise the season
  // closes for fights by that pause before the period ends.
  const { period = 'week', pause = 0 } = board.rules;
  return { beginTimestamp: calendar.startOf(period, now), endTimestamp: calendar.endOf(period, now) - pause };
}

/** One against another for points, whether the other is there or not. */
export const pointsRace = feature({
  'game.currencyHandler.getPvpInfo': (player) => ({ 2: seasonOf(player) }),

  'game.pvpIngHandler.getMyData': async (player) => {
    // Visitors come first, because they may move the points and visits that are read below. In the
    // pause nobody is let in.
    if (player.now < seasonOf(player).endTimestamp) await receiveVisitors(player);
    const { fights: total, season, visits } = raceOf(player);
    return {
      everyChallengeCount: countOf(player, fights),
      totalChallengeCount: total,
      quarterChallengeCount: season.fights,
      receiveGiftArr: season.boxes,
      bCross: isCross(player, player.user.gameId),
      visits,
      endTimestamp: seasonOf(player).endTimestamp,
      ...standingOf(player),
    };
  },

  'game.pvpIngHandler.matching': (player, { bRefresh }) => {
    const race = raceOf(player);
    // The list lasts until a refresh, a settled fight or the loss of somebody's brief. This check
    // is also what allows the lookup below to count on a brief for each rival.
    const isKnown = race.rivals.length > 0 && race.rivals.every((userId) => player.game.briefs.has(userId));
    if (bRefresh || !isKnown) race.rivals = drawRivals(player);
    return { list: race.rivals.map((userId) => rivalOf(player, player.game.briefs.get(userId)!)) };
  },

  'game.pvpIngHandler.challenge': async (player, { defIndex, bSkip }) => {
    const race = raceOf(player);
    const rivalId = race.rivals[defIndex];
    const rival = rivalId && (await player.game.recordOf(rivalId));
    // This covers a place outside the list as well as a rival whose record can't be had.
    if (!rival) throw refuse(Code.noSuchThing);
    if (player.now >= seasonOf(player).endTimestamp) throw refuse(Code.notActive);
    const enemy = fighterLineup(rival, player.now, scene);
    // Counting comes before the price, so a fight beyond the limit costs nothing. With 5 free ones
    // the sixth count is the first to be paid for.
    const pay = () => {
      if (count(player, fights, { most }) > free) take(player, settings.extra_price);
      race.against = rivalId;
    };
    await startBattle(player, scene, { mapId, enemy, isPvp: true, pay });
    if (!bSkip) return {};
    const { myIntegral, myRank, myCrossRank } = await settle(player);
    return { myIntegral, myRank, myCrossRank };
  },

  'game.pvpIngHandler.challengeSettlement': (player) => settle(player),

  'game.pvpIngHandler.getBattleList': (player) => {
    const race = raceOf(player);
    // The sums start again once the reports are fetched; the reports themselves stay.
    race.visits = { num: 0, points: 0 };
    return { list: race.reports };
  },

  'game.pvpIngHandler.getBattleStatistics': (player) => statisticsOf(raceOf(player)),

  'game.pvpIngHandler.receiveGift': (player, { challengeCount }) => {
    const { season } = raceOf(player);
    const box = pvp_sport_challenge_award.find((row) => row.count === challengeCount);
    // The number asked for has to match a row exactly, and the fights of the whole season count,
    // not those of the day.
    if (!box || season.fights < box.count) throw refuse(Code.notActive);
    if (season.boxes.includes(box.count)) throw refuse(Code.alreadyTaken);
    season.boxes = [...season.boxes, box.count];
    return { rewards: give(player, box.reward) };
  },
});

const rivalOf = (player: Player, brief: Brief): RaceRival => ({
  ...publicPart(brief),
  integral: pointsOf(player, brief),
  isRevenge: raceOf(player).grudge === brief.userId,
});

/** Places on both boards; who hasn't fought yet this season has none. */
function standingOf(player: Player) {
  const myIntegral = ownPoints(player);
  // Without an entry on the board the points may still be the starting ones, so the rank is given
  // as 0 instead of being looked up.
  const isRanked = board.of(player) !== undefined;
  return {
    myIntegral,
    myRank: isRanked ? board.placeOf(player) : 0,
    myCrossRank: isRanked ? pointsRaceOfAll.placeOf(player) : 0,
  };
}

/** Both sides' points move, here and with the other in their own turn. */
async function settle(player: Player): Promise<RaceSettlement> {
  const battle = await runningRecord(player, scene);
  return settleBattle(player, scene, mapId, ({ winTeamId, data }) => {
    const race = raceOf(player);
    // The rival is the one noted when the fight was paid for. A list refreshed in the meantime
    // makes no difference.
    const rival = player.game.briefs.get(race.against!)!;
    const isWon = winTeamId === 1;
    // Both totals are read before anything moves, since the gain depends on how the two stood at
    // the fight.
    const [own, theirs] = [ownPoints(player), pointsOf(player, rival)];
    const gain = isWon ? gainOf(own, theirs) : gainOf(theirs, own);
    // The gain is the winner's, and the loser pays lossOf of it. If that turned 12 into 5, a won
    // attack would mean +12 and -5, a lost one -5 and +12.
    const change = changePoints(player, isWon ? gain : -lossOf(gain));
    const theirChange = isWon ? -lossOf(gain) : gain;
    // Taken after changePoints, so that rank and points include this fight. The rival's place
    // below is still the one from before it.
    const standing = standingOf(player);
    const places = board.standings(player, rival.gameId);
    const report: PvpBattleRecord = {
      uuid: data.at(-1)!.uuid,
      winTeamId,
      atkUserInfo: sideOf(player.game.briefs.get(player.user.userId)!, {
        rank: standing.myRank,
        changeIntegral: change,
      }),
      defUserInfo: sideOf(rival, {
        rank: places.find(({ brief }) => brief.userId === rival.userId)?.rank ?? 0,
        changeIntegral: theirChange,
      }),
    };
    // Must come before the next line, which passes the number of wins on to the client.
    countFight(race, isWon, battle);
    player.user.pvpIngData = { ...player.user.pvpIngData, totalWinCount: race.wins };
    did(player, ARENA);
    race.reports = withReport(race.reports, report);
    // The grudge is settled by meeting again, whoever wins.
    if (race.grudge === rival.userId) race.grudge = undefined;
    // Whoever was met makes room for others.
    race.rivals = [];
    // The rival's points aren't touched here: attacked changes them and applies the daily limit.
    player.send(rival.userId, attacked, { report });
    // The rival's total is worked out for display and doesn't go below 1: 3 points and a change of
    // -5 show as 1.
    return {
      bWin: isWon,
      rewardData: give(player, isWon ? settings.win_reward : settings.lose_reward),
      userData1: raceSide(report.atkUserInfo, standing.myIntegral, change),
      userData2: raceSide(report.defUserInfo, Math.max(1, theirs + theirChange), theirChange),
      ...standing,
    };
  });
}

const raceSide = (
  { nickname, flag, gender, headFrame }: PvpBattleRecord['atkUserInfo'],
  integral: number,
  modifyIntegral: number,
) => ({ nickname, flag, gender, headFrame, integral, modifyIntegral });
