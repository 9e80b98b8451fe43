/*
 * Paints two halls of the same size and the small things that belong in them: tags, a stamp, a
 * wall with pigeonholes, and letters. Each hall fills its whole view first and then lays floor or
 * counter over what reaches too low. Tag and letter are made by functions that take a flag and
 * return the drawing function, so the exported table holds both forms of each.
 */
import { mixColors } from '../draw/palette';
import { circle, cutPath, downGradient, line, path, roundGradient, svg } from '../draw/svg';

/** The arrivals hall: eight tags on a line, a machine under the lamp, and next door the post office. */

const whole = { width: 1700, height: 960, view: [-210, -120, 1700, 960] } as const;
/**
 * Covers exactly the view of a hall: 1700 wide from -210 to 1490, and 960 high from -120 to 840.
 * If the view changes, this must change with it.
 */
const all = 'M-210 -120H1490V840H-210Z';

export const arrivals = () => {
  // Arches are 260 wide and stand 280 apart, which leaves gaps of 20. The first begins at -240 and
  // the last ends at 1700, so both run past the edges and the row seems to go on.
  const arches = Array.from({ length: 7 }, (_, i) => {
    const x = -240 + i * 280;
    return path(`M${x} 600V210L${x + 60} 130H${x + 200}L${x + 260} 210V600Z`, '#1c2f52', 'opacity=".55"');
  }).join('');
  // The floor is painted after the spot of light, whose ellipse reaches down to y 670; the part
  // below 600 is covered.
  return svg(
    whole,
    downGradient('hall', [0, '#0e1836'], [0.55, '#2c4478'], [1, '#131c34']) +
      roundGradient('spot', [
        [0, '#bcd8ff', 0.55],
        [0.5, '#7fa8e8', 0.16],
        [1, '#7fa8e8', 0],
      ]) +
      path(all, 'url(#hall)') +
      arches +
      `<ellipse cx="390" cy="330" rx="330" ry="340" fill="url(#spot)"/>` +
      path('M-210 600H1490V840H-210Z', '#111a30') +
      line('M-210 600H1490', '#5f86c8', 3, 'opacity=".5"') +
      line('M560 150Q900 190 1490 140', '#c9b48a', 3, 'opacity=".7"'),
  );
};

const luggageTag = (isGold: boolean) => () => {
  const [paper, edge] = isGold ? ['#ffcf78', '#c98a24'] : ['#f1e8d0', '#b9ab86'];
  return svg(
    { width: 154, height: 256 },
    downGradient('t', [0, mixColors(paper, '#ffffff', 0.3)], [1, paper]) +
      line('M77 0V30', '#e8dcc8', 3) +
      path('M40 32H114L146 62V246H8V62Z', '#05090e', 'opacity=".35" transform="translate(4 5)"') +
      path('M40 32H114L146 62V246H8V62Z', 'url(#t)', `stroke="${edge}" stroke-width="2"`) +
      circle(77, 48, 9, edge) +
      circle(77, 48, 5, '#1a2440') +
      line('M18 100H136M18 206H136', edge, 1.5, 'stroke-dasharray="5 4"'),
  );
};

/**
 * The view is centred on the origin, so the turn by -12 degrees keeps the stamp in the middle.
 */
const stampGone = () =>
  svg(
    { width: 120, height: 70, view: [-60, -35, 120, 70] },
    `<g transform="rotate(-12)" opacity=".85">${path(cutPath(-52, -22, 104, 44, 8), 'none', 'stroke="#c0392b" stroke-width="4"')}${line('M-18 0L-5 12L20 -12', '#c0392b', 7)}</g>`,
  );

/**
 * The planks run the full height, and the counter painted after them hides their lower ends.
 */
export const postOffice = () =>
  svg(
    whole,
    roundGradient(
      'lamp',
      [
        [0, '#a86a4a'],
        [0.4, '#5a3038'],
        [1, '#1a0f18'],
      ],
      'cx=".5" cy=".3" r=".75"',
    ) +
      path(all, 'url(#lamp)') +
      line(Array.from({ length: 17 }, (_, i) => `M${-210 + i * 106} -120V840`).join(''), '#2a141c', 4, 'opacity=".4"') +
      path('M-210 560H1490V580H-210Z', '#a8754a') +
      path('M-210 580H1490V840H-210Z', '#2a1818'),
  );

/**
 * The cabinet is 680 wide in a picture of 1040, so 180 on either side stays transparent.
 */
const letterWall = () =>
  svg(
    { width: 1040, height: 372 },
    path(cutPath(180, 4, 680, 364, 16), '#05090e', 'opacity=".4" transform="translate(5 7)"') +
      path(cutPath(180, 4, 680, 364, 16), '#7d4f31') +
      path(cutPath(190, 14, 660, 344, 12), '#4a2c1c') +
      path('M180 4H860V14H180Z', '#b9825a', 'opacity=".8"'),
  );

const pigeonhole = () =>
  svg(
    { width: 152, height: 146 },
    path('M0 0H152V146H0Z', '#9a6a42') +
      path('M6 6H146V114H6Z', '#1c110b') +
      path('M6 114L22 96H130L146 114Z', '#3a2416') +
      path('M32 118H120V142H32Z', '#e9dcc0'),
  );

/**
 * Open, the order is back, sheet, front: the front pocket covers the foot of the sheet, which
 * therefore seems to stick out of the envelope. Closed, the seal goes on after the fold lines that
 * meet beneath it.
 */
const letter = (isOpen: boolean) => () =>
  svg(
    { width: 104, height: 78 },
    isOpen
      ? path('M6 30L52 2L98 30V72H6Z', '#b9a888') +
          path('M16 10H88V52H16Z', '#fffaf0') +
          line('M26 22H78M26 32H78', '#b9ab86', 3) +
          path('M6 30L52 58L98 30V72H6Z', '#d8c8a4')
      : path('M6 12H98V72H6Z', '#f1e8d0') +
          line('M6 12L52 46L98 12', '#b9a888', 3) +
          circle(52, 44, 10, '#c0392b') +
          circle(52, 44, 5, '#e8705c'),
  );

export const launchPieces: Record<string, () => string> = {
  luggageTag: luggageTag(false),
  luggageTagGold: luggageTag(true),
  stampGone,
  letterWall,
  pigeonhole,
  letter: letter(false),
  letterOpen: letter(true),
};
