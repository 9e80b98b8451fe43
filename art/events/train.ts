import { mixColors } from '../draw/palette';
import { circle, cutPath, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { everywhere, place, steps } from './place';

/** A train with supplies has come in. */

export const railYard = () =>
  place(
    downGradient('sky', [0, '#1c2a48'], [0.42, '#4f5f8a'], [0.6, '#d8a07a'], [0.68, '#f0c898']) +
      downGradient('ground', [0, '#4a4048'], [1, '#14121a']) +
      path(everywhere, 'url(#sky)') +
      steps(9, -230, 200)
        .map((x, i) => {
          const tall = 60 + ((i * 83) % 130);
          return path(
            `M${x} 520V${500 - tall}H${x + 60}V${480 - tall}H${x + 90}V${500 - tall}H${x + 180}V520Z`,
            mixColors('#3a3f60', '#6a5a70', (i % 3) / 3),
          );
        })
        .join('') +
      steps(5, -120, 360)
        .map((x) => line(`M${x} 560V250M${x - 60} 270H${x + 60}M${x - 44} 290H${x + 44}`, '#1a1c2e', 6))
        .join('') +
      line('M-210 276Q70 300 240 276T600 276T960 276T1320 276T1490 280', '#1a1c2e', 2) +
      path('M-210 520H1490V840H-210Z', 'url(#ground)'),
  );

/** The train stands on them, wherever the screen's lower edge is. */
const rails = () =>
  svg(
    { width: 1700, height: 42 },
    path(
      steps(34, 0, 52)
        .map((x) => `M${x} 10h34l8 26h-50Z`)
        .join(''),
      '#2a1c18',
    ) +
      path('M0 6H1700V13H0Z', '#b9c6d0') +
      path('M0 26H1700V35H0Z', '#8a98a4') +
      path('M0 13H1700V16H0ZM0 35H1700V39H0Z', '#05090e', 'opacity=".5"'),
  );

const wheel = (x: number, y: number, r: number) =>
  circle(x, y, r, '#0c1016') + circle(x, y, r * 0.72, '#5a6a78') + circle(x, y, r * 0.3, '#c0ccd4');

/** Rolls on the rails with what stands on it. */
const wagon = () =>
  svg(
    { width: 212, height: 150 },
    downGradient('w', [0, '#5f8a6a'], [1, '#2c4a38']) +
      path('M0 104H14V112H0ZM198 104H212V112H198Z', '#2a3038') +
      path('M10 22H202V112H10Z', '#16241c') +
      path('M14 26H198V108H14Z', 'url(#w)') +
      line(
        steps(6, 30, 30)
          .map((x) => `M${x} 28V106`)
          .join(''),
        '#16241c',
        3,
        'opacity=".5"',
      ) +
      path('M6 14H206V26H6Z', '#9ac0a4') +
      path('M6 24H206V28H6Z', '#1c2c22') +
      path(cutPath(18, 56, 176, 36, 8), '#e9dcc0') +
      path('M10 110H202V120H10Z', '#20282e') +
      [44, 80, 132, 168].map((x) => wheel(x, 130, 18)).join(''),
  );

const engine = () =>
  svg(
    { width: 232, height: 250 },
    downGradient('e', [0, '#e8a03c'], [1, '#9a4a1c']) +
      roundGradient('lamp', [
        [0, '#fff4d0', 0.95],
        [0.3, '#ffe0a0', 0.5],
        [1, '#ffe0a0', 0],
      ]) +
      path('M40 212V120L66 84H120V20H216V212Z', '#3a1a0c') +
      path('M46 206V124L70 90H122V26H210V206Z', 'url(#e)') +
      path('M112 12H222V28H112Z', '#5a2a14') +
      path('M132 42H166V88H132ZM174 42H200V88H174Z', '#16242e') +
      path('M132 42H150L132 70Z', '#8fd8f0', 'opacity=".5"') +
      path('M80 50H104V92H80Z', '#3a2418') +
      path('M74 42H110V54H74Z', '#5a3a28') +
      path('M46 150H210V162H46Z', '#ffe0b0', 'opacity=".8"') +
      path('M18 212L44 170V212Z', '#5a6a78') +
      path('M18 206H222V220H18Z', '#20282e') +
      [70, 114, 158, 200].map((x) => wheel(x, 228, 21)).join('') +
      circle(52, 134, 46, 'url(#lamp)') +
      circle(54, 134, 10, '#fffae8'),
  );

export const trainPieces: Record<string, () => string> = { wagon, engine, rails };
