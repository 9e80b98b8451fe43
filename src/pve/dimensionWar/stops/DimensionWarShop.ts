/*
 * Sells the goods of a stall and stays open after a purchase, so that several can be bought in
 * turn. A purchase checks the price, sends the request, shows the rewards and then asks for the
 * stall's goods again, which redraws the offers. Moving on is a request of its own, and its answer
 * closes the popup.
 */
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { button, relabel } from '../../../foundation/layout/controls';
import { getItems } from '../../../home/items/rewards/getItems';
import { thingPicture } from '../../../home/items/thingPicture';
import { checkCosts, markCosts } from '../../../home/prices/costs';
import { requestOnce } from '../../../net/requestOnce';
import { DimensionWarHelper } from '../DimensionWarHelper';
import type { StopGoods } from '../runRules';
import { GlassOffers } from './GlassOffers';
import type { Offer } from './glassOffer';
import { foot, offersPopup } from './glassPopup';

interface Stall {
  goods: StopGoods[];
  floor: number;
  index: number;
  canMove: boolean;
}

/** A stall on the glass: one of each, for less than at home. Whoever is done moves on. */
export class DimensionWarShop extends GlassOffers<Stall> {
  protected override canChoose({ canMove }: Stall): boolean {
    return canMove;
  }

  protected override show(stall: Stall): void {
    super.show(stall);
    // Without `canMove` the goods can only be looked at: this button goes, and `canChoose` takes
    // the main one away.
    this.$ui._btnPass.active = stall.canMove;
    // Must follow `super.show`, which settles `chosen`; -1 means that everything is sold.
    relabel(this.$ui._btnChoose, this.chosen < 0 ? '3_rechargeGift5' : '2_10018');
  }

  protected override offers({ goods }: Stall): Offer[] {
    const { Bag } = AppMain.Invoke;
    // Each entry needs at least one thing and one price, as the first of both is unpacked. A
    // discount of 0.7 gives a note of 30.
    return goods.map(({ goods: [{ id, num }], price: [price], discount, isSold }) => ({
      picture: thingPicture(id),
      name: [Bag.GetNameById(id)],
      badges: ['', Bag.smallPicture(price.id)],
      what: ['plane_amount', [num]],
      value: inThousands(price.num),
      isOff: isSold,
      note: isSold ? ['3_rechargeGift5'] : ['plane_less', [Math.round((1 - discount) * 100)]],
    }));
  }

  protected override take(at: number, { goods, floor, index }: Stall): void {
    const { id: goodsId, price } = goods[at];
    if (!checkCosts(markCosts(price))) return;
    requestOnce('game.planeHandler.buy', { index, goodsId }, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
      // The answer may come after the popup has gone, hence `isValid`. Only the goods are
      // replaced; floor, index and `canMove` stay. If the chosen one is now sold, the choice moves
      // to the first that is not.
      DimensionWarHelper.getShopList(
        floor,
        index,
        (left) => this.isValid && this.setData({ ...this.content, goods: left }),
      );
    });
  }

  _onBtnPassTouchEnd(): void {
    requestOnce('game.planeHandler.passShop', { index: this.content.index }, () => this.close());
  }
}

export default offersPopup(DimensionWarShop, {
  ask: 'plane_shopAsk',
  note: '2_10219',
  choose: '2_10018',
  more: [button('_btnPass', '2_10217', { ...foot, right: 424, width: 130 })],
});
