import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc.js';
import { AppMain } from '../AppMain';
import { CharTool } from './CharTool';

dayjs.extend(utc);

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/**
 * The game's calendar in server time. A game day starts at the refresh hour of the server's clock, a game week on
 * Monday and a game month on the 1st, at that hour too.
 */
export class TimeTool {
  static getLastDayServerRefreshTime(): number {
    return startOfGameDay(AppMain.Invoke.userData.getServerTime());
  }

  static getNextDayServerRefreshTime(): number {
    return TimeTool.getLastDayServerRefreshTime() + day;
  }

  static getLastWeekServerRefreshTime(): number {
    return fromGameClock(startOfWeek(gameClock(AppMain.Invoke.userData.getServerTime())));
  }

  static getNextWeekServerRefreshTime(): number {
    return TimeTool.getLastWeekServerRefreshTime() + 7 * day;
  }

  static getLastMonthServerRefreshTime(): number {
    return fromGameClock(gameClock(AppMain.Invoke.userData.getServerTime()).startOf('month'));
  }

  static getNextMonthServerRefreshTime(): number {
    return fromGameClock(gameClock(AppMain.Invoke.userData.getServerTime()).startOf('month').add(1, 'month'));
  }

  /**
   * Game days from one time to a later one, counted from the start of the first one's game day: rounded down the index
   * of the later day (0 on the first), rounded up its number or the days left.
   */
  static getDayDifferenceByRefresh(earlier: number, later: number): number {
    return (later - startOfGameDay(earlier)) / day;
  }

  /** Whether a time falls in the current game day. */
  static isSameDayByRefresh(time: number): boolean {
    return startOfGameDay(time) === TimeTool.getLastDayServerRefreshTime();
  }

  static parseRemainingTime(ms: number): { day: number; hour: number; minute: number; second: number } {
    const left = Math.max(0, ms);
    return {
      day: Math.floor(left / day),
      hour: Math.floor((left % day) / hour),
      minute: Math.floor((left % hour) / minute),
      second: Math.floor((left % minute) / second),
    };
  }

  /** "01:01:01"; days count as hours. */
  static getStrHHmmss(ms: number): string {
    const left = TimeTool.parseRemainingTime(ms);
    return [left.day * 24 + left.hour, left.minute, left.second].map((part) => CharTool.pad(part, 2)).join(':');
  }

  /** Days left, the last one begun counting as a whole one. */
  static second2Day(seconds: number): number {
    return Math.max(0, Math.ceil((seconds * second) / day));
  }

  /** How long ago a time was (seconds since the epoch), as a language key and its parameter. */
  static passTime(seconds: number): [key: string, param: string] {
    const passed = AppMain.Invoke.userData.getServerTime() - seconds * second;
    if (passed >= day) return ['ui_daysAgo', String(Math.floor(passed / day))];
    if (passed >= hour) return ['ui_hoursAgo', String(Math.floor(passed / hour))];
    return ['ui_minutesAgo', String(Math.max(1, Math.floor(passed / minute)))];
  }
}

/** The server's clock set back by the refresh hour: its calendar days are the game days. */
function gameClock(time: number): Dayjs {
  return dayjs.utc(time + gameClockLead());
}

function fromGameClock(moment: Dayjs): number {
  return moment.valueOf() - gameClockLead();
}

function gameClockLead(): number {
  const { Config, userData } = AppMain.Invoke;
  const [refreshHour = 0] = Config.getRowAttr<number[] | null>('public', 'name', 'refreshTimeDelay', 'value') ?? [];
  return userData.getServerUtcOffset() * minute - refreshHour * hour;
}

function startOfGameDay(time: number): number {
  return fromGameClock(gameClock(time).startOf('day'));
}

function startOfWeek(moment: Dayjs): Dayjs {
  const sinceMonday = (moment.day() + 6) % 7;
  return moment.startOf('day').subtract(sinceMonday, 'day');
}
