/*
 * Lays out the tactics tab as a single list that fills the whole body, with one
 * battleCfgCarrierTacticsItem for each tactic.
 */
import { list } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { battleCfgCarrierTactics } from './battleCfgCarrierTactics';
import battleCfgCarrierTacticsItem from './battleCfgCarrierTacticsItem.layout';

export default screen(battleCfgCarrierTactics, [
  list('_list', { ...whole, cell: battleCfgCarrierTacticsItem, gap: 8, stretch: true }),
]);
