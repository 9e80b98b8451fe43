/*
 * Lays out a row for a past fight: a fighter at either end, the replay and statistics buttons
 * between them, and coloured bars for won and lost. One function builds both sides, measuring from
 * the left edge for side 1 and from the right for side 2. The node names are those that FoughtRow
 * looks up.
 */
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  fill,
  framed,
  type Piece,
  placed,
  type ScreenClass,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';

/** So much of a row belongs to the two buttons in its middle. */
const middle = 156;
const captions = ['3_pvpPointsRaceRecordVs1', '3_pvpPointsRaceRecordVs2', '3_pvpPointsRaceRecordVs3'];

const side = (number: 1 | 2, width: number, count: number): Piece => {
  const near = number === 1 ? 'left' : 'right';
  // At the default width of 952 each side gets (952 - 156) / 2 = 398.
  const place: Box = { [near]: 0, width: (width - middle) / 2, top: 0, bottom: 0 };
  // The head and margins take 110, the rest is shared: 288 / 3 = 96 for three figures. A single
  // one stops at 100, and a count of 0 does not divide by zero.
  const step = Math.min(100, ((width - middle) / 2 - 110) / Math.max(1, count));
  const figures = captions.slice(0, count).map((key, index) => {
    // Side 2 counts from the right, so its index is turned round: with three figures the first
    // stands 294 from the right edge, and both sides read in the same order.
    const at = 102 + (number === 1 ? index : count - 1 - index) * step;
    return box(`figure${index}`, { [near]: at, bottom: 10, width: step - 6, height: 46 }, [
      text('caption', { key, top: 0, left: 0, right: 0, size: 16, color: color.dim, align: near }),
      text(`_labFigure${index + 1}${number}`, { bottom: 0, left: 0, right: 0, size: 19, bold: true, align: near }),
    ]);
  });
  return box(`side${number}`, place, [
    placed(`_head${number}`, head, { [near]: 14, width: 76, height: 76 }),
    text(`_labName${number}`, {
      [near]: 102,
      top: 14,
      width: (width - middle) / 2 - 112,
      size: 19,
      bold: true,
      align: near,
    }),
    ...figures,
  ]);
};

interface Look {
  width?: number;
  height?: number;
  /** How many of power, place and points each side shows. */
  figures?: number;
}

/** A past fight: who met whom, and the way to see it again. */
export const foughtRow = (
  type: ScreenClass,
  { width = 952, height = 112, figures = 3 }: Look = {},
  more: Piece[] = [],
): Piece =>
  widget(type, width, height, [
    framed('ground', 'ui/row', whole),
    fill('_won', '#2f6a4a', { left: 1, top: 14, bottom: 1, width: 5 }),
    fill('_lost', '#7d3f40', { left: 1, top: 14, bottom: 1, width: 5 }),
    side(1, width, figures),
    side(2, width, figures),
    box('_again', { width: middle, height: 56 }, [
      iconButton('_btnWatch', 'ui/icon/replay', { left: 18, width: 56, height: 52, ink: color.cyan }),
      iconButton('_btnStatistics', 'ui/icon/report', { right: 18, width: 56, height: 52, ink: color.cyan }),
    ]),
    ...more,
  ]);
