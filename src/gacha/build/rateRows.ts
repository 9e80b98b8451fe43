/*
 * Shows the chance of each star in a column of narrow rows, stars on the left and the percentage
 * on the right. rateRows lays out the empty column, and showRates fills it afterwards with one
 * starRate widget for each pair from starRates.
 */
import type { Node } from '../../engine/node/Node';
import { color } from '../../foundation/layout/look';
import { type Box, column, type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { starRow } from '../../units/pieces/starRow';
import type { Odds } from '../PoolRules';
import { starRates } from './rateLines';

/** The chance of one star. */
class StarRate extends Thor {
  /**
   * The rate is text that percent has already formatted, so it goes into the label unchanged.
   */
  setData([star, rate]: [number, string]): void {
    this.$ui._stars.$starsPrefab.setStar(star);
    this.$ui._rate.$Label.string = rate;
  }
}

const starRate = widget(StarRate, 232, 28, [
  placed('_stars', starRow(22), { left: 0 }),
  text('_rate', { size: 18, weight: 600, right: 0, width: 90, color: color.text }),
]);

/** How likely each star is. */
export const rateRows = (name: string, place: Box): Piece =>
  column(name, { width: 232, height: 128, gap: 2, ...place });

export function showRates(rows: Node, odds: Odds): void {
  fillRows(rows, starRate, starRates(odds));
}
