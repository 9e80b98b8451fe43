import { list } from '../../foundation/layout/controls';
import { type Piece, text } from '../../foundation/layout/pieces';
import { clockRow } from '../../foundation/widgets/Countdown';
import rechargeGiftItem from './rechargeGiftItem';

/** Packs on the quay: what they are called, how long they stay, and their crates. */
export const quaySide = (title: string, line: string, caption?: string): Piece[] => [
  text('title', { key: title, left: 20, top: 14, width: 500, size: 40, bold: true, outline: 2 }),
  text('line', { key: line, left: 21, top: 63, width: 560, size: 18, color: '#e8dccb', outline: 2 }),
  clockRow('until', { right: 16, top: 26 }, '_labLevelTime', {
    outline: 2,
    caption: caption ? text('caption', { key: caption, size: 17, color: '#dcebf5', outline: 2 }) : undefined,
  }),
  list('_packs', { left: 16, right: 16, top: 50, bottom: 16, horizontal: true, stretch: true, cell: rechargeGiftItem }),
];
