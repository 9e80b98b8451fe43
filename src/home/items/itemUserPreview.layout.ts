/*
 * Builds the popup for itemUserPreview, with one drop list as its body.
 */
import { dropList, itemPopup } from './itemDialogLayout';
import { itemUserPreview } from './itemUserPreview';

export default itemPopup(itemUserPreview, 'ui_details', [dropList('3_200011')]);
