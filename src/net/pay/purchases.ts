import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { boughtCount, countPurchase } from './purchaseCounts';

export const payRow = (payId: number): TableRow<'pay'> | null | undefined =>
  AppMain.Invoke.Config.get('pay')?.getRowFromColName('id', payId);

/** In cents; 0 is free, and so is a row that doesn't exist. */
export const priceOf = (payId: number): number => payRow(payId)?.price ?? 0;

/** How often the row was bought in its current period. */
export const countPurchases = (payId: number): number => boughtCount(buyer(), payType(payId));

/** Counts a purchase in the player record before the server's own count arrives. */
export const addPurchase = (payId: number): void => countPurchase(buyer(), payType(payId));

const payType = (payId: number) => ({ id: payId, type: payRow(payId)?.type ?? 0 });

function buyer() {
  const { userData } = AppMain.Invoke;
  return { user: userData.getUserInfo(), calendar: TimeTool.calendar, now: userData.getServerTime() };
}
