/*
 * Handles the requests of the station. `receive` hands out what has piled up since the last time,
 * `quicken` hands out a fixed stretch of minutes at the present rates, and both end in `collect`.
 * The other handlers change what the rates depend on: the level, the facilities and their units.
 * They don't settle earlier production themselves; `followWorkshop` in workshopRecord.ts does that
 * after the request.
 */
import { range } from 'es-toolkit';
import { ActivityType } from '../../src/activity/activities';
import { hour } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { wholeItems } from '../../src/port/workshop/WorkshopRules';
import { activitiesAt } from '../activity/schedule';
import { Code, feature, refuse } from '../feature';
import { allFeatsOf } from '../fleet/pilotRules';
import type { Player } from '../players/Player';
import { give, take, times } from '../rules/inventory';
import { levelUpRewards } from '../rules/levels';
import { changeWorkshop, workshopRules as rules, stationOf, workshopOf } from './workshopRecord';

/** The idle production of the space station. */
export const workshop = feature({
  /** The first visit lets production begin. */
  'game.workShopHandler.getList': (player) => {
    const { receiveTime, level = 1 } = workshopOf(player);
    if (!receiveTime) changeWorkshop(player, { receiveTime: player.now, storedTime: player.now, level });
    return {};
  },

  'game.workShopHandler.receive': (player) => {
    const station = stationOf(player);
    const idle = rules.idleTime(station);
    // The setting is in seconds, the idle time in milliseconds.
    if (idle < rules.setting('hook_reward_time') * 1000) throw refuse(Code.notActive);
    const made = rules.made(station);
    const whole = wholeItems(made);
    // Fractions are kept for the next time: of 12.7 made, 12 are given and 0.7 is stored. An item
    // that has not reached one whole piece keeps its full amount.
    const left = made.map(({ id, num }) => [id, num - (whole.find((one) => one.id === id)?.num ?? 0)]);
    changeWorkshop(player, {
      receiveTime: player.now,
      storedTime: player.now,
      stored: Object.fromEntries(left),
      collected: (station.info.collected ?? 0) + 1,
    });
    return collect(player, whole, idle / hour);
  },

  'game.workShopHandler.quicken': (player) => {
    const station = stationOf(player);
    const used = rules.quickened(station);
    if (used >= rules.quickenLimit(station)) throw refuse(Code.atItsLimit);
    take(player, rules.quickenPrice(station));
    // The price above was worked out before this use is counted. The day is stored beside the
    // number to tell which day the uses belong to.
    changeWorkshop(player, { num: used + 1, numDay: station.day });
    const minutes = rules.setting('quicken_minutes');
    // Rates are per minute, while `collect` expects hours. `receiveTime` stays as it is, so the
    // idle production goes on untouched.
    return collect(player, wholeItems(times(rules.speeds(station), minutes)), minutes / 60);
  },

  'game.workShopHandler.upStation': (player) => {
    const { level = 1 } = workshopOf(player);
    const row = rules.level(level);
    // The row of the present level holds the cost of the next one. No row or an empty cost means
    // that the station is at its top.
    const cost = row?.cost ?? [];
    if (!row || !cost.length) throw refuse(Code.atItsLimit);
    if ((player.user.level ?? 1) < row.limit_lev) throw refuse(Code.levelTooLow);
    take(player, cost);
    changeWorkshop(player, { level: level + 1 });
    return {};
  },

  /** A unit helps in one facility only. */
  'game.workShopHandler.setHeroes': (player, { id, heroIds }) => {
    const { facilities = {} } = workshopOf(player);
    const { level = 1 } = facilities[id] ?? {};
    const places = rules.facilityLevel(level)?.places ?? 0;
    // An empty string stands for an empty place. It is left out of the checks on units, but the
    // full list must still fit the places.
    const units = heroIds.filter(Boolean);
    if (!rules.facility(id)) throw refuse(Code.noSuchThing);
    if (heroIds.length > places || new Set(units).size < units.length) throw refuse(Code.notUsable);
    if (!units.every((unit) => Object.hasOwn(player.bag.heroMap, unit))) throw refuse(Code.notOwned);
    // The facility's own units are skipped, so they may stay or change places within it. Keys of
    // an object are strings, hence the conversion of `id`.
    const elsewhere = Object.entries(facilities).flatMap(([other, { heroIds = [] }]) =>
      other === `${id}` ? [] : heroIds,
    );
    if (units.some((unit) => elsewhere.includes(unit))) throw refuse(Code.inUse);
    // Stored with the empty entries, so each unit keeps its place.
    changeWorkshop(player, { facilities: { ...facilities, [id]: { level, heroIds } } });
    return {};
  },

  /** A facility rises when the reward of its goal was claimed. */
  'game.workShopHandler.upFacility': (player, { id }) => {
    const { facilities = {} } = workshopOf(player);
    const { level = 1, heroIds = [] } = facilities[id] ?? {};
    // The goal belongs to the present level; where there is none, the facility can rise no
    // further.
    const goal = rules.goal(id, level);
    if (!goal) throw refuse(Code.atItsLimit);
    if (!player.own.taskClaims[goal]) throw refuse(Code.notActive);
    changeWorkshop(player, { facilities: { ...facilities, [id]: { level: level + 1, heroIds } } });
    return {};
  },
});

/** Gives what was made, and what was found in those hours beside it. */
function collect(player: Player, made: ItemEntry[], hours: number) {
  // Read before giving, because experience among the items can raise the level.
  const { level } = player.user;
  // Each full hour searches once: 2.9 hours give two searches.
  const rewards = give(player, [...made, ...range(Math.floor(hours)).flatMap(() => findOfHour(player))]);
  return { rewards, levelUpRewards: levelUpRewards(level, player.user.level) };
}

/** By the floor reached in the drill; while an event asks for it, its item may lie beside. */
function findOfHour(player: Player): ItemEntry[] {
  const finds = rules.finds(allFeatsOf(player.user).drillFloor(1));
  // One find is drawn from the list, each entry with the same chance.
  const found = finds.length ? [finds[Math.floor(player.random.next() * finds.length)]] : [];
  const event = activitiesAt(player, player.now).find(({ info }) => info.type === ActivityType.hangUpActivity);
  const item = event?.info.dataList.item;
  // The chance is in percent: at 5, the random number must lie below 0.05.
  if (item && player.random.next() * 100 < rules.setting('event_chance')) found.push({ id: item, num: 1 });
  return found;
}
