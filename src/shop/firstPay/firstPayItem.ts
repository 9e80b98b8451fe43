/*
 * Draws one reward row of a first top-up page: icon, name, when it comes, and whether it was
 * claimed. firstPay_node builds the data and fills its column with these rows; show only copies it
 * into the pieces and keeps no state.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../net/protocol';

export interface FirstPayCellData {
  drop: ItemEntry;
  /** Claimed. */
  type: boolean;
  /**
   * Language key first, then its numbers: a key with 7 becomes init(key, [7]), a key alone gets an
   * empty list.
   */
  text: [key: string, ...params: number[]];
  /** It comes by mail. */
  isMail: boolean;
}

/** A reward of the first top-ups, and when it comes. */
export class firstPayItem extends DataThor<FirstPayCellData> {
  protected override show({ drop, type, text: [key, ...params], isMail }: FirstPayCellData): void {
    const { _icon, _labName, _labWhen, _labMail, _tick } = this.$ui;
    // The entry is spread into a new object, so the flag for the icon does not end up in the
    // table's own data.
    _icon.$itemIconPrefab.setData({ ...drop, isClickShowInfo: true });
    _labName.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(drop.id));
    _labWhen.$i18nLabel.init(key, params);
    _labMail.active = isMail;
    _tick.active = type;
    // Both values are set each time, so a row that is reused for an unclaimed reward becomes fully
    // opaque again.
    this.node.opacity = type ? 140 : 255;
  }
}

/**
 * Three rows of 108 with the page's gap of 10 take 344, which fits its column of 350.
 */
export default widget(firstPayItem, 512, 108, [
  framed('ground', 'ui/row', whole),
  placed('_icon', itemIcon, { left: 12, width: 84, height: 84 }),
  text('_labWhen', { left: 114, top: 18, width: 240, size: 18, weight: 600, color: color.cyan }),
  text('_labName', { left: 114, top: 46, width: 300, size: 24, bold: true }),
  text('_labMail', { key: '7_activity34', left: 114, top: 78, width: 240, size: 16, color: color.dim }),
  row('_tick', { right: 18, width: 130, height: 30, justify: 'end' }, [
    text('label', { key: '8_firstRecharge_1', size: 18 }),
    picture('mark', 'ui/check', { width: 22, height: 22 }),
  ]),
]);
