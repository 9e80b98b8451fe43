/*
 * Shows a feature's picture and name from a row of the jump table. The layout makes both nodes,
 * and `setData` fills them.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** A feature by picture and name. */
export class unlockItem extends Thor {
  /** The jump that leads there. */
  setData(place: TableRow<'jump'>): void {
    const { _icon, _labName } = this.$ui;
    const icon = place.icon;
    // The row's `icon` is a file name within this folder. Nothing waits for the picture, so the
    // name may appear first.
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/img/jumpIcon/${icon}`, _icon.$Sprite);
    _labName.$i18nLabel.init(place.name);
  }
}

/**
 * `_icon` and `_labName` are the names that `setData` looks up.
 */
export default widget(unlockItem, 130, 130, [
  picture('_icon', '', { top: 0, width: 88, height: 88 }),
  text('_labName', { bottom: 4, width: 128, size: 19, weight: 600 }),
]);
