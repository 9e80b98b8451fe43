import { itemUseSelect } from './itemUseSelect';

/** Uses a fragment chooser: fragments of one of its units. */
export class itemFragmentUseSelect extends itemUseSelect {
  static override readonly className: string = 'itemFragmentUseSelect';
}
