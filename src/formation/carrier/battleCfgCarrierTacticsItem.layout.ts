/*
 * Lays out one row of the tactics list: icon with lock, name and description at the left, team
 * badge and buttons at the right.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { battleCfgCarrierTacticsItem } from './battleCfgCarrierTacticsItem';
import { teamBadge } from './teamBadge';

/**
 * Shared by the three buttons, which lie on top of each other, so one at most should be active.
 */
const way = { right: 16, width: 132, height: 48 };

/**
 * The badge at right 166 clears the buttons, which reach 16 + 132 = 148 from the edge.
 */
export default widget(battleCfgCarrierTacticsItem, 830, 88, [
  framed('ground', 'ui/row', whole),
  picture('_imgIcon', '', { left: 14, width: 60, height: 60 }),
  picture('_lock', 'ui/lock', { left: 56, bottom: 12, width: 20, height: 24, active: false }),
  text('_labName', { size: 21, bold: true, left: 92, top: 16, width: 300 }),
  text('_labDesc', { size: 18, left: 92, top: 46, width: 480, color: color.dim }),
  teamBadge({ right: 166 }),
  button('_btnUse', '3_battleCfgCarrier16', way),
  button('_btnRemove', '3_battleCfgCarrier15', way),
  button('_btnUnlock', '3_battleCfgCarrier17', way),
]);
