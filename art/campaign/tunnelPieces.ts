/*
 * Draws the pieces of a tunnel map as separate pictures. Corridors and rock share one square cell,
 * so they can lie side by side, and a corridor's arms run to the middle of the cell's sides to
 * meet those of its neighbour. Corridors are made from their open sides, while the other pieces
 * take no input and are found by name.
 */
import { colors } from '../draw/palette';
import { circle, downGradient, line, path, rightGradient, roundGradient, svg } from '../draw/svg';

const cell = 100;
/**
 * The order is the order of the bits: top 1, right 2, bottom 4, left 8.
 */
const ends = ['M50 50V0', 'M50 50H100', 'M50 50V100', 'M50 50H0'];

/** A piece of corridor seen from above; `ways` has a bit for each side, clockwise from the top. */
export function corridor(ways: number, isLit: boolean): string {
  // For example, 5 is 1 + 4 and keeps the arms to the top and bottom. With 0 there are no arms and
  // just the hub remains.
  const arms = ends.filter((_, index) => ways & (1 << index)).join('');
  const [wall, floor] = isLit ? ['#8fe6f5', '#1c5b70'] : ['#55718a', '#1f3040'];
  // The hub is a little wider than the arms, 24 against half of 40, and rounds off the crossing.
  // Wall and floor differ by 3 on each side in both. All walls are painted before any floor, so
  // that no wall cuts across the open middle.
  const hub = (r: number, ink: string) => circle(50, 50, r, ink);
  return svg(
    { width: cell, height: cell },
    line(arms, wall, 40) +
      hub(24, wall) +
      line(arms, floor, 34) +
      hub(21, floor) +
      (isLit
        ? line(arms, colors.cyan, 14, 'stroke-opacity=".35"') + line(arms, '#d8fbff', 5) + hub(9, '#d8fbff')
        : line(arms, '#34495e', 4, 'stroke-dasharray="7 6"') + hub(6, '#34495e')),
  );
}

/** Rock between the corridors. */
const earth = () =>
  svg(
    { width: cell, height: cell },
    downGradient('e', [0, '#233242'], [1, '#182431']) +
      path('M1 1H99V99H1Z', 'url(#e)') +
      path('M1 1H40L24 26L1 34ZM99 60L78 74L72 99H99Z', '#2b3c4e', 'opacity=".7"') +
      path('M99 1H70L82 20L99 24ZM1 70L18 80L22 99H1Z', '#121c27', 'opacity=".7"'),
  );

/** A guard's lamp, and the light that falls from it over a column. */
const lamp = () =>
  svg(
    { width: 60, height: 44 },
    path('M20 4H40L44 12H16Z', '#5b7790') +
      path('M12 12H48L56 34H4Z', '#2f475c', 'stroke="#86a3b8" stroke-width="2"') +
      path('M9 34H51L46 42H14Z', '#ffe9a8'),
  );
/**
 * Five cells high. It stays see-through down to the end, so what lies in the column still shows.
 */
const lamplight = () =>
  svg(
    { width: cell, height: 500 },
    downGradient('l', [0, '#ffe9a8', 0.62], [0.5, '#ffc94d', 0.36], [1, '#ffb52e', 0.26]) +
      path('M0 0H100V500H0Z', 'url(#l)') +
      path('M0 0H3V500H0ZM97 0H100V500H97Z', '#ffe9a8', 'opacity=".7"'),
  );
/**
 * As wide as a cell, with the arrow at its right edge pointing to the next column.
 */
const lampNext = () => svg({ width: cell, height: 26 }, path('M82 2L98 13L82 24V17H76V9H82Z', colors.amber));

/** Whoever sneaks in: a cloak, a hat and no face. */
const spy = () =>
  svg(
    { width: 60, height: 72 },
    roundGradient('s', [
      [0, colors.cyan, 0.55],
      [1, colors.cyan, 0],
    ]) +
      circle(30, 38, 30, 'url(#s)') +
      path('M30 26L50 62L42 66H18L10 62Z', '#1c3a4c', `stroke="${colors.cyan}" stroke-width="2"`) +
      path('M30 26L38 64H30Z', '#2c566c') +
      circle(30, 24, 10, '#0e1a25') +
      path('M12 20H48L44 25H16ZM20 8H40L42 19H18Z', '#2c566c', `stroke="${colors.cyan}" stroke-width="2"`) +
      path('M23 25H28V28H23ZM32 25H37V28H32Z', '#d8fbff'),
  );

/** A ladder up into the light. */
const exit = () =>
  svg(
    { width: 84, height: 96 },
    rightGradient('x', [0, '#2b475e'], [0.5, '#58788f'], [1, '#2b475e']) +
      downGradient('y', [0, '#c9ffd9'], [1, '#2f8a55']) +
      path('M14 2H70L80 14V94H4V14Z', 'url(#x)') +
      path('M20 12H64L70 20V94H14V20Z', 'url(#y)') +
      line('M30 14V94M54 14V94M30 28H54M30 44H54M30 60H54M30 76H54', '#10241a', 5),
  );

/**
 * The keys are the names the pieces are asked for by, so renaming a function here renames its
 * picture. The corridor is left out because it needs arguments.
 */
export const tunnelPieces: Record<string, () => string> = { earth, lamp, lamplight, lampNext, spy, exit };
