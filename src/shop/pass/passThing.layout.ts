/*
 * Lays out the 120 by 124 tile of passThing. The names of the nodes must stay those that show
 * reads from $ui, where it loads the picture of _thing, colours _plate and turns _light, _tick and
 * _dot on or off.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { passThing } from './passThing';

/**
 * Ink outline, 2 wide, that sets the number off from the picture it overlaps.
 */
const outline = { color: color.ink, width: 2 };

export default widget(
  passThing,
  120,
  124,
  [
    picture('_light', 'ui/glow', { bottom: -6, width: 150, height: 90, color: color.amber }),
    picture('_plate', 'ui/shop/plate', { bottom: 0, width: 84, height: 25 }),
    picture('_thing', '', { bottom: 12, width: 88, height: 88 }),
    text('_labNum', { bottom: 8, centerX: 38, width: 74, size: 24, bold: true, outline }),
    picture('_tick', 'ui/check', { bottom: 18, width: 34, height: 32 }),
    picture('_dot', 'ui/dot', { right: 8, top: 8, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);
