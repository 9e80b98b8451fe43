/*
 * Fills a popup with one row per entry of the strategyLineup table. Whether a row is open is kept
 * in its entry, not in its cell. A row that changes this calls cb, and the list is then refreshed
 * with the new height.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import recommendedLineupItem, { cellHeights, type LineupEntry } from './recommendedLineupItem';

/** Ready-made teams to learn from. */
export class recommendedLineup extends Thor {
  override start(): void {
    const entries = rowsOf(AppMain.Invoke.Config, 'strategyLineup').map(
      (row): LineupEntry => ({ id: row.id, bShowDetails: false, cb: () => this.refresh() }),
    );
    // Reads the flag anew at each call: an entry that was just opened gives 344 instead of 204.
    const heightOf = (index: number) => (entries[index]?.bShowDetails ? cellHeights.open : cellHeights.folded);
    this.$ui._list.$ScrollViewE.initScrollview(entries, 'recommendedLineupItem', heightOf);
  }

  @isComponentValid
  private refresh(): void {
    this.$ui._list.$ScrollViewE.refreshScrollview();
  }
}

export default screen(recommendedLineup, [
  popup('5_recommendedLineup1', { width: 1080, height: 640 }, [
    // Each row brings the space below it along.
    list('_list', { ...whole, cell: recommendedLineupItem, gap: 0 }),
  ]),
]);
