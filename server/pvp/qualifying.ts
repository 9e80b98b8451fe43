/*
 * Runs a ladder on which players and the server's captains hold places in groups, and a won fight
 * trades two of them. getList first lets a captain from behind try the player's place, then draws
 * opponents into climber.offered. challenge accepts only those, and notes the opponent and the
 * place at stake for endChallenge, which trades the places, pays and tells the defender. A rank is
 * the index in the group's array plus one. Code that changes the ladder awaits openLadder, while
 * lookAtLadder serves for reading.
 */
import { difference } from 'es-toolkit';
import { pvp_qualifying_challenge, pvp_qualifying_group } from '../../content/tables/arena';
import { ARENA } from '../../content/taskTypes';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { Feature } from '../../src/data/unlocks/Feature';
import { VipRight, vipRight } from '../../src/data/vipRight';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { ItemEntry, PvpBattleRecord } from '../../src/net/protocol';
import { did } from '../activity/taskProgress';
import { isCaptain } from '../captains/Captain';
import { Code, deed, feature, refuse } from '../feature';
import { publicPart } from '../players/brief';
import type { Player } from '../players/Player';
import { settleBattle, startBattle } from '../rules/battles';
import { give, take, times } from '../rules/inventory';
import { ageOf } from '../rules/serverAge';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { isUnlocked } from '../rules/unlocks';
import { hasBlocked } from '../social/friendships';
import { climberOf, weekOf } from './climber';
import { duel, fighterLineup, isEmpty, sideOf, uuidOf, withReport } from './duel';
import { type Ladder, lookAtLadder, openLadder, type Place, placeOnLadder } from './ladder';
import { qualifyingTimes } from './qualifyingTimes';

const scene = BATTLE_SCENE.PVP_QUALIFYING;
/**
 * Names of two tallies: the first counts challenges used, swept ones included, and the second
 * raises the limit of the first.
 */
const [fights, bought] = ['qualifying', 'qualifyingBought'];
const offers = 4;
/** Who stands so close behind the player may want the place. */
const followers = 5;

const settings = settingsOf(configTables, 'pvp_qualifying_config');

/** Somebody has fought for the player's place. */
const contested = deed('ladderAttack', (player, { report }: { report: PvpBattleRecord }) => {
  // The attacker's endChallenge has already changed the ladder, so the defender's side only notes
  // the report and the visit.
  noteVisit(player, report);
  // Whoever is online sees it at once.
  weekOf(player).attackedAt = player.now;
});

function noteVisit(player: Player, report: PvpBattleRecord): void {
  const climber = climberOf(player);
  climber.reports = withReport(climber.reports, report);
  climber.visits++;
}

