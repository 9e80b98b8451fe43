/*
 * Lays the fragment chooser out as a popup: a drop list with the use bar beneath.
 */
import { dropList, itemPopup } from '../items/itemDialogLayout';
import { itemFragmentUseSelect } from './itemFragmentUseSelect';
import { useBar, useBarHeight } from './useDialogLayout';

export default itemPopup(itemFragmentUseSelect, 'ui_choose', [dropList('3_20002', useBarHeight), ...useBar]);
