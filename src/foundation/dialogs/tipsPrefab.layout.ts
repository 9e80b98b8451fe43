/*
 * Lays out the popup of TipsDialog: the shared message block around a centred row with a box for
 * an icon and a name, above the shared answer buttons.
 */
import { popup } from '../layout/controls';
import { box, row, screen, text } from '../layout/pieces';
import { answers, message } from './Confirm.layout';
import { TipsDialog } from './TipsDialog';

export default screen(TipsDialog, [
  popup('ui_notice', { width: 500, height: 300, noCross: true }, [
    message([
      row('_cost', { width: 440, height: 64, gap: 14, justify: 'center' }, [
        box('_icon', { width: 64, height: 64 }),
        text('_labName', { size: 19, weight: 600 }),
      ]),
    ]),
    answers,
  ]),
]);
