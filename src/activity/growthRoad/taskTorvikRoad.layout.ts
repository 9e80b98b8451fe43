/*
 * Lays out the small growth road box with a title, a note, a progress bar with its numbers and a
 * red dot at the corner.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { taskTorvikRoad } from './taskTorvikRoad';

/**
 * The bar stops 74 from the right edge; the numbers take 12 + 56 = 68 of that, which leaves a gap
 * of 6.
 */
export default widget(
  taskTorvikRoad,
  188,
  82,
  [
    framed('face', 'ui/panel', whole, [
      text('_labTitle', { key: '3_torvikRoadName', left: 12, right: 12, top: 8, size: 17, bold: true }),
      text('_labNote', { left: 12, right: 12, top: 31, size: 16, color: color.dim }),
      progressBar('_bar', { left: 12, right: 74, bottom: 14, height: 5 }),
      text('_labProgress', { right: 12, bottom: 7, width: 56, size: 16, weight: 600, color: color.cyan }),
    ]),
    redDot({ right: -3, top: -5 }),
  ],
  {
    // Both components go onto the widget's own node, so the entire box can be tapped.
    with: (node) => {
      has(Button)(node);
      has(Reminder)(node);
    },
  },
);
