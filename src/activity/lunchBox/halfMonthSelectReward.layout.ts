/*
 * Lays out the picker for halfMonthSelectReward: the rewards in three columns, the name of the
 * selected one below, and two buttons at the foot.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { screen, text } from '../../foundation/layout/pieces';
import itemIconSelect from '../../home/items/itemIconSelect.layout';
import { halfMonthSelectReward } from './halfMonthSelectReward';

/**
 * Spread into both buttons, so they keep one size and height and differ just in the side they hold
 * to.
 */
const foot = { bottom: 0, width: 200, height: 54 };

export default screen(halfMonthSelectReward, [
  popup('5_halfMonth1', { width: 560, height: 340 }, [
    list('_items', { left: 46, right: 46, top: 10, height: 118, columns: 3, gap: 24, cell: itemIconSelect }),
    text('_labName', { left: 0, right: 0, top: 146, size: 20, weight: 600, align: 'center' }),
    button('_btnCancel', '3_common1', { left: 20, ...foot }),
    amberButton('_btnOk', '3_common2', { right: 20, ...foot }),
  ]),
]);
