/*
 * Lays the chooser out as a popup: a drop list above the use bar.
 */
import { dropList, itemPopup } from '../items/itemDialogLayout';
import { itemUseSelect } from './itemUseSelect';
import { useBar, useBarHeight } from './useDialogLayout';

export default itemPopup(itemUseSelect, 'ui_choose', [dropList('3_20002', useBarHeight), ...useBar]);
