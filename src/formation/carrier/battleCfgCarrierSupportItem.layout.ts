/*
 * Lays out one robot row of the support list: picture, name plate, stars, level, role and power,
 * with the team badge and the buttons at the right. battleCfgCarrierSupportItem fills the nodes
 * and chooses the button.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import { battleCfgCarrierSupportItem } from './battleCfgCarrierSupportItem';
import { teamBadge } from './teamBadge';

/**
 * The three buttons share this place, because a row's state calls for just one of them: build,
 * remove or configure.
 */
const way = { right: 14, bottom: 12, width: 124, height: 46 };

/**
 * The picture carries a Button so that a tap on it can open the details. The lock starts hidden
 * and is shown for robots that aren't unlocked.
 */
export default widget(battleCfgCarrierSupportItem, 600, 112, [
  framed('ground', 'ui/row', whole),
  picture('_imgRobot', '', { left: 4, width: 142, height: 104, with: has(Button) }),
  picture('_lock', 'ui/lock', { left: 12, top: 10, width: 20, height: 24, active: false }),
  picture('_imgName', '', { left: 152, top: 10, width: 210, height: 30 }),
  text('_labName', { size: 19, bold: true, left: 162, top: 12, width: 190, color: '#2a2926' }),
  placed('_stars', starRow(18), { left: 156, top: 44 }),
  text('_labLv', { size: 17, left: 256, top: 43, width: 130, color: color.dim }),
  text('_labRole', { size: 17, left: 156, bottom: 10, width: 110, color: color.dim }),
  text('word', { key: '2_10111', size: 16, right: 210, bottom: 10, width: 100, color: color.dim }),
  text('_labPower', { size: 19, bold: true, right: 146, bottom: 9, width: 58, align: 'left' }),
  teamBadge({ right: 14, top: 10 }),
  button('_btnConfigure', '4_reinforce40', { ...way, size: 18 }),
  button('_btnRemove', '4_reinforce41', { ...way, size: 18 }),
  button('_btnBuild', '4_reinforce39', { ...way, size: 18 }),
]);
