import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, text } from '../../foundation/layout/pieces';
import { clockRow } from '../../foundation/widgets/Countdown';
import rechargeGiftItem from './rechargeGiftItem';

const outline = { color: color.ink, width: 2 };

/** Packs on the quay: what they are called, how long they stay, and their crates. */
export const quaySide = (title: string, line: string): Piece[] => [
  text('title', { key: title, left: 20, top: 14, width: 500, size: 40, bold: true, outline }),
  text('line', { key: line, left: 21, top: 63, width: 560, size: 18, color: '#e8dccb', outline }),
  clockRow('until', { right: 16, top: 26 }, '_labLevelTime', { outline }),
  list('_packs', { left: 16, right: 16, top: 50, bottom: 16, horizontal: true, stretch: true, cell: rechargeGiftItem }),
];
