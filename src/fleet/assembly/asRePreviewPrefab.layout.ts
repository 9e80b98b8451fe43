/*
 * Supplies the shared reset popup with the texts for a level reset and a foot that holds a note,
 * the free-reset line and the price.
 */
import { color } from '../../foundation/layout/look';
import { box, placed, row, text } from '../../foundation/layout/pieces';
import costCount from '../../home/prices/costCount.layout';
import { resetPopup } from '../carrier/resetPopup';
import { asRePreviewPrefab } from './asRePreviewPrefab';

/**
 * The price starts inactive, and show in asRePreviewPrefab turns it on only when the reset has to
 * be paid for.
 */
export default resetPopup(
  asRePreviewPrefab,
  {
    title: '4_wish85',
    text: '4_wish86',
    returned: '4_wish87',
    cancel: '3_common1',
    ok: '3_common2',
    level: 'Lv.1',
  },
  box('foot', { left: 0, right: 0, bottom: 62, height: 66 }, [
    text('_leaves', { key: 'ui_resetLeaves', size: 17, left: 0, right: 0, top: 0, align: 'center', color: color.dim }),
    row('price', { left: 0, right: 0, bottom: 0, height: 36, gap: 16, justify: 'center' }, [
      text('_free', { size: 18, width: 380, align: 'center', color: color.cyan }),
      placed('_price', costCount, { width: 130, active: false }),
    ]),
  ]),
);
