import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, type Piece, picture, placed, type ScreenClass, text, widget } from '../../foundation/layout/pieces';

/** A box whose bar runs 40 above its lower edge. */
export const prizeBox = (type: ScreenClass): Piece =>
  widget(
    type,
    88,
    124,
    [
      picture('_glow', 'ui/glow', { top: -14, width: 130, height: 110, color: color.amber, opacity: 170 }),
      picture('_chest', '', { bottom: 50, width: 74, height: 74, anchorY: 0 }),
      picture('_gou', 'ui/check', { top: 24, width: 30, height: 28 }),
      text('_labNeeded', { bottom: 0, width: 80, size: 17, bold: true, align: 'center' }),
      placed('_dot', redDot(), { right: 8, top: 4 }),
    ],
    { with: has(Button) },
  );
