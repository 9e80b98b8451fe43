/*
 * Arranges the popup for raising many units at once: a tip, the list of star-ups, and below it the
 * returned materials beside the confirm button.
 */
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { row, screen, text } from '../../foundation/layout/pieces';
import assemblingOneUpItemPrefab from './assemblingOneUpItemPrefab.layout';
import { assemblingOneUpPrefab } from './assemblingOneUpPrefab';

/**
 * The list ends 118 above the bottom, which clears the heading at 88 and the row of returns, 80
 * high, beneath it.
 */
export default screen(
  assemblingOneUpPrefab,
  [
    popup('4_wish71', { width: 760, height: 640 }, [
      text('text', { key: 'massproduce_quickstar_tips', size: 18, color: color.dim, left: 0, right: 0, top: 0 }),
      list('_list', { left: 0, right: 0, top: 36, bottom: 118, cell: assemblingOneUpItemPrefab, gap: 8 }),
      heading('4_wish87', { left: 4, width: 400, bottom: 88 }),
      row('_returned', { left: 4, width: 440, bottom: 0, height: 80, gap: 8 }),
      amberButton('_btnOk', '3_common2', { right: 0, bottom: 8, width: 230, height: 58, size: 24 }),
    ]),
  ],
  { blocks: true },
);
