/*
 * Paints the rock, the shaft with its landings, and the cabin as three separate pictures. The
 * landings are spaced by the two numbers that the game's own code uses for floor heights, so
 * picture and game change together. The cabin is not part of the shaft's picture and can be moved
 * over it.
 */
import { floorHeight, lowest } from '../../src/activity/levelRace/floorHeight';
import { circle, downGradient, line, path, svg } from '../draw/svg';
import { litRoom, place, steps } from './place';

/** A lift in the rock under the harbour; it stops where something waits. */

export const shaftRoom = () =>
  place(
    litRoom(0.3, 0.55, [0, '#4f7a58'], [0.45, '#24402f'], [1, '#0a1511']) +
      line(
        steps(8, -60, 106)
          .map((y) => `M-210 ${y}H1490`)
          .join(''),
        '#0a1511',
        5,
        'opacity=".4"',
      ) +
      line(
        steps(7, -180, 270)
          .map((x, i) => `M${x} ${i % 2 ? -120 : 40}v160`)
          .join(''),
        '#0a1511',
        4,
        'opacity=".3"',
      ),
  );

const [wide, high] = [250, 556];

const liftShaft = () => {
  // Counted from the bottom upwards: y grows downwards in SVG, so the step is negative. The first
  // landing lies 4 below the height that the imported lowest value marks from the shaft's foot.
  const floors = steps(5, high - lowest + 4, -floorHeight);
  // Each landing is two ledges, from 0 to 56 and from 194 to 250, which leave 138 free in the
  // middle. The rails are stroked twice along one path, and the thin dashes on top give them their
  // pattern. Shaft and rails go first, so that ledges and lamps lie over them.
  return svg(
    { width: wide, height: high },
    downGradient('in', [0, '#060d0a'], [1, '#14241b']) +
      path(`M20 0H230V${high}H20Z`, '#3d5a48') +
      path(`M30 0H220V${high}H30Z`, 'url(#in)') +
      line(`M60 0V${high}M190 0V${high}`, '#7d9a86', 6) +
      line(`M60 0V${high}M190 0V${high}`, '#1c3024', 2, 'stroke-dasharray="4 12"') +
      line(`M118 0V${high}M132 0V${high}`, '#48604f', 2) +
      floors
        .map(
          (y) =>
            path(`M0 ${y}H56V${y + 10}H0ZM194 ${y}H250V${y + 10}H194Z`, '#a8c0ae') +
            path(`M0 ${y + 10}H56V${y + 16}H0ZM194 ${y + 10}H250V${y + 16}H194Z`, '#0a1511') +
            circle(230, y - 44, 6, '#ffc24a') +
            circle(230, y - 44, 16, '#ffc24a', 'opacity=".2"'),
        )
        .join(''),
  );
};

/** Its level stands on its door. */
const liftCabin = () =>
  svg(
    { width: 150, height: 96 },
    downGradient('c', [0, '#ffd27a'], [1, '#d8862a']) +
      path('M4 8H146V96H4Z', '#1a1208') +
      path('M8 12H142V90H8Z', 'url(#c)') +
      path('M0 4H150V14H0ZM0 86H150V96H0Z', '#8a949c') +
      path('M0 4H150V7H0Z', '#e0e8ee') +
      line('M30 14V86M120 14V86', '#8a4a14', 3) +
      path('M60 0H90V6H60Z', '#c0ccd4'),
  );

export const liftPieces: Record<string, () => string> = { liftShaft, liftCabin };
