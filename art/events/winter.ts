/*
 * Draws three winter scenes in a harbour and four wrapped presents as SVG. The scenes share
 * `scene`, which paints sky, houses and snowy ground, lays the motif it is given on top, and lets
 * flakes fall over it all. The presents are separate pictures that differ in paper, ribbon and
 * size. Positions come from fixed formulas or from a seeded row of numbers, so no caller has to
 * pass in any layout.
 */
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { everywhere, place, steps } from './place';

/** The end of the year in the harbour: snow, a crane that was dressed as a tree, and windows with light. */

const bulbs = ['#ffcf6a', '#ff7a5a', '#7ad8f0', '#9af0a0'];

const house = (x: number, wide: number, tall: number, isLit: boolean) => {
  // `top` is where the wall ends and the roof begins: a `tall` of 90 gives 470. The walls go down
  // to 570, below the edge of the snow, which is painted later and hides their foot.
  const top = 560 - tall;
  return (
    path(`M${x} 570V${top}L${x + wide / 2} ${top - wide * 0.42}L${x + wide} ${top}V570Z`, '#2c3858') +
    path(
      `M${x - 12} ${top + 6}L${x + wide / 2} ${top - wide * 0.46}L${x + wide + 12} ${top + 6}L${x + wide + 4} ${top + 16}L${x + wide / 2} ${top - wide * 0.3}L${x - 4} ${top + 16}Z`,
      '#e4eef8',
    ) +
    [0.2, 0.58]
      .map((at) =>
        path(
          `M${x + wide * at} ${top + 30}h${wide * 0.22}v${wide * 0.26}h${-wide * 0.22}Z`,
          isLit ? '#ffd27a' : '#1a2440',
        ),
      )
      .join('')
  );
};

const garland = (y: number, seed: number) => {
  // The squared sine is 0 at x -210 and again every 340 units, where the cord is fastened, and 1
  // halfway between, where it sags by 46. At x -40 a garland with y 40 hangs at 86. Cord and bulbs
  // both ask this function, which keeps the bulbs on the cord.
  const hang = (x: number) => y + Math.sin(((x + 210) / 340) * Math.PI) ** 2 * 46;
  const cord = steps(86, -210, 20)
    .map((x, i) => `${i ? 'L' : 'M'}${x} ${hang(x).toFixed(1)}`)
    .join('');
  // `seed` only shifts the colours, so garlands with neighbouring seeds show different colours at
  // the same x.
  const lights = steps(42, -200, 40)
    .map(
      (x, i) =>
        circle(x, hang(x) + 7, 15, bulbs[(i + seed) % 4], 'opacity=".22"') +
        circle(x, hang(x) + 7, 5, bulbs[(i + seed) % 4]),
    )
    .join('');
  return line(cord, '#16203a', 3) + lights;
};

/** Beams of a crane, with lamps up to its top. */
const tree = (x: number) => {
  const rows = steps(6, 0, 1).map((i) => {
    // Rows go from the ground up, from y 560 and half a width of 150 to y 210 and 30. A row is 84
    // high but they follow at 70, so the next one covers the upper 14 and no gap shows.
    const [y, half] = [560 - i * 70, 150 - i * 24];
    return (
      path(
        `M${x - half} ${y}H${x + half}L${x + half * 0.52} ${y - 84}H${x - half * 0.52}Z`,
        mixColors('#1f5a4a', '#3f8a68', i / 6),
      ) + path(`M${x - half} ${y}H${x + half}L${x + half - 12} ${y - 10}H${x - half + 12}Z`, '#e4eef8')
    );
  });
  const lamps = steps(26, 0, 1).map((i) => {
    const share = i / 26;
    // The swing narrows with the height as the tree does, from 140 at the foot to about 27 at the
    // last lamp. Steps of 1.9 in the sine throw the lamps from side to side: lamp 1 is 128 to the
    // right of the middle.
    const swing = Math.sin(i * 1.9) * (140 - share * 118);
    return (
      circle(x + swing, 545 - share * 380, 13, bulbs[i % 4], 'opacity=".25"') +
      circle(x + swing, 545 - share * 380, 4.5, bulbs[i % 4])
    );
  });
  return (
    rows.join('') +
    lamps.join('') +
    circle(x, 112, 46, '#ffe9a0', 'opacity=".3"') +
    path(
      `M${x} 84L${x + 8} 104L${x + 28} 106L${x + 12} 118L${x + 18} 138L${x} 126L${x - 18} 138L${x - 12} 118L${x - 28} 106L${x - 8} 104Z`,
      '#ffe08a',
    )
  );
};

