import { ItemDialog } from './ItemDialog';
import { dropList, itemPopup } from './itemDialogLayout';

/** What a box is and what it can hold. */
export class itemUserPreview extends ItemDialog {}

export default itemPopup(itemUserPreview, 'ui_details', [dropList('3_200011')]);
