import { UseDialog } from './UseDialog';

/** Opens boxes. */
export class itemUse extends UseDialog {
  static override readonly className: string = 'itemUse';
}
