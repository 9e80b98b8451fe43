import { waitsIn } from '../../activity/waitsIn';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { EventPassState } from './eventPassRules';
import { ladderOf } from './ladder';
import { hasRewards, hasTaskDone } from './passDots';

/** What the pass of an event, and its red dot, ask. */
export class activityPassHelper {
  static isExpTaken({ expDay }: EventPassState): boolean {
    return expDay === TimeTool.getLastDayServerRefreshTime();
  }

  static getWarOrderRed(activityId: number): boolean {
    return waitsIn<EventPassState>(activityId, ({ dataList: { pass } }, state) => {
      if (!pass) return false;
      // Everybody may take the free rewards.
      const record = { ...state, unLock: true };
      const expPack = { isTaken: activityPassHelper.isExpTaken(state) };
      return hasRewards({ record, ladder: ladderOf(pass.levels, record), expPack }) || hasTaskDone(pass.tasks);
    });
  }
}
