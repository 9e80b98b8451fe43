import { sortBy } from 'es-toolkit';
import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import type { Component } from '../engine/node/Component';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { askServer } from '../net/askServer';
import type { ActivityInfo, Message, NetReply, Result, UserInfo } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { serverListHelper } from '../net/serverListHelper';
import { ActivityTag, ActivityType, currencyOf, typesWithoutTab, unlockOfTag, unlockOfType } from './activities';
import type { activityKinds } from './activityKinds';
import type { Claims } from './Claims';
import { Fixed_activityData } from './fixedActivities';
import { isTodayNotOpen, saveLastOpenTime } from './openedToday';

const eventsScreen = 'mainScene/prefabs/ActivityPrefab/limitTimeActivities/limitTimeActivities';
type EventsScreen = Component & { setData(type: number, activityId: number): void };
/** Dots of activities that other screens show. */
const dotsElsewhere = [
  ReminderProfessionType.buildLimit,
  ReminderProfessionType.buildWish,
  ReminderProfessionType.ActivitLimittimeHero,
  ReminderProfessionType.AccumulatedPointReward,
];
/** In ms: a new activity isn't missed because it begins a moment later by the device's clock. */
const clocksMayDiffer = 2000;

export type ActivityAnswer = Result<'game.activityHandler.activitySendMsg'>;

/** The activities that the server runs, and which of them the player can see now. */
export class ActivityHelper {
  /** They know every event's own state; the session brings them. */
  static kinds: typeof activityKinds = {};
  private static activityList: ActivityInfo[] = [];

  // ---- requests

  /** Ends with the answer; the callback runs only when there is a new list. */
  static requestAllActivity(callback?: () => void): Promise<void> {
    return new Promise((resolve) => {
      AppMain.Invoke.Net.request(
        'game.activityHandler.getActivityList',
        {},
        ({ code, result }) => {
          if (code === 200) {
            ActivityHelper.ChangeActivityList(result);
            callback?.();
          }
          resolve();
        },
        true,
      );
    });
  }

  /** With a new day, or with the end of one activity, others begin. */
  static renewList(): void {
    const ask = () => ActivityHelper.requestAllActivity(() => Event.emit(EventKeyEnum.unlock_cfgids));
    setTimeout(ask, clocksMayDiffer);
  }

  /** The one request in which a player does something in an activity; what that changed is in the stores when it ends. */
  static ActivityHelper_sendMsg(
    type: number,
    args: Record<string, unknown>,
    done?: (answer: ActivityAnswer) => void,
    refused?: () => void,
  ): void {
    requestOnce('game.activityHandler.activitySendMsg', { type, args }, done, refused);
  }

  /** Brings the player's state in an activity up to date. */
  static ActivityHelper_activityData(key: string, callback?: () => void): void {
    askServer('game.activityHandler.getActivityData', { key }, ({ result }) => {
      const userInfo = AppMain.Invoke.userData.getUserInfo();
      userInfo.activityData = { ...userInfo.activityData, [key]: result.activityData };
      callback?.();
    });
  }

  static getActivityRank(
    rankType: Message<'game.activityHandler.getActivityRank'>['rankType'],
    callback: (reply: NetReply<Result<'game.activityHandler.getActivityRank'>>) => void,
  ): void {
    askServer('game.activityHandler.getActivityRank', { rankType }, callback);
  }

