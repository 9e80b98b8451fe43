/*
 * Draws the hall and the ticket machine as strings of SVG. `ticketHall` hands its backdrop to
 * `place`, while the machine is a picture of its own, 320 by 470, that is found by name through
 * `ticketPieces`. Both are joined from back to front, because SVG paints a later shape over an
 * earlier one, so the order of the terms is the order of depth.
 */
import { circle, cutPath, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { glyphs } from '../items/glyphs';
import { tierTones } from '../items/items';
import { litRoom, place, steps } from './place';

/** A hall where a machine prints tickets. */

export const ticketHall = () =>
  place(
    litRoom(0.28, 0.45, [0, '#3f8a8a'], [0.45, '#1c4450'], [1, '#08161e']) +
      steps(6, -240, 300)
        .map((x) => path(`M${x} 600V260Q${x + 120} 120 ${x + 240} 260V600Z`, '#0a2029', 'opacity=".45"'))
        .join('') +
      path('M-210 600H1490V840H-210Z', '#0a1c24') +
      line('M-210 600H1490', '#6ac0c0', 3, 'opacity=".35"'),
  );

/**
 * The transforms work from right to left: the glyph is doubled, then turned about its own origin,
 * then moved. So x and y count in the machine's units and are not doubled along with the glyph.
 */
const ticket = (x: number, y: number, angle: number) =>
  `<g transform="translate(${x} ${y}) rotate(${angle}) scale(2)">${glyphs.ticket(tierTones(5))}</g>`;

const ticketMachine = () =>
  svg(
    { width: 320, height: 470 },
    downGradient('b', [0, '#e0603c'], [0.5, '#b93a28'], [1, '#6a1c1a']) +
      roundGradient('s', [
        [0, '#1f5a48'],
        [1, '#08201a'],
      ]) +
      '<ellipse cx="160" cy="458" rx="150" ry="12" fill="#05090e" opacity=".5"/>' +
      path(cutPath(36, 10, 248, 446, 30), '#3a1012') +
      path(cutPath(30, 4, 248, 446, 30), 'url(#b)') +
      path('M60 4H278V12H52Z', '#ffb08a', 'opacity=".6"') +
      path(cutPath(52, 56, 204, 96, 12), '#1a0a0a') +
      path(cutPath(58, 62, 192, 84, 10), 'url(#s)') +
      [0, 1, 2].map((i) => circle(76 + i * 30, 184, 10, ['#ffc24a', '#8ff0b8', '#4fd1e8'][i])).join('') +
      path('M190 172H250V180H190ZM190 188H250V196H190Z', '#5a1614') +
      path('M64 232H244V262H64Z', '#140606') +
      path(
        'M72 246H236V300L220 292L204 300L188 292L172 300L156 292L140 300L124 292L108 300L92 292L72 300Z',
        '#f4e8cc',
      ) +
      line('M86 262H222M86 274H190', '#b9a888', 4) +
      path(cutPath(52, 330, 204, 90, 12), '#2a0c0c') +
      path('M60 410H248L240 418H68Z', '#8a4a3c') +
      ticket(112, 382, -14) +
      ticket(164, 388, 6) +
      ticket(212, 380, 18),
  );

export const ticketPieces: Record<string, () => string> = { ticketMachine };
