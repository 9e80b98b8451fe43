import { sum } from 'es-toolkit';
import { UnlockManager } from '../data/UnlockManager';
import { AppMain } from '../foundation/AppMain';
import { PopupManager, PopupType } from '../foundation/PopupManager';
import { serverListHelper } from '../net/serverListHelper';

const ELITE_TOURNAMENT = 50;

/** Weekday (1 Monday to 7 Sunday), hour, minute, second of a match. */
type MatchDay = [weekday: number, hour: number, minute: number, second: number];

/** The stage of the bracket: 256 selection, 64, 8, 4 semi-final, 2 final, 0 outside any match. */
export type EliteMatchStage = 0 | 2 | 4 | 8 | 64 | 256;

/** When the elite tournament is played. */
export class pvpEliteHelper {
  static isOpen(): boolean {
    const firstDay = setting('pveElite_serverDay');
    return UnlockManager.getInstance().isUnlockByCfgId(ELITE_TOURNAMENT) && firstDay > 0 && serverDay() > firstDay;
  }

  static getAcitvityTimes(): MatchDay[] {
    const firstDay = setting('pveElite_serverDay');
    if (!firstDay || serverDay() <= firstDay) return [];
    const isCross = serverDay() > setting('pveElite_serverDay_cross');
    return settings<MatchDay>(isCross ? 'pveElite_dayTime_cross' : 'pveElite_dayTime');
  }

  /** The stage of the match that runs now. */
  static getMatchProgressByCfg(): EliteMatchStage {
    if (!pvpEliteHelper.isOpen()) return 0;
    const [selection, top64, finals] = ['pveElite_data1_2', 'pveElite_data2_2', 'pveElite_data3_2'].map(setting);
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
    if (!UnlockManager.getInstance().isUnlockByCfgId(ELITE_TOURNAMENT)) return;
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
  const phases = ['pveElite_readyTime', 'pveElite_adjustTime', 'pveElite_battleTime', 'pveElite_accountsTime'];
  return (sum(phases.map(setting)) || 30) * 1000;
}

function serverDay(): number {
  return serverListHelper.getOpenServerDay(AppMain.Invoke.userData.getGameId());
}

function settings<T>(id: string): T[] {
  return AppMain.Invoke.Config.getRowAttr<T[] | null>('pveEliteConfig', 'id', id, 'value') ?? [];
}

function setting(id: string): number {
  return settings<number>(id)[0] ?? 0;
}
