/*
 * Runs the drills, in which each type is climbed floor by floor. `join` checks that the floor is
 * the next one and starts the fight, and `exit` settles it and moves the player up after a
 * victory. Progress is kept by type in `user.virtualDrillData`: the next floor, the fights of the
 * day and the milestones paid. At a new day the counted fights go back to zero.
 */
import { Virtual_drill_floor, Virtual_drill_floor_reward, Virtual_drill_type } from '../../content/tables/sorties';
import { DRILL_BATTLES, DRILLS } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import {
  type DrillData,
  type DrillProgress,
  drillsADay,
  floorReached,
  isDrillOpen,
  isDrillUnlocked,
  openToAll,
} from '../../src/pve/drill/drills';
import { did } from '../activity/taskProgress';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { drill as ranking } from '../rank/leaderboards';
import { placeIn, settleBattle, startBattle } from '../rules/battles';
import { atNewDay, weekdayOf } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { configTables } from '../rules/tables';

/** Towers of floors, each with opponents made of light. */
export const virtualDrill = feature({
  'game.virtualDrillHandler.join': async (player, { mapId }) => {
    const { type, floor } = floorAt(mapId);
    const row = Virtual_drill_floor.find((one) => one.type === type && one.floor === floor)!;
    const drills = dataOf(player);
    // Just the next floor can be fought, so cleared floors can't be repeated for their reward and
    // none can be skipped.
    if (floor !== floorReached(drills, type)) throw refuse(Code.notActive);
    if (!isDrillUnlocked(configTables, drills, type)) throw refuse(Code.levelTooLow);
    const { race_limit } = Virtual_drill_type.find((one) => one.type === type)!;
    await startBattle(player, BATTLE_SCENE.PVE_VIR, {
      mapId,
      enemy: npcLineup(row.npc_group),
      race_limit,
      // Handed over as a function, so the fight is counted when `startBattle` calls it and not by
      // the checks above. It can still refuse for the day or the limit.
      pay: () => payFight(player, type),
    });
    return {};
  },

  'game.virtualDrillHandler.exit': (player, { mapId }) => {
    const { type, floor, reward } = floorAt(mapId);
    return settleBattle(player, BATTLE_SCENE.PVE_VIR, mapId, ({ winTeamId }) => {
      // Counted before the result is looked at, so defeats count for this task; `DRILLS` below
      // counts victories.
      did(player, DRILL_BATTLES);
      if (winTeamId !== 1) return { bWin: 0 as const, rewards: [] };
      // The stored floor is the next to fight: after a victory on floor 9 it is 10.
      change(player, type, { floor: floor + 1 });
      did(player, DRILLS);
      if (type === openToAll) ranking.reach(player, floor);
      return { bWin: 1 as const, rewards: give(player, reward) };
    });
  },

  /** One claim gives every milestone that was reached and not yet paid. */
  'game.virtualDrillHandler.receiveLayerReward': (player, { pveType: type }) => {
    // One less than the next floor: a player who stands before floor 10 has cleared 9, and the
    // milestone of floor 10 isn't due yet.
    const cleared = floorReached(dataOf(player), type) - 1;
    const { rewardMap = {} } = dataOf(player)[type] ?? {};
    const due = Virtual_drill_floor_reward.filter(
      (row) => row.type === type && row.floor <= cleared && !rewardMap[row.floor],
    );
    if (!due.length) throw refuse(Code.notActive);
    // The old marks are spread in because `change` replaces `rewardMap` as a whole; without them,
    // earlier milestones would be due again.
    change(player, type, { rewardMap: { ...rewardMap, ...Object.fromEntries(due.map(({ floor }) => [floor, 1])) } });
    const goods = due.flatMap(({ reward }) => reward);
    return { rewards: give(player, goods) };
  },
});

const dataOf = ({ user }: Player): DrillData => user.virtualDrillData?.battleData ?? {};

/**
 * Merges two levels deep: the other drills stay, and so do the fields of this drill that
 * `progress` doesn't name.
 */
function change(player: Player, type: number, progress: DrillProgress): void {
  const drills = dataOf(player);
  player.user.virtualDrillData = { battleData: { ...drills, [type]: { ...drills[type], ...progress } } };
}

atNewDay((player) => {
  for (const [type, { challengeNum }] of Object.entries(dataOf(player))) {
    // The keys come back from `Object.entries` as strings, hence the conversion. Floor and
    // milestones stay as they are.
    if (challengeNum) change(player, Number(type), { challengeNum: 0 });
  }
});

function floorAt(mapId: string) {
  const { pveSubType, pveFloor } = placeIn(BATTLE_SCENE.PVE_VIR, mapId).pveInfo!;
  const row = Virtual_drill_floor.find(({ type, floor }) => type === pveSubType && floor === pveFloor);
  if (!row) throw refuse(Code.noSuchThing);
  return row;
}

function payFight(player: Player, type: number): void {
  if (!isDrillOpen(configTables, type, weekdayOf(player))) throw refuse(Code.notActive);
  const { challengeNum = 0 } = dataOf(player)[type] ?? {};
  const most = drillsADay(configTables, type);
  // A limit of zero or none means as many fights as the player likes. With a limit of 10, the
  // tenth fight passes at a count of 9 and the eleventh is refused.
  if (most && challengeNum >= most) throw refuse(Code.atItsLimit);
  change(player, type, { challengeNum: challengeNum + 1 });
}
