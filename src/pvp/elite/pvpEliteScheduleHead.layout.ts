import { color } from '../../foundation/layout/look';
import { type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { pvpEliteScheduleHead } from './pvpEliteScheduleHead';

/** Somebody in the bracket; only in the first round there is room for the name. */
export const scheduleHead = (size: number, hasName: boolean): Piece =>
  widget(pvpEliteScheduleHead, 160, size, [
    placed('_head', head, { width: size, height: size }),
    text('_labName', {
      ...{ top: size + 2, width: 160, size: 16, bold: true, align: 'center', active: hasName },
      outline: { color: color.ink, width: 3 },
    }),
  ]);
