/*
 * Lays the amount picker out in two rows: caption, typed amount and limit above, slider and
 * buttons below.
 */
import { button, iconButton, input, slider } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { text, widget } from '../../foundation/layout/pieces';
import { amountPicker } from './amountPicker';

/**
 * The slider keeps 16 clear of both step buttons: minus ends at 46 and the slider starts at 62,
 * while plus reaches 120 from the right and the slider stops at 136.
 */
export default widget(amountPicker, 354, 76, [
  text('_labCaption', { left: 0, top: 3, width: 180, size: 17, color: color.dim }),
  input('_editAmount', { right: 72, top: -6, width: 88, height: 34, maxLength: 6, kind: 'number' }),
  text('_labMost', { right: 0, top: 0, width: 66, size: 20, weight: 600, align: 'left' }),
  iconButton('_btnMinus', 'ui/icon/minus', { left: 0, bottom: 0, width: 46, height: 44, size: 20 }),
  slider('_slider', { left: 62, right: 136, bottom: 0 }),
  iconButton('_btnPlus', 'ui/icon/plus', { right: 74, bottom: 0, width: 46, height: 44, size: 20 }),
  button('_btnMax', 'ui_max', { right: 0, bottom: 0, width: 66, height: 44, size: 16 }),
]);
