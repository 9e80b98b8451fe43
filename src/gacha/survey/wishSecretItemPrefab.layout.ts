/*
 * Lays out the popup that picks the secret field's target: camps on the left, their units on the
 * right, and the chosen unit with its name and text below. The picker class reaches the pieces
 * through `$ui` by the names given here, so a renamed piece must be renamed there too.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import campRow from '../wishlist/campRow.layout';
import wishCandidate from '../wishlist/wishCandidate.layout';
import { wishSecretItemPrefab } from './wishSecretItemPrefab';

/**
 * The right list starts at 232, which is the 216 of the camps and a gap of 16. The icon stays
 * hidden until a unit is chosen.
 */
export default screen(wishSecretItemPrefab, [
  popup('4_wish11', { width: 900, height: 580 }, [
    text('hint', { key: '4_wish13', size: 18, left: 0, top: 0, width: 700, color: color.dim }),
    list('_left', { left: 0, top: 34, width: 216, bottom: 126, cell: campRow, gap: 6 }),
    list('_right', { left: 232, right: 0, top: 34, bottom: 126, cell: wishCandidate, columns: 4, gap: 10 }),
    placed('_selectBtn', itemIcon, { left: 0, bottom: 8, width: 100, height: 100, active: false }),
    text('_selectName', { size: 22, bold: true, left: 116, bottom: 80, width: 300 }),
    text('_selectDec', {
      ...{ left: 116, bottom: 4, width: 320, height: 72, size: 17 },
      ...{ flow: 'fit', align: 'left', valign: 'top', color: color.dim },
    }),
    button('_btnCancel', '3_common1', { right: 216, bottom: 0, width: 184 }),
    amberButton('_qure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
