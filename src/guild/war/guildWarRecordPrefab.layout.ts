/*
 * Lays out the popup of war reports: one scrolling list that fills it, with `report` as its row
 * and a text for when there are none.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { guildWarRecordPrefab } from './warPopups';
import { report } from './warRows.layout';

export default screen(guildWarRecordPrefab, [
  popup('3_pvpPointsRace8', { width: 760, height: 560 }, [
    list('_reports', {
      left: 0,
      right: 0,
      top: 0,
      bottom: -8,
      cell: report,
      gap: 4,
      stretch: true,
      empty: '4_guild90',
    }),
  ]),
]);
