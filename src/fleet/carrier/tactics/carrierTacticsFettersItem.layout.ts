/*
 * Lays out one row of the synergy list, a level text followed by three groups of sign, name and
 * value numbered 0 to 2.
 */
import { box, framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { carrierTacticsFettersItem } from './carrierTacticsFettersItem';

/**
 * Groups start at 104, 338 and 572, and the last ends at 794, inside the row's 812.
 */
const attribute = (index: number) =>
  box('attribute', { left: 104 + index * 234, width: 222, height: 50 }, [
    picture(`_sign${index}`, '', { left: 0, width: 26, height: 26 }),
    text(`_name${index}`, { size: 16, left: 34, width: 104 }),
    text(`_value${index}`, { size: 18, weight: 600, color: '#7df08a', left: 142, width: 76 }),
  ]);

export default widget(carrierTacticsFettersItem, 812, 52, [
  framed('_ground', 'ui/row', whole, [
    text('_level', { size: 20, bold: true, left: 18, width: 80 }),
    ...[0, 1, 2].map(attribute),
  ]),
]);
