/*
 * Holds what the cards sold for money have in common. show() finds the table row of the entry,
 * loads its picture and writes its price; payId and price read from that row. When a recharge
 * succeeds, the card whose payId matches draws itself again.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { priceOf } from '../../net/purchases';
import type { GiftTable, RechargeGiftEntry } from '../../net/rechargeGifts';

export const packPictures = 'mainScene/img/rechargePrefab/rechargeGift/';

/** A price in cents as buttons show it, in the build's own money. */
export const priceText = (cents: number): [key: string, params?: number[]] =>
  cents ? ['3_commonMoney', [cents / 100]] : ['4_guild104'];

/** Something on sale for money, as a card with its picture and price. It follows its purchases. */
export abstract class OfferItem extends DataThor<RechargeGiftEntry> {
  static override readonly className: string = 'OfferItem';

  /**
   * Only narrows the type for TypeScript: "declare" creates no field, so the value kept by the
   * base class isn't overwritten.
   */
  declare data: RechargeGiftEntry | null;

  /**
   * Set by show(), so payId and price can't be read before the first drawing.
   */
  protected row!: TableRow<GiftTable>;

  override start(): void {
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    super.start();
  }

  protected override show({ tableName, id }: RechargeGiftEntry): void {
    this.row = AppMain.Invoke.Config.get(tableName)!.getRowFromColName('id', id)!;
    const { _icon, _labPrice } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(packPictures + this.row.getValFromColName('packImg'), _icon.$Sprite);
    // 499 cents become the money text with 4.99; a price of 0 gets the other text, without a
    // number.
    _labPrice.$i18nLabel.init(...priceText(this.price));
  }

  protected get payId(): number {
    return this.row.getValFromColName('pay');
  }

  protected get price(): number {
    return priceOf(this.payId);
  }

  private onRecharge(payId: number): void {
    // The data is checked first because payId needs the row, which is unset until there was
    // something to show.
    if (this.data && payId === this.payId) this.updateUI();
  }
}
