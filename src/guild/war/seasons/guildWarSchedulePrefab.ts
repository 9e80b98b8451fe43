/*
 * Lists the season's periods in a column, in the order of the season, with the running one marked.
 * It is drawn once on start, so the mark stays where it was while the popup is open.
 */
import { popup } from '../../../foundation/layout/controls';
import { column, screen } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { periodRow } from '../warRows';
import { currentSeason } from '../warState';

/** The four periods of a season. */
export class guildWarSchedulePrefab extends Thor {
  override start(): void {
    // Status values differ between periods, so one row at most gets isNow: status 31 marks war
    // alone.
    const { status, periods } = currentSeason();
    fillRows(
      this.$ui._periods,
      periodRow,
      periods.map((period) => ({ period, isNow: period.status === status })),
    );
  }
}

export default screen(guildWarSchedulePrefab, [
  popup('7_guild137', { width: 720, height: 430 }, [
    column('_periods', { left: 0, top: 0, width: 672, height: 330, gap: 8, justify: 'start' }),
  ]),
]);
