import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Thor } from '../../foundation/ui/Thor';
import { requestOnce } from '../../net/requestOnce';
import { getItems } from '../items/getItems';

/** Takes a gift code and shows what it brought. */
export class cdKeyPrefab extends Thor {
  static override readonly className: string = 'cdKeyPrefab';

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
  }

  _onBtnUseTouchEnd(): void {
    const code = this.$ui._editCode.$EditBox.string.trim();
    if (!code) {
      TooltipText.i18nShow('1_setting_100001');
      return;
    }
    requestOnce('game.userHandler.useGiftCode', { code }, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
      this.close();
    });
  }
}
