/*
 * Draws a notice tab as two faces of the same size on top of each other, named by state: 'Off'
 * gives `_off`, `_imgOff` and `_labOff`. They differ in frame and ink, and noticePrefabTab shows
 * one of them.
 */
import { color, type FrameName } from '../../foundation/layout/look';
import { framed, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { noticePrefabTab } from './noticePrefabTab';

const face = (state: 'Off' | 'On', frame: FrameName, ink: string): Piece =>
  framed(`_${state.toLowerCase()}`, frame, whole, [
    picture(`_img${state}`, '', { left: 16, width: 26, height: 26, color: ink }),
    text(`_lab${state}`, { size: 19, weight: 600, color: ink, left: 54, right: 12 }),
  ]);

export default widget(noticePrefabTab, 240, 58, [
  face('Off', 'ui/panel', color.text),
  face('On', 'ui/panelOn', color.cyan),
]);
