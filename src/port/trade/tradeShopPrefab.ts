/*
 * Shows the goods of the trade shop and keeps their cells up to date. The shelf is filled once
 * from the config table; the shop's answer, a change of shop data and a change in the bag then
 * only refresh the cells already there.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { shopHelper } from '../../shop/shopHelper';
import { tradeShop } from './tradeShopItem';

/** What the merchants give for trade notes. */
export class tradeShopPrefab extends Thor {
  static override readonly className: string = 'tradeShopPrefab';

  override start(): void {
    const goods = rowsOf(AppMain.Invoke.Config, 'shopTrade').map((row) => row.getValFromColName('id'));
    // The list comes before the request below, so that the refresh in its callback finds a shelf
    // that is set up.
    this.$ui._shelf.$ScrollViewE.initScrollview(goods, 'tradeShopItem');
    shopHelper.getshoplist(tradeShop, () => this.updateUI());
    Event.on(EventKeyEnum.ShopInfoChange, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
  }

  @isComponentValid
  updateUI(): void {
    this.$ui._shelf.$ScrollViewE.refreshScrollview();
  }
}
