/*
 * Lays the box dialog out as a popup: a drop list above the use bar.
 */
import { dropList, itemPopup } from '../items/itemDialogLayout';
import { itemUse } from './itemUse';
import { useBar, useBarHeight } from './useDialogLayout';

export default itemPopup(itemUse, '3_20004', [dropList('3_20007', useBarHeight), ...useBar]);
