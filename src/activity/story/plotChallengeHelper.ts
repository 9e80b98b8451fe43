import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import type { Claims } from '../Claims';
import { isTodayNotOpen } from '../openedToday';
import { waitsIn } from '../waitsIn';

/** What the film night's panel and its red dot ask. */
export class plotChallengeHelper {
  static get stages() {
    return rowsOf(AppMain.Invoke.Config, 'story_challenge');
  }

  /** The first one that wasn't won; after the last one there is none. */
  static next({ exchangeArr = [] }: Claims): number {
    return plotChallengeHelper.stages.findIndex((row) => !exchangeArr.includes(row.order)) + 1;
  }

  /** A film that wasn't seen to its end is told once a day. */
  static plotChallengeRed(activityId: number): boolean {
    return waitsIn(activityId, (_, state) => plotChallengeHelper.next(state) > 0 && isTodayNotOpen(activityId));
  }
}
