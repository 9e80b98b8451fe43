import { device } from '../../engine/device';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Thor } from '../../foundation/ui/Thor';
import type { DebugEntry } from './listDebug';

export class listDebugItem extends Thor {
  static override readonly className: string = 'listDebugItem';

  private id = '';

  setData({ id, name, picture }: DebugEntry): void {
    const { _picture, _labId, _labName } = this.$ui;
    this.id = id;
    _labId.$Label.string = id;
    _labName.$Label.string = name;
    _picture.active = Boolean(picture);
    if (picture) AppMain.Invoke.Loader.loadSpriteFrame(picture, _picture.$Sprite);
  }

  _onTouchEnd(): void {
    device.copyText(this.id);
    TooltipText.i18nShow('dev_copied', [this.id]);
  }
}
