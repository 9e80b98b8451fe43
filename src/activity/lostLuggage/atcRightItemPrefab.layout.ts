/*
 * Lays out a prize to choose from: icon at left, name, description and counts in the middle, and
 * at right either the button to select it or the mark that it is selected.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIconPrefab from '../../home/items/itemIconPrefab.layout';
import { atcRightItemPrefab } from './atcRightItemPrefab';

/**
 * Button and mark share this place, so they must not show together; the 160 kept free by the texts
 * covers its 14 + 128.
 */
const end = { right: 14, width: 128, height: 48 };

export default widget(atcRightItemPrefab, 640, 104, [
  framed('_ground', 'ui/row', whole),
  placed('_icon', itemIconPrefab, { left: 12, width: 80, height: 80 }),
  text('_labName', { left: 106, right: 160, top: 8, size: 20, bold: true }),
  text('_labText', {
    left: 106,
    right: 160,
    top: 34,
    height: 40,
    size: 16,
    flow: 'fit',
    valign: 'top',
    color: '#b9d3e0',
  }),
  text('_labStock', { left: 106, bottom: 7, width: 150, size: 16, color: color.dim }),
  text('_labOwned', { left: 264, bottom: 7, width: 180, size: 16, color: color.dim }),
  button('_btnSelect', '4_activity20', end),
  text('_selected', { key: '4_activity19', ...end, size: 20, bold: true, align: 'center', color: color.cyan }),
]);
