/*
 * Holds the use button back until one of the offered things is chosen, and otherwise works like
 * the shared use dialog.
 */
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { dropList, itemPopup } from '../items/info/itemDialogLayout';
import { UseDialog } from './UseDialog';
import { useBar, useBarHeight } from './useDialogLayout';

/** Uses a chooser: one of the things that it offers. */
export class itemUseSelect extends UseDialog {
  protected override get isReady(): boolean {
    return super.isReady && this.chosen !== undefined;
  }

  /**
   * Without a choice the tap ends in a hint, and the base never gets to use the item.
   */
  override _onBtnUseTouchEnd(): void {
    if (this.chosen) super._onBtnUseTouchEnd();
    else TooltipText.i18nShow('ui_chooseFirst');
  }
}

export default itemPopup(itemUseSelect, 'ui_choose', [dropList('3_20007', useBarHeight), ...useBar]);
