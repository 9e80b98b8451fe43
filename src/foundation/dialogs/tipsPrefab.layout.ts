import { popup } from '../layout/controls';
import { box, richText, row, screen, text } from '../layout/pieces';
import { answers } from './Confirm.layout';
import { TipsDialog } from './TipsDialog';

export default screen(TipsDialog, [
  popup('ui_notice', { width: 500, height: 300, noCross: true }, [
    richText('_labTip', { size: 21, align: 'center', maxWidth: 440, centerY: 72 }),
    row('_cost', { width: 440, height: 64, centerY: 0, gap: 14, justify: 'center' }, [
      box('_icon', { width: 64, height: 64 }),
      text('_labName', { size: 19, weight: 600 }),
    ]),
    answers,
  ]),
]);
