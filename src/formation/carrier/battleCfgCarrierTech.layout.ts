/*
 * Lays out a row of 830 by 120 for `battleCfgCarrierTech`: a picture and a name, two columns for
 * skills, the team badge and the controls for sending out and calling back. It holds places, text
 * keys and colours, and no behaviour.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { battleCfgCarrierTech } from './battleCfgCarrierTech';
import { teamBadge } from './teamBadge';

/**
 * Shared by the sortie button, the way back and the closed notice, which therefore cover each
 * other if more than one is active.
 */
const way = { right: 14, bottom: 14, width: 124, height: 48 };

/**
 * A column is 248 wide: the first ends at 176 + 248 = 424, 8 before the second.
 */
const skill = (index: number, left: number): Piece =>
  box(`skill${index}`, { left, top: 42, width: 248, height: 70 }, [
    picture(`_imgSkill${index}`, '', { left: 0, top: 4, width: 26, height: 26, color: color.cyan }),
    text(`_labSkill${index}`, { size: 17, weight: 600, left: 34, top: 0, width: 210 }),
    text(`_txtSkill${index}`, {
      ...{ size: 16, left: 34, top: 22, width: 208, height: 42 },
      ...{ flow: 'fit', valign: 'top', color: color.dim },
    }),
  ]);

export default widget(battleCfgCarrierTech, 830, 120, [
  framed('ground', 'ui/row', whole),
  picture('_imgShip', '', { left: 10, width: 150, height: 90 }),
  text('_labName', { size: 21, bold: true, left: 176, top: 10, width: 300 }),
  skill(1, 176),
  skill(2, 432),
  teamBadge({ right: 14, top: 14 }),
  button('_btnSortie', '3_battleCfgCarrier19', way),
  framed('_btnBack', 'ui/panelOn', way, [
    text('label', {
      key: '3_battleCfgCarrier20',
      size: 19,
      bold: true,
      left: 8,
      right: 8,
      align: 'center',
      color: color.cyan,
    }),
  ]),
  text('_closed', {
    key: '1_carrier_10048',
    size: 17,
    ...way,
    flow: 'fit',
    align: 'center',
    color: color.dim,
    active: false,
  }),
]);
