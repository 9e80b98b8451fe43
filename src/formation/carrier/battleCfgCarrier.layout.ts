/*
 * Lays out the popup in which a team's carrier setup is chosen: three tabs in a column at the
 * left, and three bodies that share the place beside it.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { popup, tab } from '../../foundation/layout/controls';
import { box, column, has, screen } from '../../foundation/layout/pieces';
import { battleCfgCarrier } from './battleCfgCarrier';

/**
 * Bodies start inactive because switchShow turns on the one of the chosen tab. The left edge of
 * 180 clears the tabs, which end at -4 + 168 = 164.
 */
const body = (name: string) => box(name, { left: 180, right: 0, top: 0, bottom: 0, active: false });

export default screen(battleCfgCarrier, [
  popup('ui_teamSetup', { width: 1060, height: 600 }, [
    column('tabs', { left: -4, top: 0, width: 168, height: 200, gap: 8, with: has(ToggleGroup) }, [
      tab('_tab_tech', { key: '3_battleCfgCarrier2', icon: 'ui/icon/ship', width: 168, height: 56 }),
      tab('_tab_tactics', { key: '3_battleCfgCarrier3', icon: 'ui/icon/embattle', width: 168, height: 56 }),
      tab('_tab_support', { key: '3_battleCfgCarrier4', icon: 'ui/icon/mech', width: 168, height: 56 }),
    ]),
    body('_tech'),
    body('_tactics'),
    body('_support'),
  ]),
]);
