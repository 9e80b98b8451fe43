import { dropList, itemPopup } from '../items/info/itemDialogLayout';
import { itemUseSelect } from './itemUseSelect';
import { useBar, useBarHeight } from './useDialogLayout';

/** Uses a fragment chooser: fragments of one of its units. */
export class itemFragmentUseSelect extends itemUseSelect {}

export default itemPopup(itemFragmentUseSelect, 'ui_choose', [dropList('3_20007', useBarHeight), ...useBar]);
