/*
 * Reads the day's deals from the table `dailyDeal`, tells from the user data which are taken, and
 * claims one through requestOnce.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

export const DealType = { free: 1, paid: 2, together: 3 } as const;
export type DailyDealRow = TableRow<'dailyDeal'>;

/** The deals of the day: what is left of them, and the free one. */
export class dailyGiftHelper {
  /**
   * Without a type, or with 0, all deals are returned.
   */
  static deals(type?: number): DailyDealRow[] {
    const { Config } = AppMain.Invoke;
    return type ? rowsOf(Config, 'dailyDeal', 'type', type) : rowsOf(Config, 'dailyDeal');
  }

  static isTaken(deal: DailyDealRow): boolean {
    const taken = AppMain.Invoke.userData.getUserInfo().dailyDealData?.exchangeArr ?? [];
    // A deal of type `together` counts as taken once a single paid deal is. The recursion ends
    // there, as paid deals are looked up by their own id.
    if (deal.type !== DealType.together) return taken.includes(deal.id);
    return dailyGiftHelper.deals(DealType.paid).some(dailyGiftHelper.isTaken);
  }

  /** Whether the free one waits. */
  static dailyDealRed(): boolean {
    return dailyGiftHelper.deals(DealType.free).some((deal) => !dailyGiftHelper.isTaken(deal));
  }

  static receiveDailyDeal(id: number, onDone: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.receiveDailyDeal', { id }, ({ rewards }) => onDone(rewards));
  }
}
