/*
 * Lays out the support tab: two robot places one above the other at the left, the swap button
 * between them, and the list of robots at the right.
 */
import { iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, screen, whole } from '../../foundation/layout/pieces';
import { battleCfgCarrierSupport } from './battleCfgCarrierSupport';
import battleCfgCarrierSupportItem from './battleCfgCarrierSupportItem.layout';
import supportPlace from './supportPlace.layout';

/**
 * The one box around everything lets battleCfgCarrierSupport hide the tab until the robots are
 * there. `_place1` and `_place2` are looked up by number.
 */
export default screen(battleCfgCarrierSupport, [
  box('_content', whole, [
    placed('_place1', supportPlace, { left: 0, top: 0 }),
    iconButton('_btnSwap', 'ui/icon/refresh', { left: 78, top: 222, width: 60, height: 48, ink: color.cyan }),
    placed('_place2', supportPlace, { left: 0, top: 280 }),
    list('_list', {
      ...{ left: 232, right: 0, top: 0, bottom: 0 },
      cell: battleCfgCarrierSupportItem,
      gap: 8,
      stretch: true,
      empty: 'ui_noUnits',
    }),
  ]),
]);
