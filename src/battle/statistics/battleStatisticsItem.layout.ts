/*
 * Lays out one row of the statistics: a ship with its level or a unit's icon on the left, and
 * three figures with bars beside it. Ship and icon share the same place, so only one of them may
 * be active.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { battleStatisticsItem } from './battleStatisticsItem';

/**
 * The `kind` becomes part of the node names, such as `_labAtk` and `_ProgressBarAtk`, by which
 * `showFigure` finds them.
 */
const figure = (kind: 'Atk' | 'Def' | 'Cure', tint: string): Piece =>
  box(`figure${kind}`, { height: 40 }, [
    text(`_lab${kind}`, { size: 18, weight: 600, left: 0, right: 0, top: 2, align: 'center' }),
    progressBar(`_ProgressBar${kind}`, { left: 0, right: 0, bottom: 2, height: 6, tint }),
  ]);

export default widget(battleStatisticsItem, 556, 62, [
  box('_row', { left: 0, right: 0, height: 62 }, [
    box('_nodeShipTech', { left: 0, width: 72, height: 62 }, [
      picture('_iconShip', '', { width: 72, height: 40, top: 2 }),
      text('_labShipLevel', { size: 16, bottom: 0, color: color.dim }),
    ]),
    placed('_itemIconPrefab', itemIcon, { left: -14, scale: 0.58 }),
    row('figures', { left: 80, right: 0, height: 40, gap: 12, share: true }, [
      figure('Atk', color.amber),
      figure('Def', color.tiers[2]),
      figure('Cure', color.green),
    ]),
  ]),
]);
