/*
 * Drives the reminders and popups of the tournament, on top of what it inherits from EliteStands.
 * A single interval, set up by registerReminder, refreshes the match reminder every four seconds
 * and checks whether the start or end popup is due; the preview is checked through checkLoginTip.
 * What was already offered is kept in StorageEx under keys of the user, and offer hands the popups
 * to the PopupManager.
 */
import { taskData } from '../../activity/tasks/taskData';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { PopupManager, PopupType } from '../../foundation/PopupManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import type { DataThor } from '../../foundation/ui/DataThor';
import type { RankListResult } from '../../rank/records';
import { EliteStands } from './EliteStands';

const folder = 'mainScene/prefabs/pvpElite/';
const screen = `${folder}pvpElite`;
const tickTime = 4000;
const lastMinute = 60_000;

/** The elite tournament: its calendar, and what waits in it. */
export class pvpEliteHelper extends EliteStands {
  private static ticking: ReturnType<typeof setInterval> | undefined;

  static taskIds(): number[] {
    return settingsOf(AppMain.Invoke.Config, 'pveEliteConfig').pveElite_task;
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.pvpEliteMatch, () => (pvpEliteHelper.isAcitvityTime() ? 1 : 0));
    ReminderProxy.registerCommand(Kind.pvpEliteTask, () => {
      const waits = (id: number) => taskData.getInstance().isEnableReceiveByTaskId(id);
      return pvpEliteHelper.isOpen() && pvpEliteHelper.taskIds().some(waits) ? 1 : 0;
    });
    // Keeps an interval that already runs, so a second call doesn't double the ticking.
    pvpEliteHelper.ticking ??= setInterval(() => {
      ReminderProxy.changeValue(Kind.pvpEliteMatch);
      pvpEliteHelper.checkStartTip();
      pvpEliteHelper.checkEndTip();
    }, tickTime);
  }

  // ---- popups, each offered once for its occasion

  static checkLoginTip(): void {
    pvpEliteHelper.checkPreviewTip();
  }

  /** On the day of a tournament, before it begins. */
  static checkPreviewTip(): void {
    if (!pvpEliteHelper.isUnlock()) return;
    const start = pvpEliteHelper.getAcitvityDayStartTime();
    if (start === null || AppMain.Invoke.userData.getServerTime() >= start) return;
    // Asking isFirstToday also marks the day, so it comes after the other conditions; earlier, it
    // would use up the day's popup without showing it.
    if (isFirstToday('_pvpElitePreview')) offer('pvpElitePreview');
  }

  /** While it runs, as long as there is something left to see. */
  static checkStartTip(): void {
    const today = pvpEliteHelper.isUnlock() ? pvpEliteHelper.getAcitvityDayStartEndTime() : null;
    if (!today || isScreenOpen()) return;
    const now = AppMain.Invoke.userData.getServerTime();
    // Both ends are left out: a tournament from 0 to 363 000 is offered from 1 to 302 999, as the
    // last minute no longer counts.
    if (today.time0 >= now || now >= today.time1 - lastMinute) return;
    if (isFirstToday('_pvpEliteStart')) offer('pvpEliteStart');
  }

  /** The best three, once between the end of a tournament and the day of the next. */
  static checkEndTip(): void {
    // While the screen is open nothing is stored, so the popup can still come once it is closed,
    // if the pause lasts.
    const pause = pvpEliteHelper.isUnlock() && !isScreenOpen() && pvpEliteHelper.getMatchEndToNextAcitvityDay();
    if (!pause) return;
    const key = keyOf('_pvpEliteRank123');
    const decided = Number(StorageEx.getString(key));
    // The stored time tells when this was last decided. In a pause from 1000 to 5000, a stored
    // 3000 ends the check, while 800 belongs to an earlier one and lets it go on.
    if (pause.lastMatchEndTime < decided && decided < pause.nextDayStartTime) return;
    // Stored before the request, so the next tick doesn't ask again while the answer is under way.
    // An empty rank list uses up the pause as well.
    StorageEx.set(key, String(AppMain.Invoke.userData.getServerTime()));
    pvpEliteHelper.requestRank123(({ result }) => {
      if (result?.rankList.length) offer('pvpEliteRank123', result);
    });
  }
}

const isScreenOpen = () => AppMain.Invoke.Loader.isOpenPrefab(screen);

/**
 * The id keeps the marks of different users apart: user 5 and '_pvpEliteStart' give
 * user_5_pvpEliteStart.
 */
export const keyOf = (suffix: string) => `user_${AppMain.Invoke.userData.getUserInfo().userId}${suffix}`;

function isFirstToday(suffix: string): boolean {
  const today = AppMain.Invoke.userData.getServerMoment();
  // The day is the server's. Since month() counts from zero, 5 January 2030 is stored as 2030.0.5,
  // which does for comparing.
  const date = [today.year(), today.month(), today.date()].join('.');
  if (StorageEx.getString(keyOf(suffix)) === date) return false;
  StorageEx.set(keyOf(suffix), date);
  return true;
}

/**
 * The popup's name serves as prefab and as component name, so the two must agree. Data is set
 * before onDone gets the node, so the queue receives a popup that already has it.
 */
function offer(popup: string, data?: RankListResult): void {
  PopupManager.getInstance().addPopupList(PopupType.eliteTips, (onDone) =>
    AppMain.Invoke.Loader.loadPrefab(folder + popup, 'Canvas', (node) => {
      if (data) node.getComponent<DataThor<RankListResult>>(popup)?.setData(data);
      onDone(node);
    }),
  );
}
