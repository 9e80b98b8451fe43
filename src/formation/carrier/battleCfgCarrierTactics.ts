import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';

/** All tactics; the unlocked ones can be used by the team. */
export class battleCfgCarrierTactics extends Thor {
  static override readonly className: string = 'battleCfgCarrierTactics';

  override start(): void {
    const tactics = rowsOf(AppMain.Invoke.Config, 'tactics').map((row) => ({ tacticsId: row.getValFromColName('id') }));
    this.$ui._list.$ScrollViewE.initScrollview(tactics, 'battleCfgCarrierTacticsItem');
  }
}
