/*
 * Lists the finds that remain on the player's level. `show` turns the numbers from `stillInside`
 * into items and gives their count to the label and the items to the list.
 */
import { DataThor } from '../../foundation/ui/DataThor';
import type { ActivityInfo, ItemEntry } from '../../net/protocol';
import { activityTurnCardHelper } from './activityTurnCardHelper';
import { type LuggageState, stillInside } from './luggage';

interface Inside {
  activity: ActivityInfo;
  state: LuggageState;
}

/** What still lies behind the doors of this level. Each key may find any of it. */
export class activityTurnCardRewardPrefab extends DataThor<Inside> {
  static override readonly className: string = 'activityTurnCardRewardPrefab';

  protected override show({ activity, state }: Inside): void {
    // A find without an item becomes an empty array, which `flatMap` drops, so the count matches
    // the list.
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