/** Places that players take from one another. */
export const qualifying = feature({
  'game.pvpQualifyingHandler.getTimetable': ({ calendar, now }) => ({
    ...qualifyingTimes(calendar, now),
    crossStatus: false,
  }),

  'game.pvpQualifyingHandler.getList': async (player, { bRefresh }) => {
    // Has to come before the ladder is read, since the attack may cost the player the place that
    // is about to be shown.
    await receiveFollowers(player);
    const ladder = lookAtLadder(player, player.user.gameId);
    const own = placeOnLadder(ladder, player.user.userId);
    const { group = 0, rank = 0 } = own ?? {};
    return {
      group,
      rank,
      list: own ? rungsFor(player, ladder, own, bRefresh) : [],
      usedCount: countOf(player, fights),
      boughtCount: countOf(player, bought),
      serverDay: serverDay(player),
      visits: climberOf(player).visits,
    };
  },

  /** Everybody begins last in bronze. */
  'game.pvpQualifyingHandler.enterGroup': async (player, { group }) => {
    const { userId, gameId } = player.user;
    const [first] = pvp_qualifying_group;
    if (!isUnlocked(player.user, Feature.qualifying)) throw refuse(Code.levelTooLow);
    // Higher groups are reached through promote alone.
    if (group !== first.type) throw refuse(Code.notActive);
    const ladder = await openLadder(player, gameId);
    // Nothing is awaited between this check and the push, so no other request can slip in and add
    // the player twice.
    if (placeOnLadder(ladder, userId)) throw refuse(Code.alreadyTaken);
    ladder[group].push(userId);
    // The place at entry is the mark that forBestPlace pays from: entering at 151 and then winning
    // 120 counts as 31 places.
    climberOf(player).best = { [group]: ladder[group].length };
    return {};
  },

  /** The last of the server's own captains comes down instead; where there are only players, the last of them. */
  'game.pvpQualifyingHandler.promote': async (player) => {
    const { userId, gameId, level = 1 } = player.user;
    const ladder = await openLadder(player, gameId);
    const { group, rank } = placeOrRefuse(ladder, userId);
    const { promote_rank, promote_lev, promote_day } = pvp_qualifying_group.find(({ type }) => type === group)!;
    if (rank > promote_rank || serverDay(player) < promote_day) throw refuse(Code.notActive);
    if (level < promote_lev) throw refuse(Code.levelTooLow);
    const next = ladder[group + 1];
    const climber = climberOf(player);
    // Without a captain findLastIndex answers -1, which splice takes as the last element, so the
    // last player goes instead. Whoever is removed fills the slot that the player leaves, and with
    // the push below both groups keep their length.
    [ladder[group][rank - 1]] = next.splice(next.findLastIndex(isCaptain), 1);
    next.push(userId);
    // The spread comes last so that a best place already held in that group outlasts the new one;
    // otherwise the same places could be paid for again.
    climber.best = { [group + 1]: next.length, ...climber.best };
    climber.offered = [];
    return {};
  },

  'game.pvpQualifyingHandler.checkUserRank': (player, { enemyUserId }) => ({
    rank: placeOnLadder(lookAtLadder(player, player.user.gameId), Number(enemyUserId))?.rank ?? 0,
  }),

  'game.pvpQualifyingHandler.challenge': async (player, { mapId, enemyUserId }) => {
    const enemyId = Number(enemyUserId);
    const climber = climberOf(player);
    askHours(player);
    const enemy = await player.game.recordOf(enemyId);
    if (!enemy) throw refuse(Code.noSuchThing);
    const pay = () => {
      // Checked inside pay and not earlier, because the ladder may change during the awaits before
      // it. The opponent must have been offered and must still stand higher in the same group.
      const place = climber.offered.includes(enemyId) && placeAbove(ladderOf(player), player.user.userId, enemyId);
      // Others move while the player sets up a team.
      if (!place) throw refuse(Code.tooLate);
      // Counted before the opponent is noted: if the limit refuses this challenge, against and
      // stake keep their former values.
      count(player, fights, { most: settings.free_count[0] + countOf(player, bought) });
      climber.against = enemyId;
      climber.stake = place.rank;
    };
    await startBattle(player, scene, { mapId, enemy: fighterLineup(enemy, player.now, scene), isPvp: true, pay });
    return {};
  },

  'game.pvpQualifyingHandler.endChallenge': async (player) => {
    const { running, settled } = player.own.battles;
    // A fight that is already settled still supplies its map, so a repeated request reaches
    // settleBattle and can be answered again.
    const mapId = (running[scene] ?? settled[scene])?.mapId;
    if (!mapId) throw refuse(Code.notActive);
    // Opened ahead of settling, because the callback awaits nothing: reading the places, trading
    // them and paying happen in one go.
    const ladder = await openLadder(player, player.user.gameId);
    return settleBattle(player, scene, mapId, ({ winTeamId, data }) => {
      const climber = climberOf(player);
      const enemyId = climber.against!;
      const isWon = winTeamId === 1;
      // Taken before the swap, as forBestPlace needs the old rank when the group has no best place
      // yet.
      const before = placeOnLadder(ladder, player.user.userId)!;
      // They trade places as they stand now. A rival may have climbed by one fight since then: whoever could wait for more
      // would hold the result back.
      const hasRisen = (placeOnLadder(ladder, enemyId)?.rank ?? 0) < Math.floor((climber.stake ?? 0) / 2);
      // With a stake of 10 the rival may have climbed to 5 and the places are still traded; at 4
      // the fight is won and paid as a win, but the places stay.
      const isHigher = isWon && !hasRisen && swap(ladder, player.user.userId, enemyId);
      // Built after the swap, so the report shows the ranks that the fight led to.
      const report = reportOf(player, ladder, { uuid: data.at(-1)!.uuid, winTeamId }, player.user.userId, enemyId);
      climber.reports = withReport(climber.reports, report);
      climber.offered = [];
      player.send(enemyId, contested, { report });
      fought(player, 1);
      return {
        bWin: isWon,
        rewardArr: give(player, isWon ? settings.win_reward : settings.lose_reward),
        historyRankRewardArr: isHigher ? give(player, forBestPlace(player, ladder, before)) : [],
        rank: placeOnLadder(ladder, player.user.userId)!.rank,
      };
    });
  },

  'game.pvpQualifyingHandler.buyCount': (player, { num }) => {
    askHours(player);
    const granted = settings.buy_free[0] + vipRight(configTables, player.user.vip ?? 0, VipRight.qualifying);
    // Counted before the price is taken, so a purchase beyond the limit costs nothing. The VIP
    // right adds to the basic allowance, but buy_count caps the sum.
    count(player, bought, { most: Math.min(settings.buy_count[0], granted), num });
    take(player, times(settings.buy_price, num));
    return {};
  },

  /** The free challenges that are left, without a fight for a place. */
  'game.pvpQualifyingHandler.sweep': (player) => {
    askHours(player);
    placeOrRefuse(ladderOf(player), player.user.userId);
    // Bought challenges are left out, though used ones count whatever their kind: with 5 free and
    // 1 fought 4 are swept, and after 5 fights none, even if more were bought.
    const left = settings.free_count[0] - countOf(player, fights);
    if (left <= 0) throw refuse(Code.atItsLimit);
    count(player, fights, { num: left });
    fought(player, left);
    return { rewards: give(player, times(settings.win_reward, left)) };
  },

  'game.pvpQualifyingHandler.receiveReward': (player, { id }) => {
    // The id is the number of challenges that the box asks for, not a position in the table.
    const row = pvp_qualifying_challenge.find((one) => one.count === id);
    const week = weekOf(player);
    if (!row || week.battleCount < row.count) throw refuse(Code.notActive);
    if (week.battleCountRewardMap[id]) throw refuse(Code.alreadyTaken);
    week.battleCountRewardMap[id] = 1;
    return { rewards: give(player, row.reward) };
  },

  'game.pvpQualifyingHandler.getReports': (player) => {
    const climber = climberOf(player);
    climber.visits = 0;
    return { list: climber.reports };
  },
});

