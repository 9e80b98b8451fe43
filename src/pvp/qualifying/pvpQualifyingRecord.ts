/*
 * Shows the player's past fights for places. The reports are requested when the popup starts and
 * go to the list in one piece; pvpQualifyingRecordItem fills the rows.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { lookUp } from '../../net/lookUp';
import type { PvpBattleRecord } from '../../net/protocol';
import { foughtRow } from '../rivals/FoughtRow';
import { pvpQualifyingRecordItem } from './pvpQualifyingRecordItem';

/** The fights for places. */
export class pvpQualifyingRecord extends Thor {
  override start(): void {
    lookUp('game.pvpQualifyingHandler.getReports', {}, (reports) => this.show(reports.list));
  }

  /**
   * Runs when the answer arrives, which can be after the popup was closed, so keep the guard on
   * it.
   */
  @isComponentValid
  private show(list: PvpBattleRecord[]): void {
    // The string has to name the component that the cell below is built with.
    this.$ui._reports.$ScrollViewE.initScrollview(list, 'pvpQualifyingRecordItem');
  }
}

export default screen(pvpQualifyingRecord, [
  popup('3_pvpPointsRaceRecord1', { width: 1000, height: 600 }, [
    list('_reports', {
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      gap: 8,
      cell: foughtRow(pvpQualifyingRecordItem, { figures: 2 }),
      empty: 'arena_noReports',
      emptyIcon: 'ui/icon/report',
    }),
  ]),
]);
