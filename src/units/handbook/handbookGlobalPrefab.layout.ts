/*
 * Places the parts of a 700 by 600 popup: an explanation, a line with level and bar, a row for the
 * present bonus and a list that takes the height left below 226. Row and list are empty here;
 * handbookGlobalPrefab fills them when it starts.
 */
import { list, popup, progressBar } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { row, screen, text } from '../../foundation/layout/pieces';
import handbookGlobalItem from './handbookGlobalItem.layout';
import { handbookGlobalPrefab } from './handbookGlobalPrefab';

/**
 * Tops are fixed, so nothing moves down for a taller piece. The bar keeps 100 free on both sides,
 * room for the two texts of width 90.
 */
export default screen(handbookGlobalPrefab, [
  popup('6_fetter_10010', { width: 700, height: 600 }, [
    text('about', {
      key: '1_handbook_100023',
      size: 17,
      left: 0,
      right: 0,
      top: 0,
      height: 68,
      flow: 'fit',
      align: 'left',
      color: color.dim,
    }),
    text('_txt_level', { size: 28, bold: true, left: 0, top: 78, width: 90 }),
    progressBar('_bar', { left: 100, right: 100, top: 94, height: 8 }),
    text('_txt_bar', { size: 17, right: 0, top: 86, width: 90, color: color.dim }),
    heading('1_handbook_100024', { left: 0, top: 122 }),
    row('_bonus', { left: 0, right: 0, top: 146, height: 40, gap: 10, justify: 'start' }),
    heading('1_handbook_100025', { left: 0, top: 200 }),
    list('_list', { left: 0, right: 0, top: 226, bottom: 0, cell: handbookGlobalItem, gap: 6 }),
  ]),
]);
