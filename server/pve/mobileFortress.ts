/*
 * Runs fights in which the damage done to a boss is what counts. battleStart uses up an attempt
 * and puts the day's damage, with the new fight in it, on the leaderboard; battleEnd stores that
 * damage, pays the marks it passed and notes the fight if a unit survived. Both go through
 * dayWith, which books a fight on the day it began. The record is kept in user.mobileFortressData,
 * the number of fights in the tallies.
 */
import { recommendedPower } from '../../content/enemies';
import { fb_world_damage, fb_worldboss_lev, type WorldBossRow } from '../../content/tables/sorties';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { BattleInfo } from '../../src/net/protocol';
import { firstClearReward } from '../../src/pve/firstClearReward';
import { type BossRecord, floorFor, todayOf } from '../../src/pve/mobileFortress/bossRecord';
import { isDrivenOff } from '../../src/pve/mobileFortress/returnOfBoss';
import { endless } from '../battle/endless';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { mobileFortress as ranking } from '../rank/leaderboards';
import { rankListOf } from '../rank/ranks';
import { placeIn, type RunningBattle, settleBattle, startBattle } from '../rules/battles';
import { give } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { bestLevel } from '../units/ownedUnits';
import { clearsOf, noteClear } from './topClears';

const fights = 'mobileFortress';
const [most] = settingsOf(configTables, 'fb_worldboss_config').free_time_day;
/**
 * Fights use this limit, and getTopClears passes the same one to clearsOf.
 */
const maxRound = 10;

/** A boss that can't be beaten, for everybody: what counts is how much it was hurt. */
export const mobileFortress = feature({
  'game.mobileFortressHandler.battleStart': async (player, { mapId }) => {
    const boss = bossAt(mapId);
    // Just one floor is open to a player, the one that their best level gives. Lower floors are
    // refused as well, with the same code.
    if (boss.floor !== floorOf(player)) throw refuse(Code.levelTooLow);
    const begun = await startBattle(player, BATTLE_SCENE.PVE_FORTRESS, {
      mapId,
      maxRound,
      enemy: endless(npcLineup(boss.unit_id)),
      pay: () => {
        // This comes before the count, so a start that is refused here uses up no attempt.
        if (isDrivenOff(player.calendar, player.now)) throw refuse(Code.notActive);
        count(player, fights, { most });
      },
    });
    // Whoever leaves it may come back when the places of the day are paid.
    if (begun) ranking.reach(player, dayWith(player, begun).damage);
    return {};
  },

  /** Whoever hurts it has won. Marks that the damage of the day has reached pay at once. */
  'game.mobileFortressHandler.battleEnd': async (player, { mapId }) => {
    const boss = bossAt(mapId);
    // Set only inside the callback, so that noteClear can be awaited after the settlement, and
    // only when a unit was still alive.
    let survived: RunningBattle | undefined;
    const answer = settleBattle(player, BATTLE_SCENE.PVE_FORTRESS, mapId, (battle) => {
      const { damage, left } = battle;
      // This has to be read before the record changes: it adds the fight to what is stored, and a
      // call after change would add it twice.
      const then = dayWith(player, battle);
      // An older server hasn't told the board before.
      if (then.day === ranking.season(player)) ranking.reach(player, then.damage);
      change(player, then);
      if (Object.values(left).some(Boolean)) {
        survived = battle;
        change(player, { cleared: Math.max(recordOf(player).cleared ?? 0, boss.floor) });
      }
      // A mark pays in the fight that takes the sum up to it or past it. With marks at 30,000,
      // 80,000 and 200,000, a hit of 40,000 on top of 50,000 makes 90,000 and pays only the
      // second.
      const reached = fb_world_damage.filter(({ hurt }) => hurt > then.damage - damage && hurt <= then.damage);
      const rewards = give(
        player,
        reached.flatMap((row) => row.show_items),
      );
      return { damage, todayHurt: then.best, rewards };
    });
    if (survived) await noteClear(player, placeOf(boss), survived);
    return answer;
  },

  'game.mobileFortressHandler.getLocalRankList': rankListOf,

  'game.mobileFortressHandler.receiveFirstClear': (player, { floor }) => {
    const { cleared = 0, paid = [] } = recordOf(player);
    if (floor < 1 || floor > cleared) throw refuse(Code.notActive);
    if (paid.includes(floor)) throw refuse(Code.alreadyTaken);
    change(player, { paid: [...paid, floor] });
    return { rewards: give(player, firstClearReward(floor)) };
  },

  'game.mobileFortressHandler.getTopClears': async (player, { floor }) => {
    const boss = fb_worldboss_lev.find((row) => row.floor === floor);
    if (!boss) throw refuse(Code.noSuchThing);
    const enemy = endless(npcLineup(boss.unit_id));
    // The boss needn't fall: it is enough that one unit in heroDataArr1 has hit points left.
    const isWon = ({ result }: BattleInfo) => result[0].heroDataArr1.some((unit) => unit?.hpLeft);
    return { list: await clearsOf(player, placeOf(boss), { enemy, maxRound, isWon }, recommendedPower(floor * 10)) };
  },
});

/** What the hub shows of it. */
export const bossEntry = (player: Player) => ({ battleNum: countOf(player, fights) });

/**
 * noteClear and clearsOf both get their key from here, so fights are listed under the place where
 * they were noted.
 */
const placeOf = ({ type, floor }: WorldBossRow) => `${BATTLE_SCENE.PVE_FORTRESS}_${type}_${floor}`;

function bossAt(mapId: string): WorldBossRow {
  const { pveSubType, pveFloor } = placeIn(BATTLE_SCENE.PVE_FORTRESS, mapId).pveInfo!;
  const boss = fb_worldboss_lev.find(({ type, floor }) => type === pveSubType && floor === pveFloor);
  if (!boss) throw refuse(Code.noSuchThing);
  return boss;
}

const floorOf = (player: Player) => floorFor(bestLevel(player), fb_worldboss_lev.length);

const recordOf = ({ user }: Player) => user.mobileFortressData ?? {};

/** The day on which a fight began, with what that has done. */
function dayWith(player: Player, { damage, beginTimestamp }: RunningBattle) {
  const { calendar } = player;
  const before = todayOf(recordOf(player), calendar, beginTimestamp);
  const day = calendar.startOf('day', beginTimestamp);
  // With 50,000 done before and a best of 30,000, a fight of 40,000 gives a damage of 90,000 and a
  // best of 40,000.
  return { day, damage: before.damage + damage, best: Math.max(before.best, damage) };
}

function change(player: Player, data: BossRecord): void {
  player.user.mobileFortressData = { ...recordOf(player), ...data };
}
