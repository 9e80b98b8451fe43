/*
 * Opens a popup that asks a yes or a no and can show an item as its price. `show` passes its
 * options on to the shared `ask` with the prefab's path, and the screen laid out at the end
 * supplies the nodes for TipsDialog.
 */
import { popup } from '../layout/controls';
import { color } from '../layout/look';
import { box, column, row, screen, text } from '../layout/pieces';
import { answers, ask, type ConfirmOptions, message } from './Confirm';
import { TipsDialog } from './TipsDialog';

export interface TipsOptions extends ConfirmOptions {
  /** The item that a yes costs. */
  itemId?: number | string;
}

/** Asks a yes or a no and shows what the yes costs. */
export class tipsPrefab {
  static show(options: TipsOptions): void {
    ask('mainScene/prefabs/commonPrefab/tipsPrefab', options);
  }
}

/**
 * Icon, gap and column take 64 + 14 + 200 = 278 of the row's 440, which leaves 81 free on either
 * side.
 */
export default screen(TipsDialog, [
  popup('ui_notice', { width: 500, height: 300, noCross: true }, [
    message([
      row('_cost', { width: 440, height: 64, gap: 14, justify: 'center' }, [
        box('_icon', { width: 64, height: 64 }),
        column('about', { width: 200, height: 50, align: 'start' }, [
          text('_labName', { size: 19, weight: 600 }),
          text('_labOwned', { size: 17, color: color.dim }),
        ]),
      ]),
    ]),
    answers,
  ]),
]);
