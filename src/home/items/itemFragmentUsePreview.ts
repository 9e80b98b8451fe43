import { ItemDialog } from './ItemDialog';

/** What a fragment chooser is and the fragments that it offers. */
export class itemFragmentUsePreview extends ItemDialog {
  static override readonly className: string = 'itemFragmentUsePreview';
}
