import { sortBy } from 'es-toolkit';
import type { ReminderProfessionType } from '../data/ReminderProfessionType';
import { UnlockManager } from '../data/UnlockManager';
import type { Component } from '../engine/node/Component';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import type { ActivityInfo } from '../net/protocol';
import { serverListHelper } from '../net/serverListHelper';
import { ActivityTag, ActivityType, reminderOfType, typesWithoutTab, unlockOfType } from './activities';

const eventsScreen = 'mainScene/prefabs/ActivityPrefab/limitTimeActivities/limitTimeActivities';
type EventsScreen = Component & { setData(type: number, activityId: number): void };

/** The activities that the server runs, and which of them the player can see now. */
export class ActivityHelper {
  private static activityList: ActivityInfo[] = [];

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

  static ChangeActivityList({ activityList }: { activityList: ActivityInfo[] }): void {
    ActivityHelper.activityList = activityList.filter(ActivityHelper.isValidTimeByActivityInfo);
  }

  static getActivitList(): ActivityInfo[] {
    return ActivityHelper.activityList;
  }

  static getActivityInfoById(activityId: number): ActivityInfo | undefined {
    return ActivityHelper.activityList.find((activity) => activity.activityId === Number(activityId));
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

  /** What one of the activity screens lists, in its order. */
  static getActivityListByTag(tag: ActivityTag): ActivityInfo[] {
    const tagged = ActivityHelper.activityList.filter((activity) => activity.tag === tag);
    if (tag === ActivityTag.mainEntrance) return tagged;
    const shown = tagged.filter(
      (activity) =>
        ActivityHelper.isValidTimeByActivityInfo(activity) &&
        !typesWithoutTab.includes(activity.type) &&
        UnlockManager.getInstance().isUnlockByCfgId(unlockOfType[activity.type] ?? 0),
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

  /** The first running activity of a type that the filter accepts. */
  static getEnableActivityByType(
    type: ActivityType,
    filter: (activity: ActivityInfo) => boolean = () => true,
  ): ActivityInfo | undefined {
    return ActivityHelper.activityList.find(
      (activity) => activity.type === type && filter(activity) && ActivityHelper.isValidTimeByActivityInfo(activity),
    );
  }

  static getNameByActivityType(type: ActivityType): string {
    return ActivityHelper.getLimitTimeActivityList().find((activity) => activity.type === type)?.name ?? '';
  }

  static getReminderTypeByActivityType(type: number): ReminderProfessionType | null {
    return reminderOfType[type] ?? null;
  }

  /** The player's state in an activity, out of the player record. */
  static getActivityData(type: number, activityId: number): { exchangeArr?: number[] } | null {
    const states = AppMain.Invoke.userData.getUserInfo().activityData as Record<string, { exchangeArr?: number[] }>;
    return states?.[`${type}-${activityId}`] ?? null;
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
    return !limitTime || serverListHelper.getOpenServerDay(userData.getGameId()) >= limitTime;
  }
}
