/*
 * Shows one debug entry and copies its id on a tap. setData keeps the id beside filling the
 * labels, because the tap comes later and brings no entry with it.
 */
import { device } from '../../engine/device';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { DebugEntry } from './listDebug';

export class listDebugItem extends Thor {
  /**
   * Empty until setData has run.
   */
  private id = '';

  setData({ id, name, picture }: DebugEntry): void {
    const { _picture, _labId, _labName } = this.$ui;
    this.id = id;
    _labId.$Label.string = id;
    _labName.$Label.string = name;
    // Set both ways, so a row filled again after an entry without a picture shows its sprite
    // again. Without a path nothing is loaded.
    _picture.active = Boolean(picture);
    if (picture) AppMain.Invoke.Loader.loadSpriteFrame(picture, _picture.$Sprite);
  }

  _onTouchEnd(): void {
    device.copyText(this.id);
    TooltipText.i18nShow('dev_copied', [this.id]);
  }
}

export default widget(listDebugItem, 852, 48, [
  framed('ground', 'ui/row', whole),
  picture('_picture', '', { left: 10, width: 36, height: 36 }),
  text('_labId', { left: 58, width: 216, size: 18, weight: 600, color: color.cyan }),
  text('_labName', { left: 286, right: 16, size: 18 }),
]);
