import { taskData } from '../../activity/tasks/taskData';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { PopupManager, PopupType } from '../../foundation/PopupManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { EliteCalendar } from './EliteCalendar';

const folder = 'mainScene/prefabs/pvpElite/';
const screen = `${folder}pvpElite`;
const tickTime = 4000;
const lastMinute = 60_000;

/** The elite tournament: its calendar, and what waits in it. */
export class pvpEliteHelper extends EliteCalendar {
  private static ticking: ReturnType<typeof setInterval> | undefined;

  static taskIds(): number[] {
    return AppMain.Invoke.Config.getRowAttr('pveEliteConfig', 'id', 'pveElite_task', 'value') ?? [];
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.pvpEliteMatch, () => (pvpEliteHelper.isAcitvityTime() ? 1 : 0));
    ReminderProxy.registerCommand(Kind.pvpEliteTask, () => {
      const waits = (id: number) => taskData.getInstance().isEnableReceiveByTaskId(id);
      return pvpEliteHelper.isOpen() && pvpEliteHelper.taskIds().some(waits) ? 1 : 0;
    });
    Event.on(EventKeyEnum.notify_updateTaskProgress, () => ReminderProxy.changeValue(Kind.pvpEliteTask));
    pvpEliteHelper.ticking ??= setInterval(() => {
      ReminderProxy.changeValue(Kind.pvpEliteMatch);
      pvpEliteHelper.checkStartTip();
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
    if (isFirstToday('_pvpElitePreview')) offer('pvpElitePreview');
  }

  /** While it runs, as long as there is something left to see. */
  static checkStartTip(): void {
    const today = pvpEliteHelper.isUnlock() ? pvpEliteHelper.getAcitvityDayStartEndTime() : null;
    if (!today || isScreenOpen()) return;
    const now = AppMain.Invoke.userData.getServerTime();
    if (today.time0 >= now || now >= today.time1 - lastMinute) return;
    if (isFirstToday('_pvpEliteStart')) offer('pvpEliteStart');
  }
}

const isScreenOpen = () => Boolean(AppMain.Invoke.Loader.findPrefabNode(screen));

const keyOf = (suffix: string) => `user_${AppMain.Invoke.userData.getUserInfo().userId}${suffix}`;

function isFirstToday(suffix: string): boolean {
  const today = AppMain.Invoke.userData.getServerMoment();
  const date = [today.year(), today.month(), today.date()].join('.');
  if (StorageEx.getString(keyOf(suffix)) === date) return false;
  StorageEx.set(keyOf(suffix), date);
  return true;
}

function offer(popup: string): void {
  PopupManager.getInstance().addPopupList(PopupType.eliteTips, (onDone) =>
    AppMain.Invoke.Loader.loadPrefab(folder + popup, 'Canvas', onDone),
  );
}
