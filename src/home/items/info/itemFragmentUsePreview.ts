import { ItemDialog } from './ItemDialog';
import { dropList, itemPopup } from './itemDialogLayout';

/** What a fragment chooser is and the fragments that it offers. */
export class itemFragmentUsePreview extends ItemDialog {}

export default itemPopup(itemFragmentUsePreview, 'ui_details', [dropList('3_20002')]);
