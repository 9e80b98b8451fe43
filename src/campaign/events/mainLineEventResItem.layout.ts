import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { mainLineEventResItem } from './mainLineEventResItem';

const value = (line: number, place: number): Piece =>
  box(`_value${line}${place}`, { left: 104 + place * 78, width: 76, height: 24 }, [
    picture(`_img_value${line}${place}`, '', { left: 0, width: 22, height: 22 }),
    text(`_txt_value${line}${place}`, { left: 25, width: 51, size: 17, bold: true }),
  ]);

const line = (number: number): Piece =>
  box(`_line${number}`, { left: 0, right: 0, top: number * 24, height: 24 }, [
    text(`_txt_label${number}`, { left: 0, width: 98, size: 16, weight: 600, color: color.dim }),
    value(number, 0),
    value(number, 1),
  ]);

export default widget(mainLineEventResItem, 260, 48, [line(0), line(1)]);
