/*
 * Lets the player pay for a new name: start() reads the price and shows it, and confirming checks
 * the purse and the name before one request goes out. The screen at the end supplies the nodes
 * that the class finds in `$ui`.
 */
import { captainName, isAllowedName, typedName } from '../../data/names';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, input, popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import costCount from '../../home/prices/costCount';
import type { ItemEntry } from '../../net/protocol';
import { personalHelper } from './personalHelper';

/** Another name, at its price. */
export class personalNamePrefab extends Thor {
  private price!: ItemEntry;

  override start(): void {
    // The setting is a list, and only its first entry is taken as the price.
    [this.price] = settingsOf(AppMain.Invoke.Config, 'setupConfig').rename_cost;
    const { _price, _editName } = this.$ui;
    _price.$costCount.setData(this.price);
    _editName.$EditBox.focus();
  }

  _onBtnConfirmTouchEnd(): void {
    const { Bag, SensitiveWordFilter } = AppMain.Invoke;
    const nickname = typedName(this.$ui._editName.$EditBox.string);
    const { id, num } = this.price;
    // The price is checked before the name. Owning exactly the price is enough: with a price of 1,
    // a count of 1 passes and 0 is refused. Each refusal returns early, so the popup stays open
    // with the typed text.
    if (Bag.getPropertyCount(id) < num) return TooltipText.i18nShow('1_reversi_10040');
    if (SensitiveWordFilter.containsBadWords(nickname)) return TooltipText.i18nShow('6_creatorole_10001');
    if (!isAllowedName(nickname)) return TooltipText.i18nShow('6_creatorole_10002');
    // The event goes out only on code 200. The popup closes without waiting for that answer.
    personalHelper.modifyUserData({ nickname }, (code) => code === 200 && Event.emit(EventKeyEnum.CHANGE_USERINFO));
    this.close();
  }
}

export default screen(personalNamePrefab, [
  popup('1_personalSet_100022', { width: 520, height: 300 }, [
    input('_editName', { left: 0, right: 0, top: 12, height: 56, hint: '1_personalSet_100023', ...captainName }),
    placed('_price', costCount, { top: 88 }),
    button('_btnCancel', '1_personalSet_100021', { left: 40, bottom: 0, width: 180 }),
    amberButton('_btnConfirm', '1_personalSet_100022', { right: 40, bottom: 0, width: 180 }),
  ]),
]);
