import { clamp, sumBy } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { VipRight, vipRight } from '../../data/vipRight';
import { numberIn, numberOf, rowsOf, settingsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { RowOf } from '../../foundation/config/tableTypes';
import { day, hour, minute } from '../../foundation/tools/Calendar';
import type { ItemEntry } from '../../net/protocol';

/** One of the places of the station where units help. */
interface Facility {
  level?: number;
  /** Units by place; an empty place has none. */
  heroIds?: (string | null)[];
}

/** The workshop's part of the player record. */
export interface WorkShopInfo {
  /** When production began: at the last collection. 0 while nothing was ever made. */
  receiveTime?: number;
  /** The station's level. */
  level?: number;
  /** Speed-ups of the day `numDay`. */
  num?: number;
  numDay?: number;
  /** Collections so far. */
  collected?: number;
  facilities?: Record<string, Facility>;
  /** Rates change while production runs: what was made until `storedTime`, by item, in parts too. */
  stored?: Record<string, number>;
  storedTime?: number;
}

/** What production depends on beside the workshop itself. */
export interface Station {
  info: WorkShopInfo;
  now: number;
  /** Begin of the game day. */
  day: number;
  /** Begin of the game week: each has units of its own in demand. */
  week: number;
  /** When the privilege ends. */
  privilegeTime: number;
  vip: number;
  unitOf(idAlias: string): { id: number; star: number } | undefined;
}

const raisedByPrivilege = [Currency.gold, Currency.combatData];
const week = 7 * day;

/** What the station makes, for the client and the server alike. */
export class WorkshopRules {
  constructor(private readonly tables: Tables) {}

  /** The first value of one of the station's settings. */
  setting(name: RowOf<'space_station_config'>['name']): number {
    return settingsOf(this.tables, 'space_station_config')[name][0];
  }

  level(level: number): TableRow<'station_level'> | null {
    return this.tables.get('station_level')?.getRowFromColName('level', level) ?? null;
  }

  facility(id: number): TableRow<'station_facility'> | null {
    return this.tables.get('station_facility')?.getRowFromColName('id', id) ?? null;
  }

  /** The task that leads a facility on from a level; none at the top. */
  goal(facility: number, level: number): number | undefined {
    return this.facility(facility)?.tasks[level - 1];
  }

  facilityLevel(level: number): TableRow<'station_facility_level'> | null {
    return this.tables.get('station_facility_level')?.getRowFromColName('level', level) ?? null;
  }

  /** Until production stops, in ms; the store grows with the station. */
  mostTime({ level = 1 }: WorkShopInfo): number {
    return numberIn(this.level(level), 'most_hours') * hour;
  }

  /** For how long production has run, in ms. */
  idleTime({ info, now }: Station): number {
    return info.receiveTime ? clamp(now - info.receiveTime, 0, this.mostTime(info)) : 0;
  }

  quickenLimit(station: Station): number {
    const ofPrivilege = hasPrivilege(station) ? this.setting('quicken_privilege') : 0;
    return this.setting('quicken_limit') + ofPrivilege + vipRight(this.tables, station.vip, VipRight.speedUps);
  }

  /** Speed-ups taken today. */
  quickened({ info: { num = 0, numDay }, day }: Station): number {
    return numDay === day ? num : 0;
  }

  /** The price of the day's next speed-up; nothing when it is free. */
  quickenPrice(station: Station): ItemEntry[] {
    const [row] = rowsOf(this.tables, 'speed_handup_cost', 'time', this.quickened(station) + 1);
    return (row?.cost ?? []).slice(0, 1);
  }

  /** What production may find besides, once an hour, by the floor reached in the drill. */
  finds(floor: number): ItemEntry[] {
    const row = rowsOf(this.tables, 'inv_team').find((one) => {
      const [lowest, highest] = one.virtual_drill_floor;
      return floor >= lowest && floor <= highest;
    });
    return row?.reward_show ?? [];
  }

  /** The unit in demand in a facility this week. */
  wantedUnit(facility: number, station: Station): number {
    const units = this.facility(facility)?.up_units ?? [];
    return units[Math.floor(station.week / week) % units.length] ?? 0;
  }

  /** What units add to a facility, in percent, and the most that they can. */
  crewBonus(facility: number, station: Station, crew = station.info.facilities?.[facility]?.heroIds ?? []) {
    const { level = 1 } = station.info.facilities?.[facility] ?? {};
    const most = numberIn(this.facilityLevel(level), 'max_speed');
    const wanted = this.wantedUnit(facility, station);
    const units = crew.flatMap((idAlias) => (idAlias && station.unitOf(idAlias)) || []);
    const stars = sumBy(units, ({ star }) => star);
    const ofStars = Math.min(most, stars * this.setting('star_speed'));
    const ofWanted = units.filter(({ id }) => id === wanted).length * this.setting('up_speed');
    return { stars, most, bonus: ofStars + ofWanted };
  }

  /** A minute's production, item by item. */
  speeds(station: Station): ItemEntry[] {
    const { info } = station;
    const hourly = this.level(info.level ?? 1)?.hourly ?? [];
    return hourly.map(({ id, num }) => {
      const facility = this.facilityOf(id);
      const level = info.facilities?.[facility]?.level ?? 1;
      const ofLevel = numberIn(this.facilityLevel(level), 'speed');
      const percent = 100 + ofLevel + this.crewBonus(facility, station).bonus;
      const privilege = hasPrivilege(station) && raisedByPrivilege.includes(id) ? this.setting('privilege_speed') : 0;
      const ofVip = id === Currency.gold ? vipRight(this.tables, station.vip, VipRight.workshopGold) : 0;
      return { id, num: tidy((num * percent * (100 + privilege + ofVip)) / 600_000) };
    });
  }

  /** Everything made since the last collection, in parts of items too. */
  made(station: Station): ItemEntry[] {
    const { receiveTime = 0, stored = {}, storedTime = receiveTime } = station.info;
    if (!receiveTime) return [];
    const until = Math.min(station.now, receiveTime + this.mostTime(station.info));
    // Each hour counts at the rates that it had: other units are in demand from Monday on, and privileges end.
    const turns = [station.week, station.privilegeTime].filter((time) => time > storedTime && time < until);
    const starts = [storedTime, ...turns.sort((a, b) => a - b)];
    const made = { ...stored };
    for (const [index, from] of starts.entries()) {
      const minutes = Math.max(0, (starts[index + 1] ?? until) - from) / minute;
      const then = { ...station, now: from, week: from < station.week ? station.week - week : station.week };
      for (const { id, num } of this.speeds(then)) made[id] = (made[id] ?? 0) + num * minutes;
    }
    return this.speeds(station).map(({ id }) => ({ id, num: made[id] }));
  }

  private facilityOf(item: number): number {
    return numberOf(this.tables, 'station_facility', 'item', item, 'id');
  }
}

const hasPrivilege = ({ privilegeTime, now }: Station) => privilegeTime > now;

const tidy = (num: number) => Math.round(num * 100) / 100;

/** As screens write a rate: only small ones to the hundredth. */
export const perMinute = (num: number) => `${num >= 10 ? Math.round(num * 10) / 10 : num}/m`;

/** Only whole items can be collected. */
export const wholeItems = (items: ItemEntry[]): ItemEntry[] =>
  items.map(({ id, num }) => ({ id, num: Math.floor(num + 1e-6) })).filter(({ num }) => num > 0);
