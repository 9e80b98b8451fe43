/*
 * Lists the player's matches of the tournament in a scrolling popup. On start it asks EliteStands
 * for them, and the answer goes to show, which hands the list to cells of the type
 * pvpEliteRecordItem.
 */
import { list, popup } from '../../../foundation/layout/controls';
import { screen } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import type { EliteRecord } from '../../../net/protocol';
import { EliteStands } from '../EliteStands';
import { eliteRow } from './EliteRow';
import { pvpEliteRecordItem } from './pvpEliteRecordItem';

/** The player's matches of the last tournament. */
export class pvpEliteRecord extends Thor {
  override start(): void {
    EliteStands.requestMatchList(({ result }) => this.show(result.list));
  }

  /**
   * The answer comes in a callback, when the popup may already be closed, hence the guard on this
   * method.
   */
  @isComponentValid
  private show(list: EliteRecord[]): void {
    this.$ui._matches.$ScrollViewE.initScrollview(list, 'pvpEliteRecordItem');
  }
}

export default screen(pvpEliteRecord, [
  popup('5_pvpEliteRecord1', { width: 848, height: 600 }, [
    list('_matches', {
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      cell: eliteRow(pvpEliteRecordItem, 800),
      empty: '5_pvpEliteTip13',
      emptyIcon: 'ui/icon/report',
    }),
  ]),
]);
