/*
 * Builds the bracket screen: lines, heads, the champion's place, arrows to turn the pages, and a
 * row of the player's own matches at the bottom. Lines and heads are generated by round and place
 * from the geometry in bracketSpots, and their names carry both numbers, as in _head03.
 * pvpEliteSchedule finds them by these names and computes with the same geometry.
 */
import { range } from 'es-toolkit';
import { iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, fill, framed, type Piece, picture, placed, screen, text } from '../../foundation/layout/pieces';
import { headSizes, playersIn, roadOf, spotOf } from './bracketSpots';
import { eliteRow } from './eliteRow.layout';
import { pvpEliteSchedule } from './pvpEliteSchedule';
import { scheduleHead } from './pvpEliteScheduleHead.layout';
import { pvpEliteScheduleItem } from './pvpEliteScheduleItem';

const outline = { color: color.ink, width: 3 };
const thick = 4;

/** A straight line between two points of the design's screen. */
const stroke = (name: string, x1: number, y1: number, x2: number, y2: number): Piece => {
  // Half the thickness is added around both ends, so that strokes meeting at a bend fill the
  // corner: from (100, 50) to (200, 50) gives left 98, top 48, width 104, height 4.
  const place: Box = {
    ...{ left: Math.min(x1, x2) - thick / 2, top: Math.min(y1, y2) - thick / 2 },
    ...{ width: Math.abs(x2 - x1) + thick, height: Math.abs(y2 - y1) + thick },
  };
  return fill(name, '#5b6f82', place);
};

/** The own part of a player's way to the next round, and the part that only the winner goes. */
const lines = [0, 1, 2].flatMap((round) =>
  range(playersIn(round)).flatMap((place) => {
    const { from, to, bendX } = roadOf(round, place);
    // The box covers the whole 1280 by 720, so its strokes can use the bracket's own coordinates.
    // Across has to stay before down, because drawLines takes the children by order. The shared
    // way is made once a pair, by the even place: 4 makes _way02, which serves 4 and 5. The last
    // round has none.
    return [
      box(`_road${round}${place}`, { left: 0, top: 0, width: 1280, height: 720 }, [
        stroke('across', from.x, from.y, bendX, from.y),
        stroke('down', bendX, from.y, bendX, to.y),
      ]),
      ...(place % 2 || round === 2 ? [] : [stroke(`_way${round}${place / 2}`, bendX, to.y, to.x, to.y)]),
    ];
  }),
);

const heads = [0, 1, 2].flatMap((round) =>
  range(playersIn(round)).map((place) => {
    const { x, y } = spotOf(round, place);
    const size = headSizes[round];
    // A head piece is 160 wide whatever the size of the head, so x - 80 centres it on its spot.
    return placed(`_head${round}${place}`, scheduleHead(size, round === 0), { left: x - 80, top: y - size / 2 });
  }),
);

export default screen(pvpEliteSchedule, [
  box('_bracket', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
    ...lines,
    picture('pedestal', 'ui/arena/pedestal', { left: 468, top: 452, width: 344, height: 120 }),
    picture('_champion', '', { left: 448, top: 82, width: 384, height: 456 }),
    ...heads,
    framed('_plate', 'ui/bandTitle', { left: 520, top: 498, width: 240, height: 40 }, [
      text('_labChampion', { left: 10, right: 10, size: 23, bold: true, align: 'center', color: color.onAmber }),
    ]),
    text('_labPage', { left: 500, width: 280, top: 552, size: 19, weight: 600, align: 'center', outline }),
    iconButton('_btnLeft', 'ui/icon/left', { left: 440, top: 540, width: 52, height: 48 }),
    iconButton('_btnRight', 'ui/icon/right', { left: 788, top: 540, width: 52, height: 48 }),
    text('_labNone', { key: 'arena_noBracket', left: 340, width: 600, top: 250, size: 22, align: 'center', outline }),
  ]),
  text('caption', {
    key: '5_pvpEliteSchedule2',
    left: 20,
    bottom: 114,
    width: 300,
    size: 18,
    bold: true,
    safe: true,
    outline,
  }),
  list('_own', {
    ...{ left: 16, right: 16, bottom: 10, height: 100, horizontal: true, cell: eliteRow(pvpEliteScheduleItem, 610) },
  }),
  text('_labEmpty', { key: '5_pvpEliteTip13', bottom: 46, width: 500, size: 19, align: 'center', color: color.dim }),
]);
