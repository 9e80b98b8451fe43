import { baseStarOf, cast } from '../cast';
import { ALLOY, COMBAT_DATA, DIAMOND, FINE_ALLOY, GOLD, INTEL, OIL, PLAYER_EXP, RATION, TRADE_NOTE } from '../itemIds';
import { type ItemEntry, items, range, settings, tidy } from '../rows';

export const space_station_config = settings('name', 'value', {
  /** Seconds before production can be collected. */
  hook_reward_time: [60],
  /** A day's speed-ups, and how many more the privilege gives. */
  quicken_limit: [5],
  quicken_privilege: [3],
  /** Minutes of production in one speed-up. */
  quicken_minutes: [120],
  /** Of the items that the privilege raises, in percent. */
  privilege_speed: [10],
  /** In percent: of each star of the units in a facility, and of each unit that is in demand. */
  star_speed: [1],
  up_speed: [8],
  /** How often an hour brings an event's item besides, in percent. */
  event_chance: [40],
});

const speedUpPrices = [0, 50, 80, 100, 150, 200, 300];
const dearestSpeedUp = 400;

/** As many as the privilege and the highest VIP level allow in a day: any further one would be free. */
export const speed_handup_cost: { time: number; cost: ItemEntry[] }[] = range(1, 21).map((time) => {
  const price = speedUpPrices[time - 1] ?? dearestSpeedUp;
  return { time, cost: price ? items([DIAMOND, price]) : [] };
});

/** What production finds besides, once an hour, by the floors of the drill. */
export const inv_team: { virtual_drill_floor: [number, number]; reward_show: ItemEntry[] }[] = [
  { virtual_drill_floor: [0, 15], reward_show: items([ALLOY, 2], [OIL, 1]) },
  { virtual_drill_floor: [16, 40], reward_show: items([ALLOY, 4], [OIL, 2], [RATION, 1]) },
  { virtual_drill_floor: [41, 60], reward_show: items([ALLOY, 5], [OIL, 3], [RATION, 2]) },
  { virtual_drill_floor: [61, 999], reward_show: items([FINE_ALLOY, 1], [OIL, 3], [RATION, 2]) },
];

export interface StationLevelRow {
  level: number;
  /** What the station makes in an hour, before its facilities add to it. */
  hourly: ItemEntry[];
  /** After so many it is full, and production stops. */
  most_hours: number;
  /** Price of the next level; nothing at the top. */
  cost: ItemEntry[];
  /** The captain's level that the next one asks for. */
  limit_lev: number;
}

const topLevel = 30;

export const station_level: StationLevelRow[] = range(1, topLevel).map((level) => ({
  level,
  hourly: items(
    [PLAYER_EXP, 480 + level * 240],
    [GOLD, 4500 + level * 700],
    [COMBAT_DATA, 900 + level * 235],
    [TRADE_NOTE, 30 + level * 3],
    [INTEL, 4 + Math.floor(level / 6)],
  ),
  most_hours: 10 + level * 2,
  cost: level === topLevel ? [] : items([GOLD, tidy(8000 * level ** 1.5)], [TRADE_NOTE, 300 + level * 150]),
  limit_lev: level * 2 + 3,
}));

export interface FacilityRow {
  id: number;
  name: string;
  /** What it raises: one of the items that the station makes. */
  item: number;
  /** Units in demand: one each week, in turn. */
  up_units: number[];
  /** The task that leads on from each level. */
  tasks: number[];
}

export interface FacilityLevelRow {
  level: number;
  /** In percent: what the level adds to the output, and the most that units add to it. */
  speed: number;
  max_speed: number;
  /** Places for units. */
  places: number;
}

const names = ['hangup_sys1', 'hangup_sys2', 'hangup_sys3', 'hangup_sys4', 'hangup_sys5'];
const products = [COMBAT_DATA, GOLD, TRADE_NOTE, PLAYER_EXP, INTEL];
const goalsOfEach = 5;
const wanted = cast.filter(({ id }) => baseStarOf(id) >= 3).map(({ id }) => id);

export const station_facility: FacilityRow[] = names.map((name, index) => ({
  id: index + 1,
  name,
  item: products[index],
  up_units: wanted.filter((_, place) => place % names.length === index),
  tasks: range(1, goalsOfEach).map((level) => 750_000 + (index + 1) * 10 + level),
}));

export const station_facility_level: FacilityLevelRow[] = range(1, goalsOfEach + 1).map((level) => ({
  level,
  speed: (level - 1) * 10,
  max_speed: 20 + level * 10,
  places: level < 3 ? 2 : level < 5 ? 3 : 4,
}));
