/*
 * Lays out one row of the robot list, as wide as the list itself, and makes the whole row a
 * button. What depends on the robot starts empty or hidden and is filled in by the row's class.
 */
import { Button } from '../../../engine/ui/Button';
import { redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, clipped, framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { starRow } from '../../../units/pieces/starRow';
import { reinforceTagItemPrefab } from './reinforceTagItemPrefab';

const outline = { color: color.ink, width: 3 };

/**
 * The clipped layer lies 2 inside the row, so the frame's rim stays visible around it. The head
 * reaches 12 past the layer's right edge and is cut there, leaving 112 of its 124.
 */
export default widget(
  reinforceTagItemPrefab,
  236,
  93,
  [
    framed('ground', 'ui/row', whole),
    framed('_kuang', 'ui/panelOn', { ...whole, active: false }),
    clipped('_layer', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('_sp', '', whole),
      picture('_head', '', { right: -12, top: 0, width: 124, height: 90 }),
    ]),
    text('_heroName', { size: 19, bold: true, left: 16, top: 12, width: 150, outline }),
    placed('_starsPrefab', starRow(18), { left: 13, top: 38 }),
    text('_addNum', { size: 19, weight: 600, color: color.cyan, left: 16, bottom: 8, width: 60, outline }),
    box('_lock', { left: 14, bottom: 9, width: 20, height: 24, active: false }, [
      picture('icon', 'ui/lock', { width: 18, height: 21 }),
    ]),
    box('_redNode', { right: 0, top: 0, width: 16, height: 16, active: false }, [redDot({ active: true })]),
  ],
  { with: has(Button) },
);
