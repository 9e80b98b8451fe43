/*
 * Shows the packs for new players together with a countdown to their end. The list is built afresh
 * from the player's data at the start and on every change of that data, so nothing is kept here
 * between updates.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { netPayHelper } from '../../net/pay/netPayHelper';
import type { GiftTable } from '../../net/pay/rechargeGifts';
import { RechargeTab } from '../openShop';
import { openingPack } from './giftPacks';
import { showPacks } from './Pack';
import { quaySide } from './quaySide';

/** The packs of a new captain's first days. */
export class rechargeOpen extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { Config, userData } = AppMain.Invoke;
    // Without createRoleGiftData the end falls back to 0, and the countdown still gets a number.
    const { endTime = 0 } = userData.getUserInfo().createRoleGiftData ?? {};
    this.$ui._labLevelTime.$Countdown.until(endTime, {
      texts: ['5_rechargeOpen1', '5_rechargeOpen2', '5_rechargeOpen3'],
    });
    // The table of gifts is named in the config row of this tab, so another `config_id` there
    // changes what is sold.
    const table = Config.getRowAttr('rechargeShopConfig', 'id', RechargeTab.opening, 'config_id') as GiftTable;
    showPacks(this.$ui._packs, netPayHelper.getRechargeGiftListByTableName(table).map(openingPack));
  }
}

export default screen(rechargeOpen, quaySide('recharge_opening', 'shop_line_opening'));
