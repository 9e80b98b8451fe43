/*
 * Lays the lids, inactive at first, over the portrait at the same size.
 */
import { box, picture, whole, widget } from '../../foundation/layout/pieces';
import { bustFigure } from './bustFigure';

export default widget(bustFigure, 360, 520, [
  box('_breath', whole, [picture('_portrait', '', whole), picture('_lids', '', { ...whole, active: false })]),
]);
