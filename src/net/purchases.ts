import { AppMain } from '../foundation/AppMain';
import type { ConfigRow } from '../foundation/config/ConfigTable';
import { TimeTool } from '../foundation/tools/TimeTool';

/** Purchases of a period: the pay id stands in the list once for each. */
interface PeriodPurchases {
  time?: number;
  exchangeArr?: number[];
}

type PayData = { '101-0'?: Record<string, number> } & { [type in PeriodType as `${type}-0`]?: PeriodPurchases };

const ONCE_PER_ACCOUNT = 101;
type PeriodType = 102 | 103 | 104;
/** When the current period of a pay type began. */
const periodStart: Record<PeriodType, () => number> = {
  102: () => TimeTool.getLastDayServerRefreshTime(),
  103: () => TimeTool.getLastWeekServerRefreshTime(),
  104: () => TimeTool.getLastMonthServerRefreshTime(),
};
const isPeriodType = (type: number): type is PeriodType => type in periodStart;

export const payRow = (payId: number): ConfigRow | null | undefined =>
  AppMain.Invoke.Config.get('pay')?.getRowFromColName('id', payId);

/** In cents; 0 is free, and so is a row that doesn't exist. */
export const priceOf = (payId: number): number => payRow(payId)?.getValFromColName('price') ?? 0;

const typeOf = (payId: number): number => payRow(payId)?.getValFromColName('type') ?? 0;

/** How often the row was bought in its current period. */
export function countPurchases(payId: number): number {
  const type = typeOf(payId);
  const purchases = (AppMain.Invoke.userData.getUserInfo().payData ?? {}) as PayData;
  if (type === ONCE_PER_ACCOUNT) return purchases['101-0']?.[payId] ?? 0;
  if (!isPeriodType(type)) return 0;
  const { time = 0, exchangeArr = [] } = purchases[`${type}-0`] ?? {};
  return time < periodStart[type]() ? 0 : exchangeArr.filter((id) => id === payId).length;
}

/** Counts a purchase in the player record before the server's own count arrives. */
export function addPurchase(payId: number): void {
  const { userData } = AppMain.Invoke;
  const type = typeOf(payId);
  const record = userData.getUserInfo();
  record.payData ??= {};
  const purchases = record.payData as PayData;
  if (type === ONCE_PER_ACCOUNT) {
    const counts = purchases['101-0'];
    purchases['101-0'] = { ...counts, [payId]: (counts?.[payId] ?? 0) + 1 };
  } else if (isPeriodType(type)) {
    const { time, exchangeArr = [] } = purchases[`${type}-0`] ?? {};
    const isOver = !!time && time < periodStart[type]();
    purchases[`${type}-0`] = { exchangeArr: [...(isOver ? [] : exchangeArr), payId], time: userData.getServerTime() };
  }
}
