import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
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
