/*
 * Fills one row with an item's icon, name and rate per minute. The upgrade popup hands this widget
 * to fillRows together with a list of speeds, so the row keeps no state of its own and draws just
 * the entry it is given.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import { perMinute } from '../workshop/WorkshopRules';

/** What is made of one item in a minute. */
export class workshopSpeedItem extends DataThor<ItemEntry> {
  protected override show({ id, num }: ItemEntry): void {
    const { _icon, _name, _rate } = this.$ui;
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(id), _icon.$Sprite);
    _name.$i18nLabel.init(Bag.GetNameById(id));
    _rate.$Label.string = perMinute(num);
  }
}

export default widget(workshopSpeedItem, 300, 34, [
  picture('_icon', '', { left: 4, width: 30, height: 30 }),
  text('_name', { size: 18, color: color.dim, left: 44, width: 150 }),
  text('_rate', { size: 20, weight: 600, right: 6, width: 110, align: 'right' }),
]);