  static ChangeActivityList({ activityList }: { activityList: ActivityInfo[] }): void {
    ActivityHelper.activityList = [...activityList, ...Fixed_activityData];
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

  /** What one of the activity screens lists, in its order. */
  static getActivityListByTag(tag: ActivityTag): ActivityInfo[] {
    const tagged = ActivityHelper.activityList.filter((activity) => activity.tag === tag);
    if (tag === ActivityTag.mainEntrance) return tagged;
    const shown = tagged.filter(
      (activity) =>
        ActivityHelper.isValidTimeByActivityInfo(activity) &&
        !typesWithoutTab.includes(activity.type) &&
        UnlockManager.getInstance().isUnlockByCfgId(unlockOfType[activity.type] ?? 0) &&
        isHosted(activity),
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
    return ActivityHelper.activityList.find(
      (activity) => activity.type === type && filter(activity) && ActivityHelper.isValidTimeByActivityInfo(activity),
    );
  }

  static getLimitBuildActivity(): ActivityInfo | undefined {
    return ActivityHelper.getEnableActivityByType(ActivityType.limitBuild);
  }

  static getWishBuildActivity(): ActivityInfo | undefined {
    return ActivityHelper.getEnableActivityByType(ActivityType.wishBuild);
  }

  static getLimitHangUpActivity(): ActivityInfo | undefined {
    return ActivityHelper.getEnableActivityByType(ActivityType.hangUpActivity);
  }

  static getNameByActivityType(type: ActivityType): string {
    return ActivityHelper.getLimitTimeActivityListByType(type)?.name ?? '';
  }

  // ---- one activity

  /** The player's state in an activity, out of the player record. */
  static getActivityData<State extends object = Claims>(type: number, activityId: number): State | null {
    const states = AppMain.Invoke.userData.getUserInfo().activityData as Record<string, State> | undefined;
    return states?.[stateKey(type, activityId)] ?? null;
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
  static openUIByActivityId(activityId: number, done: () => void): void {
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
    Event.on(EventKeyEnum.change_userData, ActivityHelper.onUserChange, ActivityHelper);
    Event.on(EventKeyEnum.change_bag_propertyList, ActivityHelper.onItems, ActivityHelper);
    Event.on(EventKeyEnum.change_bag_heroList, ActivityHelper.onUnits, ActivityHelper);
  }

  /** All dots of activities count anew. */
  static changeRedValue(): void {
    const listed = ActivityHelper.activityList.flatMap(({ type }) => ActivityHelper.kinds[type]?.dot ?? []);
    for (const kind of new Set([...listed, ...dotsElsewhere])) ReminderProxy.changeValue(kind);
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
        ActivityHelper.kinds[type]?.isWaiting?.(
          activity,
          ActivityHelper.getActivityData(type, activity.activityId) ?? {},
        ),
    );
  }

  /** Whether such a change of the player record may take an event off the lists: nothing in it is left to come. */
  static isAboutLists(delta: object): boolean {
    const closing = Object.values(ActivityHelper.kinds).filter((kind) => kind?.isOpen);
    return 'activityData' in delta || closing.some((kind) => isPartIn(kind, delta));
  }

  private static onUserChange(delta: Partial<UserInfo>): void {
    for (const [type, kind] of Object.entries(ActivityHelper.kinds)) {
      if (isPartIn(kind, delta)) ActivityHelper.changeDot(Number(type));
    }
    for (const key of Object.keys(delta.activityData ?? {})) ActivityHelper.changeDot(Number(key.split('-')[0]));
    if (delta.loginDayCount) ActivityHelper.renewList();
  }

  /** A recruit may have come. */
  private static onUnits(): void {
    ReminderProxy.changeValue(ReminderProfessionType.buildRed);
  }

  /** What an activity is paid with has come or gone. */
  private static onItems(ids: string[]): void {
    for (const activity of ActivityHelper.activityList) {
      if (ids.includes(String(currencyOf(activity)))) ActivityHelper.changeDot(activity.type);
    }
  }
}

/** Kinds that a screen of events can't show yet, or that have nothing left to come, aren't on it. */
function isHosted({ tag, type }: ActivityInfo): boolean {
  const kind = ActivityHelper.kinds[type];
  return !(tag in unlockOfTag) || Boolean(kind && (kind.isOpen?.() ?? true));
}

const stateKey = (type: number, activityId: number) => `${type}-${activityId}`;

const isPartIn = (kind: (typeof activityKinds)[number], delta: object) =>
  [kind?.part ?? []].flat().some((part) => part in delta);
