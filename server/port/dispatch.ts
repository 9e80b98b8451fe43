/*
 * Lets a player draw a new board of missions, send units out, collect what they bring and raise
 * the level. Each handler reads the state as of now with dispatchOf, makes its checks by throwing
 * refusals, and then writes the changed fields with changeDispatch. A started mission moves from
 * eventList to processingList with its end time, and a claim takes it from there. No timer is
 * involved: the end is compared with player.now when the player asks.
 */
import { settingsOf } from '../../src/foundation/config/Tables';
import type { ItemEntry } from '../../src/net/protocol';
import { crewUnit, fits } from '../../src/port/dispatch/crew';
import { isReached } from '../activity/taskProgress';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { ownedUnit } from '../units/ownedUnits';
import { changeDispatch, dispatchOf, dispatchRules, drawMissions } from './dispatchRecord';

const refreshCosts = settingsOf(configTables, 'dispatch_config').refresh_cost;

/** Missions that units are sent on. */
export const dispatch = feature({
  'game.dispatchHandler.flushEvent': (player, { costIndex }) => {
    const data = dispatchOf(player);
    const { free, paid } = dispatchRules.refreshesLeft(data);
    if (costIndex === undefined) {
      if (!free) throw refuse(Code.notActive);
    } else {
      if (!refreshCosts[costIndex]) throw refuse(Code.noSuchThing);
      if (!paid) throw refuse(Code.atItsLimit);
      // Taken before the board is drawn, so a refusal here leaves board and count as they were.
      take(player, [refreshCosts[costIndex]]);
    }
    // Free and paid refreshes raise the same count, from which refreshesLeft works out both.
    changeDispatch(player, { eventList: drawMissions(player), flushCount: data.flushCount + 1 });
    return {};
  },

  'game.dispatchHandler.start': (player, { eventId, heroIds }) => {
    const { level, point, eventList, processingList } = dispatchOf(player);
    const mission = dispatchRules.mission(eventId);
    if (!mission || !eventList.includes(eventId)) throw refuse(Code.notActive);
    if (processingList.length >= dispatchRules.level(level)!.crews) throw refuse(Code.atItsLimit);
    const out = new Set(processingList.flatMap((one) => one.heroIds ?? []));
    if (heroIds.some((idAlias) => out.has(idAlias))) throw refuse(Code.inUse);
    // A unit named twice counts once towards what the mission asks for.
    const crew = [...new Set(heroIds)].map((idAlias) => crewUnit(configTables, ownedUnit(player, idAlias)));
    if (!fits(mission, crew)) throw refuse(Code.notUsable);
    const cost = mission.cost;
    if (point < cost) throw refuse(Code.notEnough);
    // The mission's time is in seconds, the clock in milliseconds.
    const endTime = player.now + mission.time * 1000;
    changeDispatch(player, {
      point: point - cost,
      eventList: eventList.filter((id) => id !== eventId),
      processingList: [...processingList, { eventId, endTime, heroIds }],
    });
    return {};
  },

  'game.dispatchHandler.eventEnd': (player, { eventId }) => {
    const { processingList } = dispatchOf(player);
    // Without an eventId, all missions that are back are claimed at once.
    const asked = processingList.filter((one) => eventId === undefined || one.eventId === eventId);
    const finished = asked.filter(({ endTime }) => endTime <= player.now);
    if (!finished.length) throw refuse(Code.notActive);
    // finish reads the record anew for each mission, so two of the same quality add 2 to its
    // count.
    const rewards = finished.flatMap((one) => finish(player, one.eventId));
    // The list read at the start still holds, as finish changes only the counts. Taking the
    // missions off it is what makes a second claim fail.
    changeDispatch(player, { processingList: processingList.filter((one) => !finished.includes(one)) });
    return { rewards: give(player, rewards) };
  },

  'game.dispatchHandler.upLevel': (player) => {
    const { level } = dispatchOf(player);
    const tasks = dispatchRules.level(level)?.task ?? [];
    // A level without tasks, or one that the tables don't have, is where the rise ends.
    if (!tasks.length) throw refuse(Code.atItsLimit);
    if (!tasks.every((id) => isReached(player, id))) throw refuse(Code.notActive);
    changeDispatch(player, { level: level + 1 });
    return {};
  },
});

/** Counts a mission as completed; answers what it brings. */
function finish(player: Player, eventId: number): ItemEntry[] {
  const mission = dispatchRules.mission(eventId);
  // A mission that the tables no longer have brings nothing and isn't counted, but its claim still
  // clears it from the list.
  if (!mission) return [];
  const { totalQualityClearMap } = dispatchOf(player);
  const quality = mission.quality;
  const count = (totalQualityClearMap[quality] ?? 0) + 1;
  changeDispatch(player, { totalQualityClearMap: { ...totalQualityClearMap, [quality]: count } });
  return mission.reward;
}
