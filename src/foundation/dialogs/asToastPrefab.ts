import { Button } from '../../engine/ui/Button';
import { AppMain } from '../AppMain';
import { popup } from '../layout/controls';
import { color } from '../layout/look';
import { dressed, has, picture, row, screen, text } from '../layout/pieces';
import { StorageEx } from '../tools/StorageEx';
import { TimeTool } from '../tools/TimeTool';
import { answers, message } from './Confirm';
import { ToastDialog } from './ToastDialog';

/** The lineup that holds a unit back: the popup names it by itself. */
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
  /** Offers not to ask again today, and remembers when under this storage key: until tomorrow the answer is yes. */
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
    const quietSince = look?.quietKey && StorageEx.getFloat(look.quietKey);
    if (quietSince && TimeTool.isSameDayByRefresh(quietSince)) return onConfirm?.();
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/assemblingPrefab/asToastPrefab', 'Canvas', (node) => {
      node.getComponent<ToastDialog>('asToastPrefab')?.init(text, params, look, onConfirm, onCancel);
    });
  }
}

export default screen(ToastDialog, [
  popup('ui_notice', { width: 500, height: 270, noCross: true }, [
    message([
      row('_quiet', dressed({ width: 300, height: 44, gap: 12, justify: 'center', active: false }, has(Button)), [
        picture('box', 'ui/box', { width: 28, height: 28 }, [
          picture('_tick', 'ui/check', { width: 20, height: 20, active: false }),
        ]),
        text('words', { key: '4_activity24', size: 18, color: color.dim }),
      ]),
    ]),
    answers,
  ]),
]);
