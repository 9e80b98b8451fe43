import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { askServer } from '../../net/askServer';
import type { PvpBattleRecord } from '../../net/protocol';

/** The fights for places. */
export class pvpQualifyingRecord extends Thor {
  static override readonly className: string = 'pvpQualifyingRecord';

  override start(): void {
    askServer('game.pvpQualifyingHandler.getReports', {}, ({ result }) => this.show(result!.list));
  }

  @isComponentValid
  private show(list: PvpBattleRecord[]): void {
    this.$ui._reports.$ScrollViewE.initScrollview(list, 'pvpQualifyingRecordItem');
  }
}
