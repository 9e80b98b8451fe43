/*
 * Lays out a popup with two answers for ToastDialog: the shared message block with a tick box row
 * inside it, above the shared answer buttons. Row and tick both start inactive, so neither shows
 * until code switches it on.
 */
import { Button } from '../../engine/ui/Button';
import { popup } from '../layout/controls';
import { color } from '../layout/look';
import { dressed, has, picture, row, screen, text } from '../layout/pieces';
import { answers, message } from './Confirm.layout';
import { ToastDialog } from './ToastDialog';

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