const ladderOf = (player: Player) => lookAtLadder(player, player.user.gameId);
const serverDay = (player: Player) => ageOf(player.user.gameId, player.now, player);

function placeOrRefuse(ladder: Readonly<Ladder>, userId: number): Place {
  const place = placeOnLadder(ladder, userId);
  if (!place) throw refuse(Code.notActive);
  return place;
}

/**
 * The start belongs to the hours and the end doesn't: Friday 00:00 is accepted, Sunday 18:00 is
 * refused.
 */
function askHours({ calendar, now }: Player): void {
  const { challengeTime0, challengeTime1 } = qualifyingTimes(calendar, now);
  if (now < challengeTime0 || now >= challengeTime1) throw refuse(Code.notActive);
}

/** Some places between half the own one and the next above. Whoever loses the own one can still fight for those on show. */
function rungsFor(player: Player, ladder: Readonly<Ladder>, { group, rank }: Place, isNew: boolean) {
  const climber = climberOf(player);
  // Takes a rank, not an index, and ends just above the player: at rank 60, above(30) gives ranks
  // 30 to 59. At rank 1 it is empty.
  const above = (first: number) => ladder[group].slice(Math.max(1, Math.floor(first)) - 1, rank - 1);
  // A place is lost to somebody who had up to twice the number.
  const shown = isNew ? [] : climber.offered.filter((userId) => above(rank / 4).includes(userId));
  const others = difference(above(rank / 2), shown);
  // Those still valid stay and only the gaps are drawn, so asking again without a refresh doesn't
  // bring other opponents. Near the top there may be fewer than four: rank 3 has just two above
  // it.
  climber.offered = [...shown, ...player.random.some(others, offers - shown.length)];
  // Walking the ladder instead of the offers puts the best place first and gives each opponent the
  // present rank.
  return above(1)
    .filter((userId) => climber.offered.includes(userId))
    .map((userId) => ({
      ...publicPart(player.game.briefs.get(userId)!),
      rank: ladder[group].indexOf(userId) + 1,
    }));
}

