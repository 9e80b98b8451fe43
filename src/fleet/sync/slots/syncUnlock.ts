/*
 * Offers to open the next slot at a price that fits what the player owns. updateUI picks the price
 * and hands it to ask; a change in the player's properties runs it again, so the offer keeps up
 * while the popup is open. The OK button sends the request only if checkCosts agrees.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { logger } from '../../../foundation/tools/logger';
import { checkCosts } from '../../../home/prices/costs';
import { netSyncDataHelper } from '../netSyncDataHelper';
import { PriceQuestion } from './PriceQuestion';
import { pricePopup } from './pricePopup';

/** Offers the next slot for its first price, or for the second one when there isn't enough for that. */
export class syncUnlock extends PriceQuestion {
  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    this.updateUI();
  }

  private updateUI(): void {
    const { Bag, Config, syncData } = AppMain.Invoke;
    const next = syncData.getNextUnlockInfo();
    if (!next) return logger.log('every sync slot is open');
    const [first] = Config.getRowAttr('syncSlot', 'id', next.id, 'cost_item_1') ?? [];
    const price = syncData.rules.slotPrice(next.id, (id) => Bag.getPropertyCount(id));
    if (!first || !price) return;
    // Compares object identity, not contents: a copy of the first price would count as the second.
    // The second text gets both prices.
    if (price === first) this.ask(price, '3_syncUnlock2', [price]);
    else this.ask(price, '3_syncUnlock3', [first, price]);
  }

  _onBtnOkTouchEnd(): void {
    if (this.price && checkCosts([this.price])) netSyncDataHelper.openSyncHeroLimit(() => this.done());
  }
}

export default pricePopup(syncUnlock, '3_syncUnlock1', 300);
