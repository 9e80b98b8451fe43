/*
 * Builds the popup for itemFragmentUsePreview, with one drop list as its body.
 */
import { dropList, itemPopup } from './itemDialogLayout';
import { itemFragmentUsePreview } from './itemFragmentUsePreview';

export default itemPopup(itemFragmentUsePreview, 'ui_details', [dropList('3_20002')]);
