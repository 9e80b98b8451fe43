/*
 * Draws a tiled pantry as a backdrop, and a jar in three separate layers: its dark back, the
 * coins, and the glass with marks and lid. The sizes come from `jar` in the app's own code;
 * `left`, `right`, `foot` and `body` are derived from them once, so back and glass share one
 * outline. The glass is nearly clear in its middle, so what lies under it shows through.
 */
import { jar } from '../../src/activity/savings/jar';
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, line, path, rightGradient, roundGradient, short, svg } from '../draw/svg';

/** A jar on a kitchen shelf. */

export const pantry = () => {
  const tiles = [
    ...Array.from({ length: 18 }, (_, i) => `M${-210 + i * 100} -120V560`),
    ...Array.from({ length: 8 }, (_, i) => `M-210 ${-120 + i * 86}H1490`),
  ].join('');
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'wall',
      [
        [0, '#3f7a86'],
        [0.5, '#20424e'],
        [1, '#0c1a22'],
      ],
      'cx=".3" cy=".45" r=".75"',
    ) +
      path('M-210 -120H1490V840H-210Z', 'url(#wall)') +
      line(tiles, '#0e222b', 3, 'opacity=".45"') +
      path('M-210 570H1490V592H-210Z', '#b9825a') +
      path('M-210 592H1490V616H-210Z', '#6a4228') +
      path('M-210 616H1490V840H-210Z', '#14100f'),
  );
};

const { width, height, floor, full } = jar;
const frame = { width, height };
/**
 * `foot` lies 12 below `height - floor`, the level from which `jarGlass` counts its marks, which
 * gives the glass a thick bottom.
 */
const [left, right, foot] = [26, width - 26, height - floor + 12];
const body = `M${left + 30} 74H${right - 30}Q${right} 92 ${right} 130V${foot - 26}Q${right} ${foot} ${right - 26} ${foot}H${left + 26}Q${left} ${foot} ${left} ${foot - 26}V130Q${left} 92 ${left + 30} 74Z`;

const jarBack = () =>
  svg(
    frame,
    `<ellipse cx="${width / 2}" cy="${foot + 4}" rx="${width * 0.46}" ry="14" fill="#05090e" opacity=".5"/>` +
      path(body, '#0f2a34', 'opacity=".75"'),
  );

/** Each coin a disc seen from the side or from above, the lower ones darker. */
const jarCoins = () => {
  // The row of random numbers is read six times for each coin, in a fixed order. One call more or
  // less changes every coin after it.
  const random = randomRow(5);
  const coins: { y: number; shape: string }[] = [];
  for (let i = 0; i < 300; i++) {
    const [x, y] = [left + 22 + random() * (right - left - 44), 6 + random() * (full - 10)];
    const [wide, high, angle] = [15 + random() * 5, 5 + random() * 9, random() * 70 - 35];
    const lit = 0.2 + random() * 0.6;
    const gold = mixColors('#b8791c', '#ffd877', lit);
    // The darker ellipse, 3 lower, is the coin's thickness. The smaller `high` is against `wide`,
    // the more the coin seems to be seen from the side.
    const coin = `<g transform="translate(${short(x)} ${short(y)}) rotate(${short(angle)})"><ellipse cy="3" rx="${short(wide)}" ry="${short(high)}" fill="#6a4210"/><ellipse rx="${short(wide)}" ry="${short(high)}" fill="${gold}"/><ellipse rx="${short(wide * 0.66)}" ry="${short(high * 0.62)}" fill="none" stroke="#8a5a14" stroke-width="1.4"/></g>`;
    coins.push({ y, shape: coin });
  }
  // Painted from top to bottom, so a lower coin covers the ones above it.
  coins.sort((a, b) => a.y - b.y);
  return svg(
    { width, height: full },
    path(`M${left + 6} 10H${right - 6}V${full}H${left + 6}Z`, '#a86c18') + coins.map(({ shape }) => shape).join(''),
  );
};

const jarGlass = () => {
  const marks = Array.from({ length: 7 }, (_, i) => {
    // Seven marks, a seventh of `full` apart, counted up from the floor: if `full` were 350 they
    // would be 50 apart, the highest 350 above the floor. The picture of the coins is `full` high
    // as well, so marks and coins share one measure.
    const y = height - floor - (full * (i + 1)) / 7;
    return `M${right - 46} ${short(y)}H${right - 14}`;
  }).join('');
  return svg(
    frame,
    rightGradient('g', [0, '#d8f4ff', 0.34], [0.16, '#d8f4ff', 0.05], [0.8, '#d8f4ff', 0.03], [1, '#d8f4ff', 0.26]) +
      downGradient('lid', [0, '#d8533c'], [1, '#8a2c1e']) +
      path(body, 'url(#g)', 'stroke="#c9ecf8" stroke-opacity=".55" stroke-width="3"') +
      path(
        `M${left + 30} 128Q${left + 18} 250 ${left + 26} ${foot - 60}H${left + 44}Q${left + 36} 250 ${left + 48} 128Z`,
        '#ffffff',
        'opacity=".22"',
      ) +
      line(marks, '#ffffff', 3, 'opacity=".7"') +
      path(`M${left + 18} 34H${right - 18}V76H${left + 18}Z`, 'url(#lid)') +
      path(`M${left + 18} 34H${right - 18}V42H${left + 18}Z`, '#ffa08a', 'opacity=".7"') +
      path(`M${width / 2 - 40} 30H${width / 2 + 40}V36H${width / 2 - 40}Z`, '#1a0c08'),
  );
};

export const savingsPieces: Record<string, () => string> = { jarBack, jarCoins, jarGlass };
