/*
 * Tells which day of the supply card it is, collects what is due and decides on the red dot, using
 * the card data kept with the user's info.
 */
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { supplyDay } from './supplyDay';

const cardDays = 30;

/** The supply card: a crate for each of thirty days. */
export class royalSupplyHelper {
  private static get card() {
    // A player without card data gets an empty record, so the readers below see a missing start
    // time.
    return AppMain.Invoke.userData.getUserInfo().royalSupplyData ?? {};
  }

  static getRoyalSupplyDay(): number {
    return supplyDay(royalSupplyHelper.card.startTime ?? 0, AppMain.Invoke.userData.getServerTime());
  }

  /** Everything that is due comes at once. */
  static receiveRoyalSupply(callback: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.userHandler.receiveRoyalSupply', {}, ({ rewards }) => callback(rewards));
  }

  static royalSupplyRed(): boolean {
    const { startTime, exchangeArr = [] } = royalSupplyHelper.card;
    if (!startTime) return false;
    // The day is capped at the card's length: on day 35 with 30 entries the dot stays off, while
    // on day 5 with 4 it shows.
    return exchangeArr.length < Math.min(cardDays, royalSupplyHelper.getRoyalSupplyDay());
  }
}
