/*
 * Draws a night street as one SVG string: a row of houses, a string of lanterns and a street whose
 * lines draw together toward the houses. Houses and lanterns are built as strings first and joined
 * inside `place`, where the order of joining is the order of painting, so the street starts over
 * the feet of the houses and the lanterns hang in front of all else. Sizes and lit windows follow
 * from the index, not from chance.
 */
import { mixColors } from '../draw/palette';
import { circle, downGradient, line, path, roundGradient } from '../draw/svg';
import { everywhere, place, steps } from './place';

/** The last stall that is open: lanterns, shutters, and one window in which somebody yawns. */
export const nightStall = () => {
  const houses = steps(10, -240, 178)
    .map((x, i) => {
      const tall = 170 + ((i * 61) % 120);
      const wall = mixColors('#2a2348', '#141226', (i % 4) / 4);
      const windows = [0, 1, 2].map((j) => {
        // Of the thirty windows three pass, counting from 0: the left one of house 3 (15 % 11 is
        // 4), the right one of house 4 (26 % 11) and the middle one of house 9 (48 % 11).
        const isLit = (i * 5 + j * 3) % 11 === 4;
        return path(
          `M${x + 24 + j * 48} ${430 - tall}h26v34h-26Z`,
          isLit ? '#ffcf7a' : '#0d0c1a',
          isLit ? '' : 'opacity=".6"',
        );
      });
      return (
        path(`M${x} 420V${404 - tall}L${x + 82} ${372 - tall}L${x + 166} ${404 - tall}V420Z`, wall) + windows.join('')
      );
    })
    .join('');
  const lanterns = steps(9, -150, 190)
    .map((x, i) => {
      const y = 120 + (i % 2) * 22;
      return (
        circle(x, y, 120, 'url(#glow)') +
        path(
          `M${x - 13} ${y - 16}H${x + 13}L${x + 18} ${y}L${x + 13} ${y + 16}H${x - 13}L${x - 18} ${y}Z`,
          i % 2 ? '#ff7a4a' : '#ffb84a',
        ) +
        path(
          `M${x - 8} ${y - 21}H${x + 8}V${y - 16}H${x - 8}ZM${x - 8} ${y + 16}H${x + 8}V${y + 20}H${x - 8}Z`,
          '#3a1a20',
        )
      );
    })
    .join('');
  return place(
    downGradient('sky', [0, '#0b0d24'], [0.5, '#2c2352'], [0.62, '#5a3358']) +
      downGradient('street', [0, '#3a2a4c'], [1, '#0c0a16']) +
      roundGradient('glow', [
        [0, '#ffc070', 0.6],
        [0.35, '#ff9a50', 0.2],
        [1, '#ff9a50', 0],
      ]) +
      path(everywhere, 'url(#sky)') +
      circle(1060, 30, 46, '#f4ecd0') +
      circle(1080, 18, 42, '#141434') +
      houses +
      path('M-210 420H1490V840H-210Z', 'url(#street)') +
      line(
        steps(13, -200, 140)
          .map((x) => `M${640 + (x - 640) * 0.7} 420L${640 + (x - 640) * 1.7} 840`)
          .join(''),
        '#0c0a16',
        3,
        'opacity=".5"',
      ) +
      line('M-210 92Q60 140 320 104T860 104T1490 92', '#120e20', 3) +
      lanterns,
  );
};
