/*
 * Finds the production rates that changed between two states of the station and shows each as a
 * row from old to new. risesOf makes the Rise records from two lists of item entries, and the
 * component draws one of them.
 */
import { AppMain } from '../../foundation/AppMain';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import { perMinute } from '../workshop/WorkshopRules';

export interface Rise {
  id: number;
  before: number;
  after: number;
}

/** The rates that differ between the two lists. */
export function risesOf(before: ItemEntry[], after: ItemEntry[]): Rise[] {
  // Goes by the second list: an item new in it starts from 0, and one missing from it is left out.
  // With item 1 at 10 in both and item 2 at 5 in the second, the result is item 2 from 0 to 5.
  return after
    .map(({ id, num }) => ({ id, before: before.find((one) => one.id === id)?.num ?? 0, after: num }))
    .filter((rise) => rise.before !== rise.after);
}

/** How a rate has risen. */
export class workshopSpeedToItem extends DataThor<Rise> {
  protected override show({ id, before, after }: Rise): void {
    const { _icon, _before, _after } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), _icon.$Sprite);
    _before.$Label.string = perMinute(before);
    _after.$Label.string = perMinute(after);
  }
}

export default widget(workshopSpeedToItem, 400, 38, [
  picture('_icon', '', { left: 20, width: 32, height: 32 }),
  text('_before', { size: 21, weight: 600, left: 70, width: 120, align: 'right' }),
  picture('arrow', 'ui/next', { left: 214, width: 13, height: 21 }),
  text('_after', { size: 21, weight: 600, left: 252, width: 130, color: '#7df08a' }),
]);
