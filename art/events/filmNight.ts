/*
 * Paints a film evening as SVG strings: a hall with a light beam and a row of heads, a perforated
 * strip, and six small frames. The hall and the strip are drawn by functions of their own, while
 * the frames are data, turned into pictures by one shared function. That function returns another
 * for each scene, so a frame is painted only when its entry in the exported table is called.
 */
import { mixColors } from '../draw/palette';
import { circle, downGradient, group, path, roundGradient, svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { againstLight, standingSolids } from '../units/portrait';
import { everywhere, place, steps } from './place';

/** Old films on the wall of a hangar, and who came to see them. */

export const cinema = () => {
  const heads = steps(18, -190, 98)
    .map((x, i) => {
      // Multiplying by 37 and taking the remainder scatters the heights without a random source,
      // so every call gives the same row. The first three are 800, 807 and 814, and the result
      // stays between 800 and 829, above the lower edge at 840.
      const y = 800 + ((i * 37) % 30);
      return (
        path(
          `M${x - 46} 840V${y}Q${x - 40} ${y - 22} ${x} ${y - 24}Q${x + 40} ${y - 22} ${x + 46} ${y}V840Z`,
          '#0a0706',
        ) + circle(x, y - 34, 24, '#0a0706')
      );
    })
    .join('');
  // The heads come last so that they stand dark before the beam, which widens from 60 at the top
  // to 1060 at y 700.
  return place(
    roundGradient(
      'wall',
      [
        [0, '#5a4232'],
        [0.5, '#2a1e1a'],
        [1, '#0c0908'],
      ],
      'cx=".56" cy=".55" r=".7"',
    ) +
      downGradient('beam', [0, '#ffe6b8', 0.26], [1, '#ffe6b8', 0.02]) +
      path(everywhere, 'url(#wall)') +
      path('M720 -120H780L1300 700H240Z', 'url(#beam)') +
      heads,
  );
};

/** Perforated above and below; what is between shows through. */
const filmStrip = () => {
  const holes = (y: number) => steps(11, 8, 32).map((x) => `M${x} ${y}h16v15h-16Z`);
  // The opening is 320 by 198, which leaves room for a frame of 320 by 196. Opening and holes are
  // outlines within the same path as the strip, and the even-odd rule is what leaves them
  // unfilled.
  const [wide, high] = [352, 266];
  return svg(
    { width: wide, height: high },
    path(
      `M0 0H${wide}V${high}H0ZM16 34V${high - 34}H${wide - 16}V34Z${[...holes(9), ...holes(high - 24)].join('')}`,
      '#140e0a',
      'fill-rule="evenodd"',
    ) + path(`M0 0H${wide}V2H0ZM0 ${high - 2}H${wide}V${high}H0Z`, '#8a6a44', 'opacity=".6"'),
  );
};

interface Scene {
  /** Who stands there, with place and size. */
  cast: readonly (readonly [unit: string, x: number, scale: number])[];
  /**
   * Mixed darker for the top of the frame and lighter for the bottom; it also tints the hills.
   */
  sky: string;
  sun: readonly [x: number, y: number, r: number];
}

/**
 * The position gives the name: the first scene becomes film1. A scene put in the middle renames
 * those after it.
 */
const scenes: readonly Scene[] = [
  { cast: [['21401', 160, 0.2]], sky: '#e0a860', sun: [160, 110, 46] },
  {
    cast: [
      ['24401', 90, 0.16],
      ['24501', 210, 0.2],
    ],
    sky: '#d89a6a',
    sun: [80, 60, 30],
  },
  { cast: [['20508', 190, 0.25]], sky: '#c87a4a', sun: [190, 90, 66] },
  {
    cast: [
      ['22501', 110, 0.18],
      ['26501', 220, 0.18],
    ],
    sky: '#9a8a78',
    sun: [240, 44, 22],
  },
  { cast: [['23501', 210, 0.2]], sky: '#d8b078', sun: [110, 130, 54] },
  {
    cast: [
      ['20508', 110, 0.3],
      ['21501', 262, 0.1],
    ],
    sky: '#b9643c',
    sun: [250, 70, 34],
  },
];

/**
 * Figures and ground share this colour, so the feet melt into the strip that is painted over them
 * from y 170.
 */
const shadow = '#2a1810';

/** One frame: dark shapes before a low sun. */
const film =
  ({ cast, sky, sun: [x, y, r] }: Scene) =>
  () =>
    svg(
      { width: 320, height: 196 },
      downGradient('s', [0, mixColors(sky, '#2a1810', 0.55)], [0.75, sky], [1, mixColors(sky, '#fff0d0', 0.4)]) +
        downGradient('f', [0, '#140e0a', 0.55], [0.35, '#140e0a', 0], [0.6, '#140e0a', 0], [1, '#140e0a', 0.85]) +
        path('M0 0H320V196H0Z', 'url(#s)') +
        circle(x, y, r, '#ffeec8', 'opacity=".9"') +
        path('M0 158L60 146L130 156L220 144L320 158V196H0Z', mixColors(sky, shadow, 0.7)) +
        cast
          .map(([unit, left, scale]) =>
            group(
              `translate(${left} 172) scale(${scale})`,
              drawSolids(againstLight(standingSolids(unit), shadow), { grain: 5 }),
            ),
          )
          .join('') +
        path('M0 170H320V196H0Z', shadow) +
        path('M0 0H320V196H0Z', 'url(#f)'),
    );

export const filmPieces: Record<string, () => string> = {
  filmStrip,
  ...Object.fromEntries(scenes.map((scene, index) => [`film${index + 1}`, film(scene)])),
};
