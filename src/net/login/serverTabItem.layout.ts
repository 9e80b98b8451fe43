/*
 * Draws a group's tab as a plain and a lit frame in the same place, of which serverTabItem shows
 * one.
 */
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { serverTabItem } from './serverTabItem';

export default widget(serverTabItem, 176, 50, [
  framed('_off', 'ui/panel', whole, [text('_labOff', { size: 19, weight: 600, left: 16, right: 12 })]),
  framed('_on', 'ui/panelOn', whole, [
    text('_labOn', { size: 19, weight: 600, color: color.cyan, left: 16, right: 12 }),
  ]),
]);
