/*
 * Lays out one floor of the shaft, with all its states stacked in the same frame; pveFALevItem
 * shows the parts that fit. The button sits on `_face`, whose touches that class handles.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pveFALevItem } from './pveFALevItem';

/**
 * `_way` lies above the card's top edge, in the gap to the card before it.
 */
export default widget(pveFALevItem, 188, 72, [
  fill('_way', color.line, { left: 18, width: 4, top: -8, height: 8 }),
  framed('_face', 'ui/panel', dressed(whole, has(Button)), [
    text('_labFloor', { left: 12, width: 62, height: 60, size: 40, bold: true, align: 'center' }),
    text('_labState', { left: 80, right: 10, centerY: 12, size: 18, bold: true }),
    text('_labWaves', { left: 80, right: 10, centerY: -12, size: 17, color: '#c8f0f8' }),
    picture('_lock', 'ui/icon/lock', { right: 20, width: 26, height: 26, color: color.dim }),
    picture('_check', 'ui/check', { right: 12, centerY: 12, width: 20, height: 20 }),
  ]),
]);
