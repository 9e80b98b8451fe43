import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { netPayHelper } from '../../net/netPayHelper';
import type { ItemEntry } from '../../net/protocol';
import { packPictures, priceText } from './OfferItem';

export interface GiftBuyData {
  payId: number;
  /** Language key. */
  name: string;
  packImg: string;
  /** In cents. */
  price: number;
  /** Purchases left. */
  levelNum: number;
  itemList: ItemEntry[];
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

  protected override show({ name, packImg, price, levelNum, itemList, addVipExp }: GiftBuyData): void {
    const { _popupTitle, _icon, _items, _labLeft, _labVipExp, _labPrice } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(packPictures + packImg, _icon.$Sprite);
    _popupTitle.$i18nLabel.init(name);
    const items = itemList.map((item) => ({ ...item, isClickShowInfo: true }));
    _items.$ScrollViewE.initScrollview(items, 'rewardItem');
    _labLeft.$Label.string = String(levelNum);
    _labVipExp.$Label.string = `+${addVipExp}`;
    _labPrice.$i18nLabel.init(...priceText(price));
  }

  _onBtnBuyTouchEnd(): void {
    if (this.data) netPayHelper.pay(this.data.payId);
  }

  _onMaskTouchEnd(): void {
    this.close();
  }

  private onRecharge(payId: number): void {
    if (payId === this.data?.payId) this.close();
  }
}