/** A letter box in the snow, and letters on a line. */
const letters = (x: number) =>
  steps(7, x - 330, 110)
    .map((at, i) => {
      const y = 250 + (i % 2) * 18;
      // The letter turns by -5, 0 or 5 degrees about the middle of its upper edge, so it swings
      // from the point where it hangs.
      return `<g transform="rotate(${(i % 3) * 5 - 5} ${at} ${y})">${path(`M${at - 34} ${y}h68v48h-68Z`, '#f4ecd8')}${line(`M${at - 34} ${y}l34 28l34 -28`, '#b9a888', 2.5)}${circle(at, y + 27, 6, '#c0392b')}</g>`;
    })
    .join('') +
  path(`M${x - 60} 420Q${x - 60} 360 ${x} 360T${x + 60} 420V540H${x - 60}Z`, '#c0392b') +
  path(`M${x - 60} 420Q${x - 60} 360 ${x} 360L${x} 540H${x - 60}Z`, '#e0604a') +
  path(`M${x - 36} 430H${x + 36}V442H${x - 36}Z`, '#2a0c0c') +
  path(`M${x - 68} 404Q${x - 56} 344 ${x} 342T${x + 68} 404Q${x + 30} 384 ${x} 388T${x - 68} 404Z`, '#eef4fa') +
  path(`M${x - 12} 540H${x + 12}V600H${x - 12}Z`, '#3a4458');

const scene = (more: string, seed: number) => {
  const random = randomRow(seed);
  // A flake takes four numbers from the row, for x, y, radius and opacity, in that order. One more
  // call in between would move all the flakes after it.
  const snow = Array.from({ length: 150 }, () =>
    circle(
      -200 + random() * 1680,
      -110 + random() * 930,
      1 + random() * 3,
      '#ffffff',
      `opacity="${(0.25 + random() * 0.6).toFixed(2)}"`,
    ),
  ).join('');
  // The ground has to come after the houses and the warm glow, as it covers the foot of both. The
  // houses vary by remainders: house 2 stands at x 228, is 120 + 62 % 50 = 132 wide and 90 + 94 %
  // 90 = 94 tall. Houses 1, 4 and 7 have dark windows.
  return place(
    downGradient('sky', [0, '#101a3a'], [0.45, '#34507a'], [0.7, '#8aa8c4']) +
      downGradient('snow', [0, '#dfeaf4'], [0.35, '#9ab4cc'], [1, '#3a5070']) +
      roundGradient('warm', [
        [0, '#ffd890', 0.5],
        [1, '#ffd890', 0],
      ]) +
      path(everywhere, 'url(#sky)') +
      steps(8, -220, 224)
        .map((x, i) => house(x, 120 + ((i * 31) % 50), 90 + ((i * 47) % 90), i % 3 !== 1))
        .join('') +
      '<ellipse cx="700" cy="520" rx="620" ry="220" fill="url(#warm)"/>' +
      path('M-210 556Q80 520 380 548T900 540T1490 556V840H-210Z', 'url(#snow)') +
      more +
      snow,
  );
};

export const winterGifts = () => scene(tree(740), 5);
export const winterLights = () => scene(garland(40, 0) + garland(130, 1) + garland(215, 2) + tree(700), 9);
export const winterWishes = () => scene(line('M-210 240Q700 290 1490 230', '#16203a', 3) + letters(760), 13);

const papers = [
  ['#4f9a6a', '#f0d08a'],
  ['#c0392b', '#f4ecd8'],
  ['#3f6fa8', '#ffc24a'],
  ['#7a4ab8', '#ffe08a'],
] as const;
/**
 * Read with the same `step` as `papers`, so both lists need the same length; a paper without a
 * size would end up as `scale(undefined)`.
 */
const sizes = [0.52, 0.7, 0.86, 1];

/** Wrapped, the larger the more is in it. */
const present = (step: number) => () => {
  const [paper, ribbon] = papers[step];
  const dark = mixColors(paper, '#0b121b', 0.35);
  const light = mixColors(paper, '#ffffff', 0.22);
  const band = mixColors(ribbon, '#0b121b', 0.25);
  // The origin is on the ground at the middle of the view. Scaling about it keeps the smaller
  // presents on the same ground line, in a frame of the same size.
  return svg(
    { width: 230, height: 280, view: [-115, -270, 230, 280] },
    `<g transform="scale(${sizes[step]})"><ellipse rx="112" ry="12" fill="#05090e" opacity=".35"/>${
      path('M-96 -150H60V0H-96Z', paper) +
      path('M60 -150L100 -176V-26L60 0Z', dark) +
      path('M-104 -176H52L100 -206H-56Z', light) +
      path('M-104 -176H60V-146H-104Z', light) +
      path('M60 -176L104 -206V-174L60 -146Z', dark) +
      path('M-36 -176H0V0H-36Z', ribbon) +
      path('M0 -176L46 -206H12L-36 -176Z', ribbon) +
      path('M-14 -190Q-90 -250 -70 -262Q-40 -270 -8 -200Z', band) +
      path('M-10 -190Q50 -262 66 -250Q84 -232 2 -190Z', ribbon) +
      circle(-6, -194, 13, band)
    }</g>`,
  );
};

/**
 * The keys are `present0` to `present3`, taken from the position in `papers`, so reordering that
 * list changes which present a name gives.
 */
export const winterPieces: Record<string, () => string> = Object.fromEntries(
  papers.map((_, step) => [`present${step}`, present(step)]),
);
