import { ItemDialog } from './ItemDialog';

/** What a box is and what it can hold. */
export class itemUserPreview extends ItemDialog {
  static override readonly className: string = 'itemUserPreview';
}
