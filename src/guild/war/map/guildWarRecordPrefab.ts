/*
 * Asks for the war reports when the popup starts and fills its scrolling list once the answer has
 * come.
 */
import { list, popup } from '../../../foundation/layout/controls';
import { screen } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { guildWarHelper } from '../guildWarHelper';
import type { WarReport } from '../WarRecord';
import { report } from '../warRows';

/** What has happened on the map. */
export class guildWarRecordPrefab extends Thor {
  override start(): void {
    guildWarHelper.getReports((reports) => this.take(reports));
  }

  @isComponentValid
  private take(reports: WarReport[]): void {
    // Filled from the one request in start; nothing here listens for war updates, so newer reports
    // appear when the popup is opened again.
    this.$ui._reports.$ScrollViewE.initScrollview(reports, 'warReportRow');
  }
}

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
