/*
 * Draws the two halves of a duel, the gates that cover the right half, a shade for words and the
 * duelists themselves. Background and gates use the same frame and the same leaning cut, from x
 * 850 at the top to 477 at the bottom, so they fit when laid over each other. A change to the cut
 * therefore has to reach the stripes, ribs and marks too.
 */
import { colors } from '../draw/palette';
import { downGradient, path, svg } from '../draw/svg';
import { fade, glow } from '../draws/light';
import { fighter } from './fighter';

/** Two sides, each in its own light; the cut between them leans. Drawn higher than any screen needs. */

const frame = { width: 1740, height: 1120, view: [-230, -270, 1740, 1120] } as const;
/** From above the screen to below it. */
const [high, low] = [850, 477];
/**
 * Offsets from -276 to 276. Both sets of stripes shift by 373 on their way down, as the cut does,
 * and so stay parallel to it.
 */
const stripes = [-3, -2, -1, 0, 1, 2, 3].map((index) => index * 92);

/**
 * `cut` goes in last and lies over both sides; without it they simply meet.
 */
const sides = (cut = '') =>
  svg(
    frame,
    downGradient('mine', [0, '#071a28'], [0.2, '#071a28'], [0.64, '#12506c'], [0.88, '#071019']) +
      downGradient('theirs', [0, '#22080a'], [0.2, '#22080a'], [0.64, '#8a2c16'], [0.88, '#12070a']) +
      path('M-230 -270H1510V850H-230Z', 'url(#mine)') +
      path(`M${high} -270H1510V850H${low}Z`, 'url(#theirs)') +
      glow('left', 240, 330, 330, 320, fade(0, '#4fd1e8', 0.55, 1, '#4fd1e8', 0)) +
      glow('right', 1040, 330, 330, 320, fade(0, '#ff8a4a', 0.6, 1, '#ff6a4d', 0)) +
      path(
        stripes.map((x) => `M${x + 470} -270H${x + 486}L${x + 113} 850H${x + 97}Z`).join(''),
        '#bff2ff',
        'opacity=".07"',
      ) +
      path(
        stripes.map((x) => `M${x + 1270} -270H${x + 1286}L${x + 913} 850H${x + 897}Z`).join(''),
        '#ffd0b0',
        'opacity=".07"',
      ) +
      cut,
  );

/** Nobody gets in before it is time. */
const gates = () => {
  // Fourteen ribs, 80 apart, fill the height of 1120. Each is 74 high, so 6 of the dark ground
  // shows between two. The edge moves left by a third of the way down, which ends at about 477.
  const ribs = Array.from({ length: 14 }, (_, index) => {
    const y = -270 + index * 80;
    const x = high - (index * 80) / 3;
    return path(`M${x} ${y}H1510V${y + 74}H${x - 74 / 3}Z`, index % 2 ? '#26313c' : '#2c3945');
  });
  // Marks of 26 by 20 sit on the edge strip, which is 26 wide; their shift of 7 in 20 follows its
  // lean.
  const marks = Array.from({ length: 28 }, (_, index) => {
    const y = -270 + index * 40;
    const x = high - (index * 40) / 3;
    return `M${x} ${y}h26l-7 20h-26z`;
  });
  return svg(
    frame,
    path(`M${high} -270H1510V850H${low}Z`, '#10171e') +
      ribs.join('') +
      path(`M${high} -270h26L${low + 26} 850h-26Z`, '#0b1016') +
      path(marks.join(''), colors.amber, 'opacity=".8"'),
  );
};

/** Lets words stand on the foot of a picture. */
const shade = () =>
  svg(
    { width: 16, height: 300 },
    downGradient('s', [0, colors.ink, 0], [0.54, colors.ink, 0.94], [1, colors.ink, 0.96]) +
      path('M0 0H16V300H0Z', 'url(#s)'),
  );

/**
 * The lit version adds a bright line, 6 wide, along the cut.
 */
export const versusPieces = {
  versus: () => sides(),
  versusLit: () => sides(path(`M${high} -270h6L${low + 6} 850h-6Z`, '#ffe2a0')),
  gates,
  shade,
};

/**
 * Opposite turns make the two face each other; each takes the colours of its half.
 */
const lights = {
  left: { turn: 34, place: { rim: '#bff2ff', floor: '#2b7f9a' } },
  right: { turn: -34, place: { rim: '#ffb38a', floor: '#a8401a' } },
};

/** One of the two, turned towards the other. */
export const duelist = (side: 'left' | 'right', unit: string) =>
  svg(
    { width: 706, height: 890, view: [-353, -864, 706, 890] },
    fighter(unit, {
      at: [0, 0, 0.86],
      place: lights[side].place,
      camera: 1500,
      eye: 260,
      view: [2, lights[side].turn, 0],
    }),
  );
