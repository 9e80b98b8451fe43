/*
 * Describes a 260 by 48 widget of two stacked lines, each with a label and a row of
 * picture-and-text pairs. The component finds these nodes by names built from line and place
 * numbers, counted from 0.
 */
import { range } from 'es-toolkit';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, row, text, widget } from '../../foundation/layout/pieces';
import { mainLineEventResItem, mostValues } from './mainLineEventResItem';

const value = (line: number, place: number): Piece[] => [
  picture(`_img_value${line}${place}`, '', { width: 22, height: 22 }),
  text(`_txt_value${line}${place}`, { size: 17, bold: true }),
];

const line = (number: number): Piece =>
  box(`_line${number}`, { left: 0, right: 0, top: number * 24, height: 24 }, [
    text(`_txt_label${number}`, { left: 0, width: 98, size: 16, weight: 600, color: color.dim }),
    row(
      `values${number}`,
      { left: 104, right: 0, height: 24, gap: 4 },
      range(mostValues).flatMap((place) => value(number, place)),
    ),
  ]);

export default widget(mainLineEventResItem, 260, 48, [line(0), line(1)]);
