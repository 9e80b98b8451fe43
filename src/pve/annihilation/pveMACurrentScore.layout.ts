/*
 * Lays out the small grade display as a widget of 120 by 110, held to the left edge. The picture
 * starts with opacity 0 because it has no image until the class stamps the first grade. The button
 * covers the whole widget, and the tip beside it stays inactive until that button is pressed.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, widget } from '../../foundation/layout/pieces';
import { pveMACurrentScore } from './pveMACurrentScore';

export default widget(
  pveMACurrentScore,
  120,
  110,
  [
    text('caption', {
      key: '4_MA24',
      top: 0,
      left: 0,
      right: 0,
      size: 17,
      weight: 600,
      align: 'center',
      color: color.dim,
    }),
    picture('_score', '', { bottom: 8, width: 72, height: 72, opacity: 0 }),
    box('_help', { width: 120, height: 110, with: has(Button) }),
    framed('_tip', 'ui/panel', { left: 128, top: 8, width: 340, height: 66, active: false }, [
      text('label', { key: '4_MA25', left: 14, right: 14, height: 54, size: 17, flow: 'fit' }),
    ]),
  ],
  { left: 16, top: 84, safe: true },
);
