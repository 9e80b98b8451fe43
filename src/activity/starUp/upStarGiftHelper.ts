import { AppMain } from '../../foundation/AppMain';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';
import { waitsIn } from '../waitsIn';
import { type StarState, starGifts, starReached, unitOf } from './starGifts';

/** What the star-up gifts' panel and their red dots ask. */
export class upStarGiftHelper {
  static starOf({ type }: Pick<ActivityInfo, 'type'>, state: StarState): number {
    const { Config, userData } = AppMain.Invoke;
    return starReached(userData.getUserInfo().heroStarMap, unitOf(Config, type, state));
  }

  /** Chooses the unit whose stars count, once and for all. */
  static setUpStarHero(heroId: number, callback?: () => void, activityId: number = ActivityType.upStarGift): void {
    const type = ActivityHelper.getActivityType(activityId);
    ActivityHelper.ActivityHelper_sendMsg(type, { activityId, heroId }, () => callback?.());
  }

  /** Whether a free gift waits in the activity that always runs. */
  static upStarGiftRed(): boolean {
    return upStarGiftHelper.upStarGiftRed1(ActivityType.upStarGift);
  }

  /** The same in one of the others. */
  static upStarGiftRed1(activityId: number): boolean {
    return waitsIn<StarState>(activityId, (activity, state) => {
      const star = upStarGiftHelper.starOf(activity, state);
      return starGifts(AppMain.Invoke.Config, activity.type).some(
        (gift) => gift.star <= star && !state.exchangeArr?.includes(gift.star),
      );
    });
  }

  /** The one that always runs goes when nothing in it is left to come. */
  static isOpen(): boolean {
    const type = ActivityType.upStarGift;
    const { exchangeArr = [], exchangeArr2 = [] } = ActivityHelper.getActivityData<StarState>(type, type) ?? {};
    return starGifts(AppMain.Invoke.Config, type).some(
      ({ star }) => !exchangeArr.includes(star) || !exchangeArr2.includes(star),
    );
  }
}
