import { sortBy } from 'es-toolkit';
import type { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import type { Component } from '../engine/node/Component';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { askServer, type Heard } from '../net/askServer';
import type { ActivityInfo } from '../net/protocol';
import { serverListHelper } from '../net/serverListHelper';
import { ActivityRequests } from './ActivityRequests';
import { ActivityTag, ActivityType, typesWithoutTab, unlockOfTag, unlockOfType } from './activities';
import type { activityKinds } from './activityKinds';
import type { Claims } from './Claims';
import { Fixed_activityData } from './fixedActivities';
import { isTodayNotOpen, saveLastOpenTime } from './openedToday';

const eventsScreen = 'mainScene/prefabs/ActivityPrefab/limitTimeActivities/limitTimeActivities';
type EventsScreen = Component & { setData(type: number, activityId: number): void };
/** In ms: a new activity isn't missed because it begins a moment later by the device's clock. */
const clocksMayDiffer = 2000;

/** The activities that the server runs, and which of them the player can see now. */
export class ActivityHelper extends ActivityRequests {
  /** They know every event's own state; the session brings them. */
  static kinds: typeof activityKinds = {};
  static readonly Fixed_activityData = Fixed_activityData;
  private static activityList: ActivityInfo[] = [];

  // ---- the list

  /** Ends with the answer; the callback runs only when there is a new list. */
  static requestAllActivity(callback?: Heard<'game.activityHandler.getActivityList'>): Promise<void> {
    return new Promise((resolve) => {
      const take: typeof callback = (reply) => {
        ActivityHelper.ChangeActivityList(reply.result);
        callback?.(reply);
        resolve();
      };
      askServer('game.activityHandler.getActivityList', {}, take, () => resolve(), true);
    });
  }

  /** With a new day other activities begin. */
  static renewList(): void {
    const ask = () => ActivityHelper.requestAllActivity(() => Event.emit(EventKeyEnum.unlock_cfgids));
    setTimeout(ask, clocksMayDiffer);
  }

  static ChangeActivityList({ activityList }: { activityList: ActivityInfo[] }): void {
    ActivityHelper.activityList = [...activityList, ...Object.values(Fixed_activityData)];
    for (const kind of Object.values(ActivityHelper.kinds)) kind?.load?.();
    ActivityHelper.changeRedValue();
  }

  // ---- lists

  static getActivitList(): ActivityInfo[] {
    return ActivityHelper.activityList;
  }

  static getActivityInfoById(activityId: number): ActivityInfo | undefined {
    return ActivityHelper.activityList.find((activity) => activity.activityId === Number(activityId));
  }

  static getActivitysInfoByType(type: number): ActivityInfo[] {
    return ActivityHelper.activityList.filter((activity) => activity.type === type);
  }

  /** Those that run now. */
  static getEnableActivitysInfoByType(type: number): ActivityInfo[] {
    return ActivityHelper.getActivitysInfoByType(type).filter(ActivityHelper.isValidTimeByActivityInfo);
  }

  /** One that a screen shows comes first. */
  static getActivityInfoByType(type: number): ActivityInfo | null {
    const shown = [ActivityTag.limitTimeActivity, ActivityTag.wonderfulActivity].flatMap(
      ActivityHelper.getActivityListByTag,
    );
    return [...shown, ...ActivityHelper.activityList].find((activity) => activity.type === type) ?? null;
  }

  /** What one of the activity screens lists, in its order. */
  static getActivityListByTag(tag: ActivityTag): ActivityInfo[] {
    const tagged = ActivityHelper.activityList.filter((activity) => activity.tag === tag);
    if (tag === ActivityTag.mainEntrance) return tagged;
    const shown = tagged.filter(
      (activity) =>
        ActivityHelper.isValidTimeByActivityInfo(activity) &&
        !typesWithoutTab.includes(activity.type) &&
        UnlockManager.getInstance().isUnlockByCfgId(unlockOfType[activity.type] ?? 0) &&
        (ActivityHelper.kinds[activity.type]?.isOpen?.() ?? true),
    );
    return sortBy(shown, ['btnSort', 'createTime']);
  }

  /** Without the login gifts whose rewards are all claimed. */
  static getLimitTimeActivityList(): ActivityInfo[] {
    return ActivityHelper.getActivityListByTag(ActivityTag.limitTimeActivity).filter(
      ({ type, activityId, dataList }) => {
        const rewards = dataList.sevenDay?.length;
        const state = ActivityHelper.getActivityData(type, activityId);
        return type !== ActivityType.sevenActivity || !rewards || !state || (state.exchangeArr?.length ?? 0) < rewards;
      },
    );
  }

  static getLimitTimeActivityListByType(type: ActivityType): ActivityInfo | undefined {
    return ActivityHelper.getLimitTimeActivityList().find((activity) => activity.type === type);
  }

  static getSevenDayActivity(): ActivityInfo | undefined {
    return ActivityHelper.getActivityListByTag(ActivityTag.sevenDayActivity)[0];
  }

  /** The first running activity of a type that the filter accepts. */
  static getEnableActivityByType(
    type: ActivityType,
    filter: (activity: ActivityInfo) => boolean = () => true,
  ): ActivityInfo | undefined {
    return ActivityHelper.getEnableActivitysInfoByType(type).find(filter);
  }

  static getLimitBuildActivity(): ActivityInfo | undefined {
    return ActivityHelper.getActivitysInfoByType(ActivityType.limitBuild).find(isPoolOpen);
  }

  static getWishBuildActivity(): ActivityInfo | undefined {
    return ActivityHelper.getActivitysInfoByType(ActivityType.wishBuild).find(isPoolOpen);
  }

  static getLimitHangUpActivity(): ActivityInfo | undefined {
    return ActivityHelper.getEnableActivityByType(ActivityType.hangUpActivity);
  }

  static getNameByActivityType(type: ActivityType): string {
    return ActivityHelper.getLimitTimeActivityListByType(type)?.name ?? '';
  }

  // ---- one activity

  static getActivityStartTime(activityId: number): number[] | 0 {
    return ActivityHelper.getActivityInfoById(activityId)?.startTime ?? 0;
  }

  static getActivityEndTime(activityId: number): number[] | 0 {
    return ActivityHelper.getActivityInfoById(activityId)?.endTime ?? 0;
  }

  static getActivityType(activityId: number): number {
    return ActivityHelper.getActivityInfoById(activityId)?.type ?? 0;
  }

  /** The player's state in an activity, out of the player record. */
  static getActivityData<State extends object = Claims>(type: number, activityId: number): State | null {
    const states = AppMain.Invoke.userData.getUserInfo().activityData as Record<string, State> | undefined;
    return states?.[stateKey(type, activityId)] ?? null;
  }

  static setActivityData(type: number, activityId: number, state: object): void {
    ActivityHelper.keepState(stateKey(type, activityId), state);
  }

  static isValidTimeByActivityId(activityId: number): boolean {
    return ActivityHelper.isValidTimeByActivityInfo(ActivityHelper.getActivityInfoById(activityId));
  }

  /** Whether it runs now and the server is old enough; the end itself counts as ended. */
  static isValidTimeByActivityInfo(activity: ActivityInfo | undefined): boolean {
    if (!activity) return false;
    const { userData } = AppMain.Invoke;
    const now = userData.getServerTime();
    const { startTime, endTime, limitTime } = activity;
    if (startTime?.length && now < userData.getActivityTime(startTime)) return false;
    if (endTime?.length && now >= userData.getActivityTime(endTime)) return false;
    return !limitTime || serverListHelper.getOpenServerDay() >= limitTime;
  }

  /** When it will be over; 0 for one that goes on. */
  static endOf({ endTime, isFixedActivity }: ActivityInfo): number {
    return endTime?.length && !isFixedActivity ? AppMain.Invoke.userData.getActivityTime(endTime) : 0;
  }

  /** Whether the screen that shows it has opened to the player; true for an activity that nobody knows. */
  static isUnlockTagByActivityId(activityId: number): boolean {
    const unlock = unlockOfTag[ActivityHelper.getActivityInfoById(activityId)?.tag ?? 0];
    return !unlock || UnlockManager.getInstance().isUnlockByCfgId(unlock);
  }

  /** Opens the activity's tab on the screen of limited events, if it still runs; `done` comes in any case. */
  static openUIByActivityId(activityId: number, done: () => void = () => {}): void {
    const activity = ActivityHelper.getActivityInfoById(activityId);
    const isShown =
      activity?.tag === ActivityTag.limitTimeActivity && ActivityHelper.isValidTimeByActivityInfo(activity);
    if (!isShown) return done();
    const show = (node: Node) => {
      node.getComponent<EventsScreen>('limitTimeActivities')?.setData(activity.type, activity.activityId);
      done();
    };
    AppMain.Invoke.Loader.loadPrefab(eventsScreen, 'TopFullScreen', show, done);
  }

  static readonly saveLastOpenTime = saveLastOpenTime;
  static readonly isTodayNotOpen = isTodayNotOpen;

  /** The player looks at an activity whose dot may only say that there is something to see today. */
  static markSeen({ type, activityId }: ActivityInfo): void {
    if (!isTodayNotOpen(activityId)) return;
    saveLastOpenTime(activityId);
    ActivityHelper.changeDot(type);
  }

  // ---- red dots

  static getReminderTypeByActivityType(type: number): ReminderProfessionType | null {
    const { dot = null, hasButton } = ActivityHelper.kinds[type] ?? {};
    return hasButton ? null : dot;
  }

  static registerReminder(): void {
    for (const [type, kind] of Object.entries(ActivityHelper.kinds)) {
      if (!kind?.dot) continue;
      ReminderProxy.registerCommand(kind.dot, (id) => ActivityHelper.isWaiting(Number(type), Number(id ?? 0)));
    }
  }

  /** All dots of activities count anew. */
  static changeRedValue(): void {
    ReminderProxy.changeAllSoon();
  }

  /** The dot of an activity counts anew. */
  private static changeDot(type: number): void {
    const dot = ActivityHelper.kinds[type]?.dot;
    if (dot) ReminderProxy.changeValue(dot);
  }

  /** Asks for one activity, or for any of that type. */
  private static isWaiting(type: number, activityId: number): boolean {
    return ActivityHelper.activityList.some(
      (activity) =>
        activity.type === type &&
        (!activityId || activity.activityId === activityId) &&
        ActivityHelper.isValidTimeByActivityInfo(activity) &&
        ActivityHelper.isUnlockTagByActivityId(activity.activityId) &&
        ActivityHelper.kinds[type]?.isWaiting?.(activity.activityId),
    );
  }

  /** Whether such a change of the player record may take an event off the lists: nothing in it is left to come. */
  static isAboutLists(delta: object): boolean {
    const closing = Object.values(ActivityHelper.kinds).filter((kind) => kind?.isOpen);
    return 'activityData' in delta || closing.some((kind) => kind?.part && kind.part in delta);
  }
}

/** The pools of a build: their very last moment still counts, and one without an end never runs. */
function isPoolOpen({ startTime = [], endTime, limitTime }: ActivityInfo): boolean {
  const { userData } = AppMain.Invoke;
  const now = userData.getServerTime();
  if (!endTime?.length || now < userData.getActivityTime(startTime) || now > userData.getActivityTime(endTime)) {
    return false;
  }
  return !limitTime || serverListHelper.getOpenServerDay() >= limitTime;
}

const stateKey = (type: number, activityId: number) => `${type}-${activityId}`;
