import { sumBy } from 'es-toolkit';
import { INTEL } from '../../content/itemIds';
import { dispatch_event } from '../../content/tables/dispatch';
import { type DispatchData, DispatchRules, type StartedMission } from '../../src/port/dispatch/DispatchRules';
import type { Player } from '../players/Player';
import { atNewDay, whenSetBack } from '../rules/gameDay';
import { configTables } from '../rules/tables';

export const dispatchRules = new DispatchRules(configTables);

/** The player's missions and energy as of now. */
export function dispatchOf({ user, bag, now }: Player): Required<DispatchData> {
  const known = user.dispatchData;
  return dispatchRules.at(
    {
      level: 1,
      pointTime: 0,
      recoverTime: now,
      eventList: [],
      processingList: [],
      flushCount: 0,
      totalQualityClearMap: {},
      // Older servers kept the energy in the bag.
      point: bag.propMap[INTEL]?.num ?? 0,
      ...known,
    },
    now,
  );
}

export function changeDispatch(player: Player, change: Partial<DispatchData>): void {
  player.user.dispatchData = { ...dispatchOf(player), ...change };
  delete player.bag.propMap[INTEL];
}

/** Up to the cap for good; what goes beyond lasts for a while, and there is an end to that too. */
export function addEnergy(player: Player, num: number): void {
  const data = dispatchOf(player);
  const cap = dispatchRules.capOf(data);
  const point = Math.min(data.point + num, cap + dispatchRules.extraOf(data));
  const lapse = player.now + dispatchRules.setting('extra_seconds') * 1000;
  changeDispatch(player, { point, pointTime: point > cap ? data.pointTime || lapse : 0 });
}

/** A new board; each quality comes up as often as the player's level has it, and nothing twice. */
export function drawMissions(player: Player): number[] {
  const { level, processingList } = dispatchOf(player);
  const chances = dispatchRules.level(level)?.chances ?? [];
  const out = new Set(processingList.map(({ eventId }) => eventId));
  const chanceOf = ({ quality }: { quality: number }) => chances[quality - 1];
  const left = dispatch_event.filter((mission) => !out.has(mission.id) && chanceOf(mission) > 0);
  const drawn: number[] = [];
  while (drawn.length < dispatchRules.setting('offers') && left.length) {
    let rest = player.random.next() * sumBy(left, chanceOf);
    const index = left.findIndex((mission) => {
      rest -= chanceOf(mission);
      return rest < 0;
    });
    drawn.push(left.splice(Math.max(0, index), 1)[0].id);
  }
  return drawn;
}

/** Missions go on without the units that are gone. */
export function leaveMissions(player: Player, idAliases: string[]): void {
  const { processingList } = dispatchOf(player);
  if (!processingList.some(({ heroIds }) => heroIds?.some((idAlias) => idAliases.includes(idAlias)))) return;
  const without = (heroIds: string[] = []) => heroIds.filter((idAlias) => !idAliases.includes(idAlias));
  changeDispatch(player, { processingList: processingList.map((one) => ({ ...one, heroIds: without(one.heroIds) })) });
}

/** Each day brings a new board and its free refreshes. */
atNewDay((player) => changeDispatch(player, { eventList: drawMissions(player), flushCount: 0 }));

whenSetBack((player) => {
  const latest = ({ eventId }: StartedMission) => player.now + (dispatchRules.mission(eventId)?.time ?? 0) * 1000;
  const processingList = dispatchOf(player).processingList.map((one) => ({
    ...one,
    endTime: Math.min(one.endTime, latest(one)),
  }));
  changeDispatch(player, { processingList });
});
