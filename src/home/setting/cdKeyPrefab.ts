/*
 * Sends a typed gift code to the server and, once it is granted, shows the rewards and closes the
 * dialog.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, input, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { requestOnce } from '../../net/requestOnce';
import { getItems } from '../items/rewards/getItems';

/** Takes a gift code and shows what it brought. */
export class cdKeyPrefab extends Thor {
  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
  }

  /**
   * Goes with the node `_btnUse` by its name, so the two have to be renamed together.
   */
  _onBtnUseTouchEnd(): void {
    const code = this.$ui._editCode.$EditBox.string.trim();
    // Spaces alone count as empty too; the player then sees the field's own hint and nothing is
    // sent.
    if (!code) {
      TooltipText.i18nShow('1_setting_100001');
      return;
    }
    // Closing belongs to the granted reply, so a refused code leaves the dialog open for another
    // try.
    requestOnce('game.userHandler.useGiftCode', { code }, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
      this.close();
    });
  }
}

export default screen(cdKeyPrefab, [
  popup('ui_giftCode', { width: 480, height: 250 }, [
    input('_editCode', {
      hint: '1_setting_100001',
      left: 0,
      right: 0,
      top: 16,
      height: 52,
      maxLength: 40,
      kind: 'code',
    }),
    amberButton('_btnUse', '1_setting_100002', { bottom: 0, width: 210 }),
  ]),
]);
