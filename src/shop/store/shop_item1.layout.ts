/*
 * Builds the tab that shop_item1 fills, in a size the caller chooses: a framed button with title,
 * lock and red dot.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { shop_item1 } from './shop_item1';

/**
 * The edge also decides the alignment: above 10 the title stands left, otherwise centred.
 */
export const shopTab = (width: number, height: number, edge: number): Piece =>
  widget(shop_item1, width, height, [
    framed(
      '_ground',
      'ui/panel',
      {
        ...whole,
        // Adds both components to the same node, as shop_item1 looks for $Reminder on _ground.
        with: (node) => {
          has(Button)(node);
          has(Reminder)(node);
        },
      },
      [
        text('_labTitle', { left: edge, right: edge, size: 19, weight: 600, align: edge > 10 ? 'left' : 'center' }),
        picture('_locked', 'ui/lock', { right: 10, width: 16, height: 19, color: color.dim }),
        redDot(),
      ],
    ),
  ]);

export default shopTab(176, 54, 18);
