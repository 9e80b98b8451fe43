import { color } from '../../foundation/layout/look';
import { type Box, column, fill, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { UnitLine } from './UnitLine';

/** Somebody or something that a pool gives: its icon, its name, and a word about it. */
export const unitLine = (name: string, place: Box = {}): Piece =>
  placed(
    name,
    widget(UnitLine, 232, 76, [
      picture('_free', '$bundleRes/public/common_frame/item_4', { left: 0, width: 76, height: 76, active: false }, [
        picture('add', 'ui/icon/add', { width: 30, height: 30, color: color.amber }),
      ]),
      placed('_icon', itemIcon, { left: 0, width: 76, height: 76 }),
      fill('_done', color.ink, { left: 2, top: 2, width: 72, height: 64, opacity: 184, active: false }, [
        text('_labDone', { key: '4_wish62', size: 16, bold: true, left: 2, right: 2, align: 'center' }),
      ]),
      column('words', { left: 90, width: 142, height: 76, gap: 3, align: 'start', justify: 'center' }, [
        text('_labName', { size: 20, bold: true, width: 142, align: 'left' }),
        text('_labSecond', { size: 16, width: 142, align: 'left', color: color.dim }),
      ]),
    ]),
    place,
  );
