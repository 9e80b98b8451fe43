/*
 * Fills a popup with the items that can still be found on the player's level and tells how many
 * there are. stillInside gives the open finds as numbers, itemOf turns each into an item, and the
 * one resulting list feeds both the count and the scroll view.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import rewardItem from '../../home/items/rewards/rewardItem';
import type { ActivityInfo, ItemEntry } from '../../net/protocol';
import { activityTurnCardHelper } from './activityTurnCardHelper';
import { type LuggageState, stillInside } from './luggage';

interface Inside {
  activity: ActivityInfo;
  state: LuggageState;
}

/** What still lies behind the doors of this level. Each key may find any of it. */
export class activityTurnCardRewardPrefab extends DataThor<Inside> {
  protected override show({ activity, state }: Inside): void {
    // A find for which itemOf gives nothing becomes an empty array, which flatMap drops, so the
    // count matches the cells. With eleven finds and three different ones taken, 1 + 11 - 3 = 9
    // remain.
    const left = stillInside(activity.dataList, state).flatMap(
      (find): ItemEntry | never[] => activityTurnCardHelper.itemOf(find, activity, state) ?? [],
    );
    this.$ui._labLeft.$i18nLabel.init('luggage_chance', [left.length]);
    this.$ui._inside.$ScrollViewE.initScrollview(
      left.map((item) => ({ ...item, isClickShowInfo: true })),
      'rewardItem',
    );
  }
}

export default screen(activityTurnCardRewardPrefab, [
  popup('2_10402', { width: 824, height: 500 }, [
    text('_labLeft', { left: 0, right: 0, top: 0, height: 44, size: 17, flow: 'fit', color: color.dim }),
    list('_inside', { left: 0, right: 0, top: 54, bottom: 0, columns: 6, cell: rewardItem }),
  ]),
]);
