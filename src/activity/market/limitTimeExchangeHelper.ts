import { AppMain } from '../../foundation/AppMain';
import { day } from '../../foundation/tools/Calendar';
import type { ActivityInfo } from '../../net/protocol';
import { waitsIn } from '../waitsIn';
import type { ExchangeState } from './ExchangeOrder';

const withoutHour = 3;

/** What the exchange's panel and its red dot ask. */
export class limitTimeExchangeHelper {
  /** How long tokens still come: they may stop before the stall closes, on the last day where only its date is known. */
  static dropsFor({ endTime = [], dataList }: ActivityInfo): number {
    const { userData } = AppMain.Invoke;
    const end = userData.getActivityTime(dataList.uiTime ?? endTime) - (endTime.length === withoutHour ? day : 0);
    return Math.max(0, end - userData.getServerTime());
  }

  /** More than the price of something that is still to be had: the last token alone is no news. */
  static limitTimeExchangeRed(activityId: number): boolean {
    return waitsIn<ExchangeState>(activityId, ({ dataList }, { exchangeMap = {} }) =>
      (dataList.exchange ?? []).some(
        ({ id, costItem: [price], maxExchange }) =>
          AppMain.Invoke.Bag.getPropertyCount(price.id) > price.num && (exchangeMap[id] ?? 0) < maxExchange,
      ),
    );
  }
}
