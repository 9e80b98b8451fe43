import { AppMain } from '../AppMain';
import type { ConfirmDialog } from './ConfirmDialog';

/** What a confirm dialog says and does. Texts are language keys. */
export interface ConfirmOptions {
  strTip?: string;
  strTipParams?: (string | number)[];
  strBtnL?: string;
  strBtnR?: string;
  /** Only the right button, in the middle. */
  bOneBtn?: boolean;
  bNotBtn?: boolean;
  cbClickL?: () => void;
  cbClickR?: () => void;
  /** Above everything, whatever is open already. */
  isModal?: boolean;
}

/** Asks a yes or a no. */
export class Confirm {
  static show(options: ConfirmOptions): void {
    ask('public/prefabs/Confirm', options);
  }
}

export function ask(path: string, options: ConfirmOptions): void {
  const { Loader } = AppMain.Invoke;
  // Each modal one opens: a kick or a lost connection must reach the player whatever stands there.
  if (options.isModal) Loader.lastSinglePrefabPath = '';
  Loader.loadPrefab(path, options.isModal ? 'Modal' : 'Canvas', (node) => {
    node.getComponent<ConfirmDialog>('Confirm')?.setData(options);
  });
}
