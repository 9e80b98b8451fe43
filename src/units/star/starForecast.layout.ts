/*
 * Lays out the panel that compares a unit with itself one star higher: name and power on the left,
 * and on the right the stars, the gains and the level cap, each in a line of its own. starForecast
 * fills the named pieces.
 */
import { figure, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { starRow } from '../pieces/starRow';
import { starForecast } from './starForecast';

const green = '#7df08a';

/**
 * The index becomes part of the names, and starForecast writes to _sign0 and _value0 for the first
 * main attribute, and so on.
 */
const gain = (index: number): Piece =>
  row(`gain${index}`, { width: 82, height: 28, gap: 5, justify: 'end' }, [
    picture(`_sign${index}`, '', { width: 24, height: 24 }),
    text(`_value${index}`, { size: 18, bold: true, color: green }),
  ]);

/**
 * Four gains of 82 with three gaps of 4 take 340 of the 360 wide line. _cap wraps its whole line,
 * so it can be hidden in one go.
 */
export default widget(starForecast, 608, 106, [
  framed('ground', 'ui/panel', whole),
  text('_name', { size: 22, bold: true, left: 18, width: 220, top: 8 }),
  row('power', { left: 18, top: 34, width: 270, height: 44, gap: 10 }, [
    figure('_power', { size: 40 }, inThousands),
    text('_gain', { size: 26, bold: true, color: green }),
  ]),
  text('word', { key: '6_torvik_10038', size: 16, weight: 600, left: 18, width: 160, bottom: 8, color: color.dim }),
  row('stars', { right: 16, top: 10, width: 290, height: 26, gap: 10, justify: 'end' }, [
    placed('_starsBefore', starRow(22, 'end')),
    picture('arrow', 'ui/next', { width: 9, height: 15 }),
    placed('_starsAfter', starRow(26, 'end')),
  ]),
  row('gains', { right: 16, top: 42, width: 360, height: 28, gap: 4, justify: 'end' }, [0, 1, 2, 3].map(gain)),
  box('_cap', { right: 16, bottom: 8, width: 300, height: 22 }, [
    row('line', { ...whole, gap: 8, justify: 'end' }, [
      text('name', { key: '5_card_step_up_2', size: 17, weight: 600, color: color.dim }),
      text('_capBefore', { size: 18, weight: 600, color: color.dim }),
      picture('arrow', 'ui/next', { width: 8, height: 13 }),
      text('_capAfter', { size: 22, bold: true, color: color.amber }),
    ]),
  ]),
]);
