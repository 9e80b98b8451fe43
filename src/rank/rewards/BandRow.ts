import { color } from '../../foundation/layout/look';
import { framed, type Piece, type ScreenClass, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

const medals = ['', color.amber, '#cfd8e2', '#d08a5a'];
/** Whatever comes behind this many has no last place. */
const open = 9999;

/** A band of places and what they bring. */
export abstract class BandRow<Band> extends DataThor<Band> {
  protected showBand(from: number, to: number, reward: ItemEntry[]): void {
    const { _labPlaces, _rewards } = this.$ui;
    const last = to >= open ? '+' : `–${to}`;
    _labPlaces.$Label.string = from === to ? String(from) : from + last;
    _labPlaces.$Label.color = (from === to && medals[from]) || color.text;
    _rewards.$rewardRow.setData(reward);
  }
}

/** Places from and to at the left, their goods at the right. */
export const bandRow = (type: ScreenClass, width = 592): Piece =>
  widget(type, width, 76, [
    framed('ground', 'ui/row', whole),
    text('_labPlaces', { size: 26, bold: true, left: 24, width: 150 }),
    rewards('_rewards', { right: 14, width: 400, size: 60, most: 6, justify: 'end' }),
  ]);
