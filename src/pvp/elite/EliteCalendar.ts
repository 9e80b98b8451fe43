import { sum } from 'es-toolkit';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import type { Line } from '../../home/items/rewards/claimRow';
import { serverListHelper } from '../../net/serverListHelper';

/** Settings: how many rounds each part of the tournament has, and how long the phases of a round last. */
const parts = ['pveElite_data1_2', 'pveElite_data2_2', 'pveElite_data3_2'] as const;
const phases = ['pveElite_readyTime', 'pveElite_adjustTime', 'pveElite_battleTime', 'pveElite_accountsTime'] as const;
const [usualRound, usualCount, rest] = [30, 12, 3000];
const daysOfWeek = 7;

/** Weekday (1 Monday to 7 Sunday), hour, minute, second of a tournament. */
type MatchDay = [weekday: number, hour: number, minute: number, second: number];

/** The stage of the bracket: 256 selection, 64, 8, 4 semi-final, 2 final, 0 outside any tournament. */
export type EliteMatchStage = 0 | 2 | 4 | 8 | 64 | 256;

export const stageNames: Record<Exclude<EliteMatchStage, 0>, Line> = {
  256: ['5_pvpElite24'],
  64: ['5_pvpElite702', ['64']],
  8: ['5_pvpElite702', ['8']],
  4: ['5_pvpElite705'],
  2: ['5_pvpElite703'],
};

/** When the elite tournament is played, by the tables and the server's clock. */
export class EliteCalendar {
  static isUnlock(): boolean {
    return UnlockManager.getInstance().isUnlockByCfgId(Feature.eliteTournament);
  }

  static isOpen(): boolean {
    const firstDay = setting('pveElite_serverDay');
    return EliteCalendar.isUnlock() && firstDay > 0 && serverListHelper.getOpenServerDay() > firstDay;
  }

  /** It opens when the server is older than that. */
  static getOpenServerDayOpenElite(): number {
    return setting('pveElite_serverDay');
  }

  static isCross(): boolean {
    const firstDay = setting('pveElite_serverDay_cross');
    return firstDay > 0 && serverListHelper.getOpenServerDay() > firstDay;
  }

  static getAcitvityTimes(): MatchDay[] {
    const firstDay = setting('pveElite_serverDay');
    if (!firstDay || serverListHelper.getOpenServerDay() <= firstDay) return [];
    const isCross = serverListHelper.getOpenServerDay() > setting('pveElite_serverDay_cross');
    const days = isCross ? 'pveElite_dayTime_cross' : 'pveElite_dayTime';
    return settings()[days];
  }

  /** With an offset: whether a tournament was so many days ago. */
  static isAcitvityDay(offset = 0): boolean {
    const today = AppMain.Invoke.userData.getServerMoment().isoWeekday();
    return EliteCalendar.getAcitvityTimes().some(([weekday]) => wrapped(weekday + offset) === today);
  }

  static getMatchTime(): number {
    return roundTime() * (sum(parts.map(setting)) || usualCount) + rest;
  }

  static isAcitvityTime(): boolean {
    return EliteCalendar.isUnlock() && currentStart() !== undefined;
  }

  /** The stage of the tournament that runs now. */
  static getMatchProgressByCfg(): EliteMatchStage {
    if (!EliteCalendar.isOpen()) return 0;
    const start = currentStart();
    if (start === undefined) return 0;
    const [selection, top64] = parts.map(setting);
    const rounds = (AppMain.Invoke.userData.getServerTime() - start) / roundTime();
    if (rounds <= selection) return 256;
    if (rounds <= selection + top64) return 64;
    if (rounds <= selection + top64 + 1) return 8;
    return rounds <= selection + top64 + 2 ? 4 : 2;
  }

  /** Today's tournament. */
  static getAcitvityDayStartEndTime(): { time0: number; time1: number } | null {
    if (!EliteCalendar.isOpen()) return null;
    const today = AppMain.Invoke.userData.getServerMoment().isoWeekday();
    const match = EliteCalendar.getAcitvityTimes().find(([weekday]) => weekday === today);
    if (!match) return null;
    const time0 = startThisWeek(match);
    return { time0, time1: time0 + EliteCalendar.getMatchTime() };
  }

  static getAcitvityDayStartTime(): number | null {
    return EliteCalendar.getAcitvityDayStartEndTime()?.time0 ?? null;
  }

  static getAcitvityDayEndTime(): number | null {
    return EliteCalendar.getAcitvityDayStartEndTime()?.time1 ?? null;
  }

  /** From the end of a tournament to the midnight before the next one's day, as long as that lasts. */
  static getMatchEndToNextAcitvityDay(): { lastMatchEndTime: number; nextDayStartTime: number } | null {
    const times = EliteCalendar.getAcitvityTimes();
    if (!EliteCalendar.isOpen() || !times.length) return null;
    const now = AppMain.Invoke.userData.getServerTime();
    const shifted = ([weekday, ...time]: MatchDay, days: number): MatchDay => [weekday + days, ...time];
    const all = [shifted(times.at(-1)!, -daysOfWeek), ...times, shifted(times[0], daysOfWeek)];
    for (const [index, next] of all.slice(1).entries()) {
      const lastMatchEndTime = startThisWeek(all[index]) + EliteCalendar.getMatchTime();
      const nextDayStartTime = startThisWeek([next[0], 0, 0, 0]);
      if (lastMatchEndTime < now && now < nextDayStartTime) return { lastMatchEndTime, nextDayStartTime };
    }
    return null;
  }

  /** A round as the server numbers it: 1 selection, 2 the top 64, 3 the finals; without a state no tournament runs. */
  static getScheduleNameI18n(state: number | null | undefined, round?: number, wave = 1): Line {
    if (state === null || state === undefined || state === -1) return ['5_pvpElite700'];
    if (round === 1) return ['5_pvpElite701', [wave]];
    if (round === 2) return stageNames[64];
    if (round === 3) return wave === 2 ? stageNames[4] : wave === 3 ? stageNames[2] : stageNames[8];
    return ['5_pvpElite700'];
  }
}

const wrapped = (weekday: number) => ((((weekday - 1) % daysOfWeek) + daysOfWeek) % daysOfWeek) + 1;

function startThisWeek([weekday, hour = 0, minute = 0, second = 0]: MatchDay): number {
  const monday = AppMain.Invoke.userData.getServerMoment().startOf('day').isoWeekday(1);
  return monday
    .add(weekday - 1, 'day')
    .hour(hour)
    .minute(minute)
    .second(second)
    .valueOf();
}

function currentStart(): number | undefined {
  const now = AppMain.Invoke.userData.getServerTime();
  const length = EliteCalendar.getMatchTime();
  return EliteCalendar.getAcitvityTimes()
    .map(startThisWeek)
    .find((time) => time < now && now < time + length);
}

/** One round in ms, from its drawing to its settlement. */
function roundTime(): number {
  return (sum(phases.map(setting)) || usualRound) * 1000;
}

type Setting =
  | 'pveElite_serverDay'
  | 'pveElite_serverDay_cross'
  | 'pveElite_enrollRank'
  | 'pveElite_enrollRank_cross'
  | (typeof parts | typeof phases)[number];

const settings = () => settingsOf(AppMain.Invoke.Config, 'pveEliteConfig');
const setting = (id: Setting): number => settings()[id][0];

/** How many places of the points race take part. */
export const placesToEnter = (): number =>
  setting(EliteCalendar.isCross() ? 'pveElite_enrollRank_cross' : 'pveElite_enrollRank');
