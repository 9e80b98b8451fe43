import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';

/** All tactics; the unlocked ones can be used by the team. */
export class battleCfgCarrierTactics extends Thor {
  static override readonly className: string = 'battleCfgCarrierTactics';

  override start(): void {
    const tactics: { tacticsId: number }[] = [];
    AppMain.Invoke.Config.forEachTable('tactics', (row) => {
      tactics.push({ tacticsId: row.getValFromColName('id') });
    });
    this.$ui._list.$ScrollViewE.initScrollview(tactics, 'battleCfgCarrierTacticsItem');
  }
}
