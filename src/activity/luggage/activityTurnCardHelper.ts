import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { ActivityInfo, ItemEntry } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';
import { waitsIn } from '../waitsIn';
import { grandPrize, type LuggageState, type Prize, stillInside, stockLeft } from './luggage';

/** What one level offers as its grand prize. */
export interface BigRewardLevel {
  id: number;
  rewards: BigRewardOption[];
}

export interface BigRewardOption {
  item: ItemEntry;
  /** How many there are, and how many of them are left. */
  num: number;
  leftNum: number;
  select: boolean;
  bigRewardId: number;
}

/** What the lost luggage's panel, its popups and its red dot ask. */
export class activityTurnCardHelper {
  /** The activity, as long as it runs. */
  static getTurnCarData(): ActivityInfo | undefined {
    return ActivityHelper.getEnableActivityByType(ActivityType.turnCardActivity);
  }

  private static get state(): LuggageState {
    const activity = activityTurnCardHelper.getTurnCarData();
    return (activity && ActivityHelper.getActivityData<LuggageState>(activity.type, activity.activityId)) ?? {};
  }

  static setActivityData(state: LuggageState): void {
    const activity = activityTurnCardHelper.getTurnCarData();
    if (activity) ActivityHelper.setActivityData(activity.type, activity.activityId, state);
  }

  static getCurrentLev(): number {
    return activityTurnCardHelper.state.level ?? 1;
  }

  static getBigRewardArr(): BigRewardLevel[] {
    const { state } = activityTurnCardHelper;
    const { prizes = [], levels = 0 } = activityTurnCardHelper.getTurnCarData()?.dataList ?? {};
    const option = (prize: Prize, level: number): BigRewardOption => ({
      item: prize.item[0],
      num: prize.stock,
      leftNum: stockLeft(prize, state),
      select: level === (state.level ?? 1) && prize.id === state.bigId,
      bigRewardId: prize.id,
    });
    return Array.from({ length: levels }, (_, index) => ({
      id: index + 1,
      rewards: prizes.filter(({ from }) => from <= index + 1).map((prize) => option(prize, index + 1)),
    }));
  }

  /** What lies behind a door that was opened. */
  static itemOf(find: number, { dataList }: ActivityInfo, { bigId }: LuggageState): ItemEntry | undefined {
    if (find !== grandPrize) return dataList.finds?.[find];
    return dataList.prizes?.find(({ id }) => id === bigId)?.item[0];
  }

  /** Keys that were paid with diamonds today. */
  static diamondHunts({ diamonds }: LuggageState): number {
    return diamonds?.since === TimeTool.getLastDayServerRefreshTime() ? diamonds.num : 0;
  }

  static canPay({ dataList: { costItemId = [], turn } }: ActivityInfo): boolean {
    return Boolean(turn) && AppMain.Invoke.Bag.getPropertyCount(costItemId[0]) >= turn!.tokens;
  }

  static diamondPrice({ dataList: { turn } }: ActivityInfo): ItemEntry {
    return { id: Currency.diamond, num: turn?.diamonds ?? 0 };
  }

  /** A key can be paid for, and there is a door for it. */
  static activityTurnCardRed(activityId: number): boolean {
    return waitsIn<LuggageState>(activityId, (activity, state) => {
      const isLast = (state.level ?? 1) >= (activity.dataList.levels ?? 1);
      const isEmpty = isLast && !stillInside(activity.dataList, state).length;
      return !isEmpty && activityTurnCardHelper.canPay(activity);
    });
  }
}
