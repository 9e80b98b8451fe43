import { Button } from '../../engine/ui/Button';
import { AppMain } from '../AppMain';
import { popup } from '../layout/controls';
import { color } from '../layout/look';
import { column, framed, has, type Piece, richText, row, screen, text } from '../layout/pieces';
import { ConfirmDialog } from './ConfirmDialog';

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

const whole = { left: 8, right: 8, top: 0, bottom: 0 };

/** The two answers of a dialog: the safe one left, the one that goes on right. One alone stands in the middle. */
export const answers: Piece = row('answers', { left: 0, right: 0, bottom: 0, height: 50, gap: 20, justify: 'center' }, [
  framed('_btnL', 'ui/button', { width: 210, height: 50, with: has(Button) }, [
    text('_labL', { key: '3_common1', bold: true, ...whole, align: 'center' }),
  ]),
  framed('_btnR', 'ui/buttonMain', { width: 210, height: 50, with: has(Button) }, [
    text('_labR', { key: '3_common2', bold: true, color: color.onAmber, ...whole, align: 'center' }),
  ]),
]);

/** The question, and what else belongs to it, above the answers. */
export const message = (more: Piece[] = []): Piece =>
  column('_message', { width: 440, centerY: 33, gap: 14, fit: true }, [
    richText('_labTip', { size: 21, align: 'center', maxWidth: 440 }),
    ...more,
  ]);

export default screen(ConfirmDialog, [
  popup('ui_notice', { width: 500, height: 270, noCross: true }, [message(), answers]),
]);
