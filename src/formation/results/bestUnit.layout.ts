import { Skeleton } from '../../engine/skeleton/Skeleton';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, widget } from '../../foundation/layout/pieces';
import { bestUnit } from './bestUnit';

/** How a battle ended for whoever looks at the screen. */
export type Outcome = 'won' | 'lost';

/** Of a unit with its feet at 0: they stand below the screen. */
const unitScale = 2.5;
const feet = -560;

const lights = {
  won: {
    haze: '#ff9a3c',
    beams: '#ffc46a',
    rims: ['#ffe3a6', '#ffb04a'],
    badge: 'mvp',
    shade: 0.4,
    rim: 2.4,
    brightness: 255,
  },
  lost: {
    haze: '#35597a',
    beams: '#4d7697',
    rims: ['#8fb4cc', '#5f86a3'],
    badge: 'svp',
    shade: 0.75,
    rim: 1.6,
    brightness: 170,
  },
};

/** The best unit of a team in its light. The widget takes the left part of a screen. */
export function bestUnitOf(outcome: Outcome): Piece {
  const { haze, beams, rims, badge, shade, rim, brightness } = lights[outcome];
  const lighting = {
    rims: rims.map((tint, index) => ({ color: tint, x: index ? rim : -rim, y: rim * 0.7 })),
    shade: { color: color.ink, amount: 255 * shade, from: 20, to: 240 },
  };
  return widget(bestUnit, 580, 720, [
    picture('haze', 'ui/glow', { width: 1500, height: 1400, centerY: 40, color: haze, opacity: 190 }),
    picture('_beams', 'ui/result/beams', { width: 1900, height: 1900, centerY: 60, color: beams, opacity: 0 }),
    box('_unit', { centerY: feet }, [
      box('_spine', { scale: unitScale, with: has(Skeleton, { lighting, brightness }) }),
    ]),
    picture('low', 'ui/result/low', { left: -400, right: -700, bottom: 0, height: 300 }),
    picture('_imgSvp', `ui/result/${badge}`, {
      centerX: -146,
      bottom: 74,
      width: 236,
      height: 46,
      opacity: 0,
    }),
  ]);
}
