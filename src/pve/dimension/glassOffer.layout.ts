/*
 * Lays out one offer that can be touched: a figure in a glow on its plinth, and a plate below with
 * name, badges, value and note. glassOffer gets its nodes by these names.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, text, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { glassOffer } from './glassOffer';

/**
 * The name stops 80 short of the plate's right edge to clear the badges, which reach in to 44 + 28
 * = 72. The figure has its anchor at the bottom, so pictures of different heights stand on the
 * same line.
 */
export default widget(
  glassOffer,
  336,
  488,
  [
    picture('_plinth', '', { top: 118, width: 238, height: 288 }),
    picture('_glow', 'ui/glow', { top: 40, width: 320, height: 320, color: '#e4ffb0', opacity: 120 }),
    picture('_figure', '', { bottom: 192, anchorY: 0 }),
    framed('_plate', 'ui/panel', { left: 0, right: 0, bottom: 0, height: 112 }, [
      text('_labName', { left: 16, right: 80, top: 10, size: 22, bold: true }),
      picture('_badge0', '', { right: 44, top: 11, width: 28, height: 28 }),
      picture('_badge1', '', { right: 12, top: 11, width: 28, height: 28 }),
      text('_labWhat', { left: 16, right: 120, top: 44, size: 18, weight: 600, color: color.synced }),
      text('_labValue', { right: 14, top: 42, width: 110, size: 22, bold: true }),
      placed('_head', head, { left: 12, bottom: 6, width: 34, height: 34 }),
      text('_labNote', { left: 16, right: 14, bottom: 12, size: 17, color: color.dim }),
    ]),
  ],
  { with: has(Button) },
);
