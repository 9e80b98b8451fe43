/*
 * Asks EliteStands for the match list on start and fills the scrolling list with the answer.
 */
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { EliteRecord } from '../../net/protocol';
import { EliteStands } from './EliteStands';

/** The player's matches of the last tournament. */
export class pvpEliteRecord extends Thor {
  static override readonly className: string = 'pvpEliteRecord';

  override start(): void {
    EliteStands.requestMatchList(({ result }) => this.show(result!.list));
  }

  /**
   * The answer can come after the popup was closed, so this step goes through the validity
   * decorator.
   */
  @isComponentValid
  private show(list: EliteRecord[]): void {
    this.$ui._matches.$ScrollViewE.initScrollview(list, 'pvpEliteRecordItem');
  }
}
