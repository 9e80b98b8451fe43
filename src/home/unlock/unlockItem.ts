import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';

/** A feature by picture and name. */
export class unlockItem extends Thor {
  static override readonly className: string = 'unlockItem';

  /** The jump that leads there. */
  setData(place: TableRow<'jump'>): void {
    const { _icon, _labName } = this.$ui;
    const icon = place.getValFromColName('icon');
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/img/jumpIcon/${icon}`, _icon.$Sprite);
    _labName.$i18nLabel.init(place.getValFromColName('name'));
  }
}
