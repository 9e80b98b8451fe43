/*
 * Lays out one rung of the ladder as a reusable widget: place, head, name, power and an arrow on a
 * framed ground. Both the rung and the head within it carry a Button, so each can be tapped for
 * itself.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { pvpQualifyingItem } from './pvpQualifyingItem';

/**
 * Exported beside the widget, so that whoever arranges rungs can reckon with the same size.
 */
export const rungSize = { width: 368, height: 66 };

/** A place of the ladder, and who holds it. */
export const rung: Piece = widget(
  pvpQualifyingItem,
  rungSize.width,
  rungSize.height,
  [
    framed('_ground', 'ui/panel', whole),
    text('_labRank', { left: 8, width: 76, size: 32, bold: true, align: 'center' }),
    box('_btnHead', { left: 92, width: 54, height: 54, with: has(Button) }, [
      placed('_head', head, { width: 54, height: 54 }),
    ]),
    text('_labName', { left: 158, right: 40, top: 10, size: 20, bold: true }),
    text('_labPower', { left: 158, right: 40, top: 36, size: 17, weight: 600, color: color.dim }),
    picture('_arrow', 'ui/icon/right', { right: 10, width: 28, height: 28, color: color.amber }),
  ],
  { with: has(Button) },
);
