/*
 * Lays out the boss result that pveMFResulttPrefab fills. The score is at the top, with the place
 * on the board at its right, and the next milestone with two icons lies underneath. The record,
 * the milestone and the icons start inactive, so without further data just the score is seen.
 */
import { panel, tag } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { blockWidth } from '../endScreen.layout';
import { nextHeight, pveMFResulttPrefab } from './pveMFResulttPrefab';
import { score, scoreHeight } from './scoreBlock';

/**
 * Counted from the right edge: icon 1 stands at 20 + 88 = 108 and icon 2 at 20, which leaves 10
 * between icons of 78.
 */
const reward = (number: 1 | 2) =>
  placed(`_icon${number}`, itemIcon, { right: 20 + (2 - number) * 88, width: 78, height: 78, active: false });

/**
 * Built at full height; the component cuts it to scoreHeight whenever there is no milestone to
 * show.
 */
export default widget(pveMFResulttPrefab, blockWidth, scoreHeight + nextHeight, [
  panel(whole),
  ...score('4_FORTRESS19'),
  box('_record', { right: 24, top: 14, width: 260, height: 80, active: false }, [
    tag('_imgNew', 'ui_newRecord', { right: 0, top: 0, width: 130, height: 28 }),
    row('standing', { right: 0, bottom: 2, width: 260, height: 30, gap: 10, justify: 'end' }, [
      text('_labPlace', { size: 24, bold: true }),
      row('_climb', { height: 28, gap: 4, fit: true }, [
        picture('up', '$bundleRes/public/preload/arrow_green', { width: 20, height: 20 }),
        text('_labClimb', { size: 20, bold: true, color: color.green }),
      ]),
    ]),
  ]),
  box('_next', { left: 0, right: 0, bottom: 0, height: nextHeight, active: false }, [
    fill('line', color.line, { left: 24, right: 24, top: 0, height: 1 }),
    text('soon', { key: '4_FORTRESS22', left: 24, top: 10, width: 400, size: 18, bold: true, color: color.cyan }),
    text('_labNext', { left: 24, top: 36, width: 450, size: 18 }),
    text('_labToday', { left: 24, top: 62, width: 450, size: 16, color: color.dim }),
    reward(1),
    reward(2),
  ]),
]);
