/*
 * Lays out the synergy popup: the total level and a tip on top, a row of five tactic tiles, and
 * the list of steps below them. The parts of each tile carry its number in their names, which is
 * how carrierTacticsFettersPrefab finds them.
 */
import { list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, framed, picture, row, screen, text, whole } from '../../../foundation/layout/pieces';
import carrierTacticsFettersItem from './carrierTacticsFettersItem.layout';
import { carrierTacticsFettersPrefab } from './carrierTacticsFettersPrefab';

/**
 * The shade comes after the picture and before the lock, so it dims the first and leaves the
 * second clear. Five tiles with their gaps take 5 * 108 + 4 * 16 = 604.
 */
const tactic = (index: number) =>
  framed('tactic', 'ui/panel', { width: 108, height: 108 }, [
    picture(`_icon${index}`, '', { top: 8, width: 64, height: 64 }),
    fill(`_shade${index}`, color.shade, { ...whole, opacity: 130 }),
    picture(`_lock${index}`, 'ui/lock', { width: 26, height: 26 }),
    text(`_level${index}`, { size: 18, weight: 600, color: color.cyan, bottom: 8 }),
  ]);

export default screen(
  carrierTacticsFettersPrefab,
  [
    popup('1_tactics_10016', { width: 860, height: 606 }, [
      text('_total', { size: 22, bold: true, left: 0, top: 0, width: 340 }),
      text('tip', { key: '1_tactics_10020', size: 16, color: color.dim, right: 0, top: 4, width: 460 }),
      row(
        'tactics',
        { left: 0, right: 0, top: 38, height: 108, gap: 16, justify: 'center' },
        [0, 1, 2, 3, 4].map(tactic),
      ),
      list('_list', { left: 0, right: 0, top: 162, bottom: 0, cell: carrierTacticsFettersItem, gap: 6, stretch: true }),
    ]),
  ],
  { blocks: true },
);
