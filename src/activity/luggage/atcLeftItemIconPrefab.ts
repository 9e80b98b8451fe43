/*
 * Draws one prize of a level as a small icon with its stock beneath and shades the icon once none
 * is left; atcLeftItemPrefab lays these icons in a row.
 */
import { color } from '../../foundation/layout/look';
import { fill, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIconPrefab from '../../home/items/itemIconPrefab';
import type { BigRewardOption } from './activityTurnCardHelper';

/** A grand prize as an icon, with how many there are. */
export class atcLeftItemIconPrefab extends DataThor<BigRewardOption> {
  protected override show({ item, num, leftNum }: BigRewardOption): void {
    const { _icon, _mask, _labStock } = this.$ui;
    // Spread into a new object, so that the display flags don't end up on the item entry, which
    // the popup's two lists share.
    _icon.$itemIconPrefab.setData({ ...item, isClickShowInfo: true, isAllowPreventSwallow: true });
    // Zero or less counts as gone: with 0 of 5 left the shade lies over the icon and the label
    // gets "0/5".
    _mask.active = leftNum <= 0;
    _labStock.$i18nLabel.init('4_activity16', [`${leftNum}/${num}`]);
  }
}

const size = 62;

export default widget(atcLeftItemIconPrefab, 64, 106, [
  placed('_icon', itemIconPrefab, { top: 0, width: size, height: size }),
  fill('_mask', color.shade, { top: 0, width: size, height: size, opacity: 170 }),
  text('_labStock', { bottom: 0, width: 64, height: 40, size: 16, flow: 'wrap', align: 'center', color: color.dim }),
]);
