/*
 * Builds the frame that the leaderboards share: the podium in the middle, and at the right a
 * heading, the count of likes, the list and the player's own row. The list runs down to the same
 * bottom margin as the own row; the shade and the own row come after it and so are drawn over its
 * end. The underscored names are those that RankBoard reads from $ui.
 */
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, row, type ScreenClass, screen, text } from '../../foundation/layout/pieces';
import { ownRank } from '../rows/ownRank';
import { rankRow } from '../rows/rankRow.layout';
import { podium } from './podium.layout';

interface BoardLook {
  /** The component of a name plate, and the names of the three. */
  plate: ScreenClass;
  /**
   * In the order of places 1 to 3, for podium takes the name for a place at index place - 1.
   */
  plates: readonly [string, string, string];
  /** A row of the list. */
  cell: Piece;
}

/**
 * Also sets the podium's room, which ends 372 + 16 = 388 from the right edge.
 */
const sideWidth = 372;

/** The best three, and at the right side everybody else. */
export const rankBoard = (type: ScreenClass, { plate, plates, cell }: BoardLook): Piece =>
  screen(type, [
    box('middle', { left: 0, right: sideWidth + 16, top: 0, bottom: 0 }, [podium('_podium', plate, plates)]),
    box('side', { right: 16, width: sideWidth, top: 0, bottom: 0, safe: true }, [
      text('heading', { key: 'rank_others', size: 18, bold: true, left: 2, top: 17, width: 150 }),
      row('_likes', { right: 4, top: 17, width: 210, height: 23, gap: 6, justify: 'end' }, [
        text('caption', { key: '4_MA27', size: 17, color: color.dim }),
        text('_nuumLimit', { size: 17, color: color.dim }),
      ]),
      list('_list', { left: 0, right: 0, top: 48, bottom: 16, cell, empty: 'rank_nobody', emptyIcon: 'ui/icon/rank' }),
      picture('shade', 'ui/ranks/shade', { left: -8, right: -16, bottom: 0, height: 150 }),
      placed('_own', rankRow(ownRank, { own: true }), { bottom: 16 }),
    ]),
  ]);
