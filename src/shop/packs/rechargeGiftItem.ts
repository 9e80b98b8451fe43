/*
 * Shows one pack as a card and passes the player's tap on to the pack's own `take`. Each `show`
 * refills crate, texts, rows, button and dot from the pack. It also remembers the id and the
 * number left, so that the next `show` can tell a purchase from a mere refresh. A deal is bought
 * by its price button, and other packs by a tap anywhere on the card; both ways meet in `buy`.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { NodeEvent } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { redDot, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, dressFrame, framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { priceText } from '../money';
import { diamondsForOne, type Pack } from './Pack';
import line from './packContent';
import packCrate from './packCrate';

const contentHeight = 112;
const lineHeight = 36;

/** A pack on the quay: its crate, and beneath it all that is in it, how often, and for how much. */
export class rechargeGiftItem extends DataThor<Pack> {
  /**
   * What the last `show` was given; null until the first, which therefore counts as a different
   * pack in `moveCrate`.
   */
  private before: Pick<Pack, 'id' | 'left'> | null = null;

  override start(): void {
    // The rows are sized by hand, so a new width of the label must lay them out again.
    this.$ui._label.on(NodeEvent.sizeChanged, this.layLines, this);
    super.start();
  }

  protected override show(pack: Pack): void {
    const { name, step, contents, price, left, isNew, isDeal = false, dot } = pack;
    const { $ui } = this;
    $ui._crateOf.$packCrate.setData({ step, contents });
    this.moveCrate(pack);
    $ui._labName.$i18nLabel.init(name);
    $ui._labLeft.$i18nLabel.init('3_rechargeGift2', [left]);
    $ui._imgNew.active = Boolean(isNew);
    fillRows(
      $ui._contents,
      line,
      contents.map((item) => ({ ...item, isClickShowInfo: isDeal })),
    );
    // `fillRows` may have changed the number of rows while the label kept its width, and then no
    // sizeChanged would come.
    this.layLines();
    if (price) $ui._labWorth.$i18nLabel.init('shop_worth', [diamondsForOne(pack)]);
    else $ui._labWorth.$i18nLabel.init('shop_onTheHouse');
    this.showButton(pack);
    // Just one of the two Buttons is enabled: the card's for ordinary packs, the price's for
    // deals.
    this.getComponent(Button)!.enabled = !isDeal;
    $ui._price.$Button.enabled = isDeal;
    if (dot) $ui._label.$Reminder.refreshReminder(dot.type, dot.params);
    else $ui._label.$Reminder.removeReminder();
  }

  /** As wide as the label, which gets its width from the shelf: later, and anew when the window changes. */
  private layLines(): void {
    const { _label, _contents } = this.$ui;
    const lines = _contents.children;
    // Three rows get the full 36, since 112 / 3 is more; four get 28 and fill the 112 exactly.
    // Without rows the loop doesn't run, so nothing is divided by 0.
    for (const line of lines) line.setSize(_label.width, Math.min(lineHeight, contentHeight / lines.length));
  }

  private showButton({ price, left, isDeal }: Pack): void {
    const isOnSale = left > 0;
    const { _price, _labPrice } = this.$ui;
    // Main means free and still to be had. With none left the button is off whatever the price, so
    // `left` outranks `price` in the choices below.
    const isMain = isOnSale && !price;
    dressFrame(_price, isMain ? 'ui/buttonMain' : isOnSale ? 'ui/button' : 'ui/buttonOff');
    _labPrice.$Label.color = isMain ? color.onAmber : isOnSale ? color.amber : color.dim;
    if (isMain) _labPrice.$i18nLabel.init(isDeal ? '8_dailyGift_1' : '4_guild104');
    else if (isOnSale) _labPrice.$i18nLabel.init(...priceText(price));
    else _labPrice.$i18nLabel.init(isDeal ? '8_dailyGift_2' : '3_rechargeGift5');
  }

  /** One that was bought a moment ago goes before the player's eyes. */
  private moveCrate({ id, left }: Pack): void {
    const crate = this.$ui._crateOf.$packCrate;
    const { before } = this;
    // The same pack with fewer left was just bought: from 2 to 1 is `leave(false)`, from 1 to 0
    // `leave(true)`. Another pack, or a count that went up, sets the state through `setGone`. With
    // id and count unchanged neither runs.
    if (before?.id === id && left < before.left) crate.leave(left === 0);
    else if (before?.id !== id || left > before.left) crate.setGone(left === 0);
    // Noted only after the comparison, which needs the old values.
    this.before = { id, left };
  }

  _onTouchEnd(): void {
    if (!this.content.isDeal) this.buy();
  }

  _onPriceTouchEnd(): void {
    this.buy();
  }

  private buy(): void {
    const { id, left, take } = this.content;
    // A sold-out pack ends here. The count isn't lowered by the purchase itself; the card changes
    // when `show` gets new data.
    if (!left) return;
    logger.log('pack', id);
    AppMain.Invoke.AudioMgr.playSound('click');
    take();
  }
}

const edge = { left: 16, right: 16 };

export default widget(
  rechargeGiftItem,
  256,
  590,
  [
    placed('_crateOf', packCrate, { bottom: 270 }),
    framed('_label', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 270, with: has(Reminder) }, [
      text('_labName', { left: 16, right: 78, top: 15, size: 21, bold: true }),
      text('_labLeft', { right: 14, top: 18, width: 66, size: 16, color: color.dim }),
      column('_contents', { left: 0, right: 0, top: 48, height: 112, gap: 0 }),
      text('_labWorth', { ...edge, top: 170, size: 16, align: 'center', color: color.dim }),
      framed('_price', 'ui/button', { left: 12, right: 12, bottom: 14, height: 56, with: has(Button) }, [
        text('_labPrice', { left: 8, right: 8, size: 24, bold: true, align: 'center' }),
      ]),
      redDot({ right: -4, top: -4 }),
    ]),
    tag('_imgNew', 'ui_new', { left: 8, bottom: 262, width: 56, height: 26, active: false }),
  ],
  { ...whole, with: has(Button) },
);
