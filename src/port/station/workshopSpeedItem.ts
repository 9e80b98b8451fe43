import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import { perMinute } from '../workshop/WorkshopRules';

/** What is made of one item in a minute. */
export class workshopSpeedItem extends DataThor<ItemEntry> {
  static override readonly className: string = 'workshopSpeedItem';

  protected override show({ id, num }: ItemEntry): void {
    const { _icon, _name, _rate } = this.$ui;
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(id), _icon.$Sprite);
    _name.$i18nLabel.init(Bag.GetNameById(id));
    _rate.$Label.string = perMinute(num);
  }
}
