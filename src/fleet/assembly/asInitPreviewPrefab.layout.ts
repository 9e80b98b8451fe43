/*
 * Arranges the popup that asks about a star reset: the unit before and after at the top, the
 * returned materials and units in two columns, and the price above the confirm button.
 * asInitPreviewPrefab fills the underscored pieces by name.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import rewardIcon from '../../home/items/rewardIcon.layout';
import costCount from '../../home/prices/costCount.layout';
import { asInitPreviewPrefab } from './asInitPreviewPrefab';
import asRePreviewItemPrefab from './asRePreviewItemPrefab.layout';

/**
 * The const assertion keeps align as the literal 'center'; without it the type would widen to
 * string.
 */
const line = { left: 0, right: 0, align: 'center' } as const;

/**
 * Has the same right offset and width as _btnOk, so the price sits straight above the button that
 * spends it.
 */
const priced: Piece = box('price', { right: 30, bottom: 62, width: 230, height: 36 }, [
  placed('_price', costCount, { width: 130 }),
]);

/**
 * The left column ends at 240 and the right one begins at 264. Both lists stop 110 above the
 * bottom, which leaves room for the note, the price and the buttons.
 */
export default screen(
  asInitPreviewPrefab,
  [
    popup('4_wish89', { width: 760, height: 620 }, [
      text('text', { key: '4_wish90', size: 18, color: color.dim, ...line, top: 0 }),
      placed('_before', itemIcon, { centerX: -100, top: 34 }),
      picture('arrow', 'ui/next', { width: 18, height: 28, top: 70 }),
      placed('_after', itemIcon, { centerX: 100, top: 34 }),
      heading('4_wish87', { left: 0, width: 240, top: 150 }),
      list('_materials', { left: 0, width: 240, top: 178, bottom: 110, cell: asRePreviewItemPrefab, gap: 6 }),
      heading('4_wish91', { left: 264, right: 0, top: 150 }),
      list('_units', { left: 264, right: 0, top: 178, bottom: 110, cell: rewardIcon, columns: 4, gap: 16 }),
      text('_leaves', { key: 'ui_resetLeaves', size: 17, left: 0, width: 440, bottom: 68, color: color.dim }),
      priced,
      button('_btnCancel', '3_common1', { left: 30, bottom: 0, width: 230 }),
      amberButton('_btnOk', '3_common2', { right: 30, bottom: 0, width: 230 }),
    ]),
  ],
  { blocks: true },
);
