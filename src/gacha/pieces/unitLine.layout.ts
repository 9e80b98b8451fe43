import { color } from '../../foundation/layout/look';
import { type Box, fill, type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { UnitLine } from './UnitLine';

/** Somebody or something that a pool gives: its icon, its name, and a word about it. */
export const unitLine = (name: string, place: Box = {}): Piece =>
  placed(
    name,
    widget(UnitLine, 232, 76, [
      placed('_icon', itemIcon, { left: 0, width: 76, height: 76 }),
      fill('_done', color.ink, { left: 2, top: 2, width: 72, height: 64, opacity: 184, active: false }, [
        text('_labDone', { key: '4_wish62', size: 16, bold: true, left: 2, right: 2, align: 'center' }),
      ]),
      text('_labName', { size: 20, bold: true, left: 90, right: 0, centerY: 12 }),
      text('_labSecond', { size: 16, left: 90, right: 0, centerY: -13, color: color.dim }),
    ]),
    place,
  );
