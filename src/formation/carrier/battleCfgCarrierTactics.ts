/*
 * Fills the tactics tab once at the start with one row for each entry of the `tactics` table.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { list } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import battleCfgCarrierTacticsItem from './battleCfgCarrierTacticsItem';

/** All tactics; the unlocked ones can be used by the team. */
export class battleCfgCarrierTactics extends Thor {
  override start(): void {
    // The rows get just the id, not whether the tactic is unlocked or used, so a change in either
    // needs no new list.
    const tactics = rowsOf(AppMain.Invoke.Config, 'tactics').map((row) => ({ tacticsId: row.id }));
    this.$ui._list.$ScrollViewE.initScrollview(tactics, 'battleCfgCarrierTacticsItem');
  }
}

export default screen(battleCfgCarrierTactics, [
  list('_list', { ...whole, cell: battleCfgCarrierTacticsItem, gap: 8, stretch: true }),
]);
