import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { buildWishSelect } from './buildWishSelect';
import campRow from './campRow.layout';
import wishCandidate from './wishCandidate.layout';

/** Chooses the unit that the wish build will surely bring. */
export default screen(buildWishSelect, [
  popup('5_buildWishSelect1', { width: 940, height: 600 }, [
    text('hint', { key: '5_buildWishSelect2', size: 18, left: 0, top: 0, width: 600, color: color.dim }),
    list('_left', { left: 0, top: 34, width: 216, bottom: 150, cell: campRow, gap: 6 }),
    list('_right', { left: 232, right: 0, top: 34, bottom: 150, cell: wishCandidate, columns: 5, gap: 8 }),
    placed('_icon', itemIcon, { left: 0, bottom: 20, width: 100, height: 100, active: false }),
    text('_selectName', { size: 22, bold: true, left: 116, bottom: 92, width: 340 }),
    text('_selectDec', {
      ...{ left: 116, bottom: 14, width: 340, height: 72, size: 17 },
      ...{ flow: 'fit', valign: 'top', color: color.dim },
    }),
    text('rule', {
      key: '5_buildWishSelect3',
      ...{ right: 0, bottom: 64, width: 400, height: 66, size: 16, flow: 'fit', align: 'left', color: color.dim },
    }),
    button('_btnCancel', '3_common1', { right: 216, bottom: 0, width: 184 }),
    amberButton('_qure', '3_common2', { right: 0, bottom: 0, width: 200 }),
  ]),
]);
