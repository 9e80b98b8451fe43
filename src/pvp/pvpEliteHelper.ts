import { sum } from 'es-toolkit';
import { Feature } from '../data/Feature';
import { UnlockManager } from '../data/UnlockManager';
import { AppMain } from '../foundation/AppMain';
import { PopupManager, PopupType } from '../foundation/PopupManager';
import { serverListHelper } from '../net/serverListHelper';

/** Settings: how many matches each part of the tournament has, and how long the parts of a match last. */
const matches = ['pveElite_data1_2', 'pveElite_data2_2', 'pveElite_data3_2'] as const;
const phases = ['pveElite_readyTime', 'pveElite_adjustTime', 'pveElite_battleTime', 'pveElite_accountsTime'] as const;

/** Weekday (1 Monday to 7 Sunday), hour, minute, second of a match. */
type MatchDay = [weekday: number, hour: number, minute: number, second: number];

/** The stage of the bracket: 256 selection, 64, 8, 4 semi-final, 2 final, 0 outside any match. */
export type EliteMatchStage = 0 | 2 | 4 | 8 | 64 | 256;

/** When the elite tournament is played. */
export class pvpEliteHelper {
  static isOpen(): boolean {
    const firstDay = setting('pveElite_serverDay');
    return (
      UnlockManager.getInstance().isUnlockByCfgId(Feature.eliteTournament) && firstDay > 0 && serverDay() > firstDay
    );
  }

  static getAcitvityTimes(): MatchDay[] {
    const firstDay = setting('pveElite_serverDay');
    if (!firstDay || serverDay() <= firstDay) return [];
    const isCross = serverDay() > setting('pveElite_serverDay_cross');
    const days = isCross ? 'pveElite_dayTime_cross' : 'pveElite_dayTime';
    return AppMain.Invoke.Config.getRowAttr('pveEliteConfig', 'id', days, 'value') ?? [];
  }

  /** The stage of the match that runs now. */
  static getMatchProgressByCfg(): EliteMatchStage {
    if (!pvpEliteHelper.isOpen()) return 0;
    const [selection, top64, finals] = matches.map(setting);
    const round = roundTime();
    const length = round * (selection + top64 + finals || 12) + 3000;
    const now = AppMain.Invoke.userData.getServerTime();
    const start = pvpEliteHelper
      .getAcitvityTimes()
      .map(startThisWeek)
      .find((time) => time < now && now < time + length);
    if (start === undefined) return 0;
    const rounds = (now - start) / round;
    if (rounds <= selection) return 256;
    if (rounds <= selection + top64) return 64;
    if (rounds <= selection + top64 + 1) return 8;
    return rounds <= selection + top64 + 2 ? 4 : 2;
  }

  /** On the day of a match, before it begins, offers its preview. */
  static checkLoginTip(): void {
    if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.eliteTournament)) return;
    const { userData, Loader } = AppMain.Invoke;
    const today = userData.getServerMoment().isoWeekday();
    const match = pvpEliteHelper.getAcitvityTimes().find(([weekday]) => weekday === today);
    if (!match || userData.getServerTime() >= startThisWeek(match)) return;
    PopupManager.getInstance().addPopupList(PopupType.eliteTips, (onDone) =>
      Loader.loadPrefab('mainScene/prefabs/pvpElite/pvpElitePreview', 'Canvas', onDone),
    );
  }
}

function startThisWeek([weekday, hour = 0, minute = 0, second = 0]: MatchDay): number {
  const day = AppMain.Invoke.userData.getServerMoment().startOf('day').isoWeekday(weekday);
  return day.hour(hour).minute(minute).second(second).valueOf();
}

/** One round in ms, from its preparation to its settlement. */
function roundTime(): number {
  return (sum(phases.map(setting)) || 30) * 1000;
}

function serverDay(): number {
  return serverListHelper.getOpenServerDay(AppMain.Invoke.userData.getGameId());
}

function setting(id: 'pveElite_serverDay' | 'pveElite_serverDay_cross' | (typeof matches | typeof phases)[number]) {
  return AppMain.Invoke.Config.getRowAttr('pveEliteConfig', 'id', id, 'value')?.[0] ?? 0;
}
