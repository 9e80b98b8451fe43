/*
 * Describes one landing of the growth road as a tappable widget: the island's picture with the
 * sign of its stage below. Places and sizes come from the landings table, so a landing is moved or
 * scaled there.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { landings, landingView } from './landings';
import { roadLanding } from './roadLanding';

const [left, top, width, height] = landingView;
const signWidth = 196;

/** Its middle is the middle of the floor. */
export const landingPiece = (stage: number): Piece => {
  // The stage counts from 0 and must be an index of landings. The island shrinks with size while
  // the sign keeps its own, so names stay readable on the far landings.
  const { x, y, size } = landings[stage];
  return widget(
    roadLanding,
    200,
    2 * (70 * size + 44),
    [
      picture('_island', '', {
        centerX: (left + width / 2) * size,
        centerY: -(top + height / 2) * size,
        width: width * size,
        height: height * size,
      }),
      framed('_sign', 'ui/panel', { centerY: -70 * size - 22, width: signWidth, height: 42 }, [
        text('_labStage', { left: 14, width: 20, size: 22, bold: true }),
        text('_labName', { left: 38, right: 30, size: 17, weight: 600 }),
        picture('_done', 'ui/check', { right: -6, top: -8, width: 26, height: 24 }),
        picture('_locked', 'ui/lock', { right: 9, width: 16, height: 19, color: color.dim }),
      ]),
    ],
    { centerX: x, centerY: y, with: has(Button) },
  );
};
