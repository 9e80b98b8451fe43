import { AppMain } from '../AppMain';
import type { ToastDialog } from './ToastDialog';

/** Where a unit stands that can't be let go of: the popup names that lineup by itself. */
export interface LineupPlace {
  scene: number;
  mode: number;
}

export interface ToastLook {
  size?: { width: number; height: number };
  /** Language key of the right button. */
  btnLabel?: string;
  /** The text begins at the left. */
  left?: boolean;
  /** Where its lines break. */
  maxWidth?: number;
  /** Offers not to ask again today, and remembers when under this storage key; who asks reads it. */
  quietKey?: string;
}

/** Asks before something that can't be undone, over whatever is open; another one may be open already. */
export class asToastPrefab {
  static show(
    text: string | LineupPlace,
    params?: (string | number)[] | null,
    look?: ToastLook | null,
    onConfirm?: () => void,
    onCancel?: () => void,
  ): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/assemblingPrefab/asToastPrefab', 'Canvas', (node) => {
      node.getComponent<ToastDialog>('asToastPrefab')?.init(text, params, look, onConfirm, onCancel);
    });
  }
}
