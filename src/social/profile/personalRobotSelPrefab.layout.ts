/*
 * Lays out the popup for choosing units: a list seven columns wide, and below it a strip of 70
 * that holds the count and both buttons. personalRobotSelPrefab fills `_units` and `_labCount` by
 * these names.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import itemIconSelect from '../../home/items/itemIconSelect.layout';
import { personalRobotSelPrefab } from './personalRobotSelPrefab';

export default screen(personalRobotSelPrefab, [
  popup('1_personalSet_100015', { width: 820, height: 580 }, [
    list('_units', { left: 0, right: 0, top: 0, bottom: 70, cell: itemIconSelect, columns: 7 }),
    text('_labCount', { left: 4, bottom: 14, width: 120, size: 22, weight: 600, color: color.cyan }),
    button('_btnCancel', '3_common1', { right: 186, bottom: 0 }),
    amberButton('_btnConfirm', '3_common2', { right: 0, bottom: 0 }),
  ]),
]);