/** What there is to win from somebody: a better place of the same group. */
function placeAbove(ladder: Readonly<Ladder>, userId: number, rivalId: number): Place | undefined {
  const [own, theirs] = [userId, rivalId].map((one) => placeOnLadder(ladder, one));
  // Undefined as well when either of them has no place, or when one has been promoted out of the
  // group.
  return theirs && theirs.group === own?.group && theirs.rank < own.rank ? theirs : undefined;
}

/** Whoever has won takes the other's place, if that is a better one. */
function swap(ladder: Ladder, winner: number, loser: number): boolean {
  const won = placeAbove(ladder, winner, loser);
  if (!won) return false;
  const places = ladder[won.group];
  // The winner's old slot must be filled first. In [A, B, C], C beats A and the result is [C, B,
  // A]; the other way round, indexOf would find C in its new slot and put A back there.
  places[places.indexOf(winner)] = loser;
  places[won.rank - 1] = winner;
  return true;
}

function forBestPlace(player: Player, ladder: Ladder, { group, rank: before }: Place): ItemEntry[] {
  const { best } = climberOf(player);
  const rank = ladder[group].indexOf(player.user.userId) + 1;
  // Measured from the best place so far, so one that was lost and won back pays nothing: with a
  // best of 90, returning to 100 gives -10.
  const gained = Math.min(settings.best_most[0], (best[group] ?? before) - rank);
  // Updated after the gain is worked out, and to the full rank even if the pay was capped, so
  // places above the cap aren't paid later.
  best[group] = Math.min(rank, best[group] ?? rank);
  return gained > 0 ? times(settings.best_reward, gained) : [];
}

function fought(player: Player, num: number): void {
  weekOf(player).battleCount += num;
  did(player, ARENA, num);
}

type Fight = Pick<PvpBattleRecord, 'uuid' | 'winTeamId'>;

/**
 * Reads the ranks at the moment of the call, so callers swap first. Somebody without a place is
 * shown with rank 0.
 */
function reportOf({ game }: Player, ladder: Ladder, fight: Fight, attacker: number, defender: number): PvpBattleRecord {
  const [atkUserInfo, defUserInfo] = [attacker, defender].map((userId) =>
    sideOf(game.briefs.get(userId)!, { rank: placeOnLadder(ladder, userId)?.rank ?? 0 }),
  );
  return { ...fight, atkUserInfo, defUserInfo };
}

/** Once a day one of the server's own captains who stand behind the player tries to get past. */
async function receiveFollowers(player: Player): Promise<void> {
  const { calendar, now, game, user, random } = player;
  const climber = climberOf(player);
  const today = calendar.startOf('day', now);
  const { challengeTime0, challengeTime1 } = qualifyingTimes(calendar, now);
  if (climber.triedOn >= today || now < challengeTime0 || now >= challengeTime1) return;
  // Set before the first await, so a second getList can't start another attack. The day is spent
  // even if nobody turns out to be able to attack.
  climber.triedOn = today;
  const own = placeOnLadder(ladderOf(player), user.userId);
  if (!own) return;
  // The rank is also the index of the next one behind: at rank 60 this takes ranks 61 to 65.
  const behind = ladderOf(player)[own.group].slice(own.rank, own.rank + followers);
  const [rivalId] = random.some(
    behind.filter((userId) => game.captains.find(userId) && !hasBlocked(player, userId)),
    1,
  );
  const rival = rivalId && (await game.recordOf(rivalId));
  const defence = fighterLineup(player, now, scene);
  if (!rival || isEmpty(defence)) return;
  const attack = fighterLineup(rival, now, scene, BATTLE_MODE.ATTACK);
  const battle = duel(attack, defence, { mapId: `${scene}_${own.group}_${own.rank}`, at: today, random });
  await game.replays.save(battle);
  // The ladder may have moved during the awaits, so swap looks both places up again and does
  // nothing if the rival already stands higher.
  const ladder = await openLadder(player, user.gameId);
  if (battle.winTeamId === 1) swap(ladder, rivalId, user.userId);
  const fight = { uuid: uuidOf(battle), winTeamId: battle.winTeamId };
  noteVisit(player, reportOf(player, ladder, fight, rivalId, user.userId));
}
