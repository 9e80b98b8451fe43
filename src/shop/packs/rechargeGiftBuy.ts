/*
 * Shows what a pack holds, costs and brings, and starts the payment when the buy button is tapped.
 * `show` fills the popup from `GiftBuyData`. The button only passes the pay id on; the popup stays
 * open until `recharge_succ` reports that same id, and `onRecharge` then closes it. It also closes
 * when the recharge screen does.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import rewardItem from '../../home/items/rewards/rewardItem';
import { netPayHelper } from '../../net/pay/netPayHelper';
import type { ItemEntry } from '../../net/protocol';
import { priceText } from '../money';
import packCrate from './packCrate';

export interface GiftBuyData {
  /**
   * Names the purchase for the payment and is what a reported success is compared with.
   */
  payId: number;
  /** Language key. */
  name: string;
  /** In cents. */
  price: number;
  /** The size of its crate. */
  packImg: number;
  /**
   * Fills both the crate and the list of items.
   */
  itemList: ItemEntry[];
  /** Purchases left. */
  levelNum: number;
  /** VIP experience of one purchase. */
  addVipExp: number;
}

/** Asks before a gift pack is paid for; it closes once that has happened. */
export class rechargeGiftBuy extends DataThor<GiftBuyData> {
  override start(): void {
    // A success may be reported long after the tap, so the popup listens from its start and not
    // just from the purchase on.
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    // One of its items may have led away, and back into another copy of the shop.
    Event.on('closeUI://rechargePrefab', this.close, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ name, packImg, itemList, price, levelNum, addVipExp }: GiftBuyData): void {
    const { _popupTitle, _crateOf, _items, _labLeft, _labVipExp, _labPrice } = this.$ui;
    // The crate takes its picture and scale from `step`, so `packImg` must be one of its sizes, 0
    // to 3.
    _crateOf.$packCrate.setData({ step: packImg, contents: itemList });
    // Replaces the title that the layout set, so the popup bears the name of the pack.
    _popupTitle.$i18nLabel.init(name);
    // Copies, because the entries belong to the pack that opened this popup; the flag set here
    // must not show up on its own contents.
    const items = itemList.map((item) => ({ ...item, isClickShowInfo: true }));
    _items.$ScrollViewE.initScrollview(items, 'rewardItem');
    _labLeft.$Label.string = levelNum;
    _labVipExp.$Label.string = `+${inThousands(addVipExp)}`;
    _labPrice.$i18nLabel.init(...priceText(price));
  }

  _onBtnBuyTouchEnd(): void {
    // Does not close the popup, as the payment may still be called off or fail.
    if (this.data) netPayHelper.pay(this.data.payId);
  }

  private onRecharge(payId: number): void {
    // Success of another purchase leaves this popup open. Without data nothing matches a real pay
    // id.
    if (payId === this.data?.payId) this.close();
  }
}

/**
 * These styles are shared by the two rows and the button's words, so a change here keeps each pair
 * alike.
 */
const line = { height: 30, gap: 8 };
const caption = { size: 18, color: color.dim };
const onButton = { size: 24, bold: true, color: color.onAmber };
const value = { size: 20, weight: 600 } as const;

/**
 * `_crateOf` holds a whole `packCrate`, which `show` feeds through `setData`. The stand scales it
 * by 0.62 on top of the scale that the crate gives itself for its step, so small crates stay
 * smaller here too.
 */
export default screen(rechargeGiftBuy, [
  popup('recharge_pack', { width: 760, height: 382 }, [
    framed('stand', 'ui/well', { left: 0, top: 0, width: 220, height: 196 }, [
      box('stand', { bottom: 10, width: 330, height: 300, anchorY: 0, scale: 0.62 }, [
        placed('_crateOf', packCrate, { bottom: 0 }),
      ]),
    ]),
    list('_items', { left: 236, right: 0, top: 0, height: 196, gap: 4, columns: 4, cell: rewardItem }),
    row('left', { ...line, left: 0, bottom: 28, width: 300 }, [
      text('caption', { ...caption, key: '3_rechargeGift7' }),
      text('_labLeft', value),
    ]),
    row('vip', { ...line, left: 0, bottom: 0, width: 300 }, [
      text('caption', { ...caption, key: '3_rechargeGift8' }),
      text('_labVipExp', value),
    ]),
    amberButton('_btnBuy', '', { right: 0, bottom: 2, width: 240, height: 56 }, [
      row('words', { ...whole, gap: 14, justify: 'center' }, [
        text('word', { ...onButton, key: '3_rechargeGift6' }),
        text('_labPrice', onButton),
      ]),
    ]),
  ]),
]);
