import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { netPayHelper } from '../../net/netPayHelper';
import { priceText } from '../money';
import type { Crate } from './packCrate';

export interface GiftBuyData extends Crate {
  payId: number;
  /** Language key. */
  name: string;
  /** In cents. */
  price: number;
  /** Purchases left. */
  left: number;
  /** VIP experience of one purchase. */
  addVipExp: number;
}

/** Asks before a gift pack is paid for; it closes once that has happened. */
export class rechargeGiftBuy extends DataThor<GiftBuyData> {
  static override readonly className: string = 'rechargeGiftBuy';

  override start(): void {
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    // One of its items may have led away, and back into another copy of the shop.
    Event.on('closeUI://rechargePrefab', this.close, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ name, step, contents, price, left, addVipExp }: GiftBuyData): void {
    const { _popupTitle, _crateOf, _items, _labLeft, _labVipExp, _labPrice } = this.$ui;
    _crateOf.$packCrate.setData({ step, contents });
    _popupTitle.$i18nLabel.init(name);
    const items = contents.map((item) => ({ ...item, isClickShowInfo: true }));
    _items.$ScrollViewE.initScrollview(items, 'rewardItem');
    _labLeft.$Label.string = String(left);
    _labVipExp.$Label.string = `+${addVipExp}`;
    _labPrice.$i18nLabel.init(...priceText(price));
  }

  _onBtnBuyTouchEnd(): void {
    if (this.data) netPayHelper.pay(this.data.payId);
  }

  private onRecharge(payId: number): void {
    if (payId === this.data?.payId) this.close();
  }
}
