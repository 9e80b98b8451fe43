/*
 * Opens boxes with the behaviour of the shared use dialog alone, and adds just a layout of its
 * own.
 */
import { dropList, itemPopup } from '../items/info/itemDialogLayout';
import { UseDialog } from './UseDialog';
import { useBar, useBarHeight } from './useDialogLayout';

/** Opens boxes. */
export class itemUse extends UseDialog {}

export default itemPopup(itemUse, '3_20004', [dropList('3_20007', useBarHeight), ...useBar]);
