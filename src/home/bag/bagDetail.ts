/*
 * Shows the chosen entry of the bag and offers to use it, sell it or open its details. Each new
 * entry decides which buttons and whether the amount picker appear, and the info gets the height
 * that is left. The picker reports each choice back, which keeps the proceeds on the sell button
 * in step with the amount. An entry without `num` is a unique thing, known by its `idAlias`; the
 * others are stacks.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { mostUsesAtOnce, UseType } from '../../data/bag/itemKinds';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, lightAmber, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, placed, richText, row, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import infoPanel from '../items/info/itemInfo';
import { itemInfoPrefab } from '../items/info/itemInfoPrefab';
import amountPicker from './amountPicker';
import { bagHelper, inPictures, isForSale, proceedsOf, type Sale } from './bagHelper';
import { costOfUse } from './UseDialog';
import { isUsable, openBagEntry } from './useDialogs';

/**
 * These measures repeat numbers of the layout below, where the row has 24 and 50 and the picker
 * stands at 86, so both places have to change together.
 */
const margin = 24;
const buttonsHeight = 50;
const amountHeight = 76;
const gap = 12;

/** The chosen thing of the bag: what it is, and what can be done with it. */
export class bagDetail extends DataThor<BagEntry> {
  override setData(entry: BagEntry): void {
    // Compared before super.setData puts the new entry in place of the old one. Another entry
    // starts the amount over, while an update of the same one keeps it.
    const isOther = entry.idAlias !== this.data?.idAlias;
    super.setData(entry);
    if (!this.started) return;
    this.showAmount(isOther);
  }

  override start(): void {
    super.start();
    // Set before showAmount, whose first choice already reports here and so fills in the proceeds.
    this.$ui._amount.$amountPicker.onChoice = () => this.showProceeds();
    this.showAmount(true);
  }

  protected override show(entry: BagEntry): void {
    const { id, idAlias, num } = entry;
    const { _info, _btnUse, _btnDetails, _btnSell, _buttons, _amount } = this.$ui;
    const isUnique = num === undefined;
    _info.$itemInfo.setData({ id, idAlias: isUnique ? idAlias : '' });
    _btnUse.active = isUsable(id);
    lightAmber(_btnUse, isUnique || num >= costOfUse(id));
    _btnDetails.active = isUnique && itemInfoPrefab.canShow(entry);
    _btnSell.active = isForSale(entry);
    _buttons.active = _btnUse.active || _btnDetails.active || _btnSell.active;
    // Choosers and fragments ask for their amount in a dialog of their own.
    _amount.active = !isUnique && num > 1 && (this.isBox || _btnSell.active);
    // Room is kept only for what is visible: 24 with neither, 24 + 62 = 86 with the buttons alone,
    // and 86 + 88 = 174 with the picker too.
    const bottom = margin + (_buttons.active ? buttonsHeight + gap : 0) + (_amount.active ? amountHeight + gap : 0);
    _info.$Widget.place = { left: 0, right: 0, top: 0, bottom };
  }

  _onBtnUseTouchEnd(): void {
    if (!this.data) return;
    // Boxes are used at once in the amount picked here; everything else goes on to openBagEntry.
    if (this.isBox) bagHelper.use({ id: this.data.id, num: this.amount });
    else openBagEntry(this.data);
  }

  _onBtnDetailsTouchEnd(): void {
    if (this.data) itemInfoPrefab.show(this.data);
  }

  _onBtnSellTouchEnd(): void {
    if (this.data) bagHelper.sell([this.sale]);
  }

  private get sale(): Sale {
    const { id, idAlias, num } = this.content;
    // A unique thing is sold singly and named by its `idAlias`, a stack by its id and the picked
    // amount.
    return num === undefined ? { id, num: 1, idAlias } : { id, num: this.amount };
  }

  private showProceeds(): void {
    // The picker also reports during start, when there may be no entry yet to reckon a sale from.
    if (this.data) this.$ui._proceeds.$RichText.string = inPictures(proceedsOf([this.sale]));
  }

  private get isBox(): boolean {
    return AppMain.Invoke.Bag.GetUseTypeById(this.content.id) === UseType.box;
  }

  private get amount(): number {
    return this.$ui._amount.$amountPicker.amount;
  }

  private showAmount(isOther: boolean): void {
    const { num = 1 } = this.data ?? {};
    // The limit for one use applies to boxes only; other stacks can be picked whole. Without an
    // entry or a `num` the limit is 1.
    const most = this.data && this.isBox ? Math.min(num, mostUsesAtOnce) : num;
    const picker = this.$ui._amount.$amountPicker;
    if (isOther) picker.setData(most, 'ui_amount');
    else picker.setMost(most);
  }
}

export default screen(bagDetail, [
  panel({ ...whole, blocks: true }, [
    placed('_info', infoPanel, {
      with: (node) => {
        node.$itemInfo.withContents = true;
      },
    }),
    placed('_amount', amountPicker, { left: 24, bottom: 86 }),
    row('_buttons', { left: 24, right: 24, bottom: 24, height: 50, gap: 18, share: true }, [
      framed('_btnSell', 'ui/button', { width: 168, height: 50, with: has(Button) }, [
        row('offer', { ...whole, gap: 10, justify: 'center' }, [
          text('label', { key: 'ui_sell', size: 20, bold: true }),
          richText('_proceeds', { size: 17, color: color.amber }),
        ]),
      ]),
      amberButton('_btnUse', '3_20004'),
      amberButton('_btnDetails', 'ui_details'),
    ]),
  ]),
]);

/**
 * Makes the component's name known to the type checker; it does nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    bagDetail: bagDetail;
  }
}
