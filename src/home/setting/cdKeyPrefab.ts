import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Thor } from '../../foundation/ui/Thor';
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
    AppMain.Invoke.Net.request('game.userHandler.useGiftCode', { code }, (reply) => {
      if (reply.code !== 200) return;
      getItems.show({ getItemList: reply.result.rewards });
      this.close();
    });
  }
}
