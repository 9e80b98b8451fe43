/*
 * Lays out one skill row, 872 by 146: icon on the left, name, description and tip in the middle,
 * cost and action on the right. The nodes whose names begin with an underscore are the ones that
 * carrierDetailScienceItem fills, shows or hides.
 */
import { Reminder } from '../../../data/Reminder';
import { amberButton, button, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, richText, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { carrierDetailScienceItem } from './carrierDetailScienceItem';

/**
 * One place for three buttons and the label of a used skill, which overlap by design; the class's
 * show decides which is visible. It reaches 18 + 168 = 186 from the right edge, so the cost row at
 * 200 keeps a gap of 14.
 */
const action = { right: 18, width: 168, height: 50 };

export default widget(carrierDetailScienceItem, 872, 146, [
  framed('ground', 'ui/row', whole, [
    framed('plate', 'ui/well', { left: 18, width: 92, height: 92 }, [picture('_icon', '', { width: 66, height: 66 })]),
    text('_name', { size: 22, bold: true, left: 128, top: 16, width: 400 }),
    richText('_text', { size: 17, left: 128, top: 48, width: 430 }),
    text('_tip', { size: 16, color: color.amber, left: 128, bottom: 12, width: 430 }),
    row('_cost', { right: 200, width: 90, height: 100, justify: 'end' }),
    amberButton('_btnOpen', '1_carrier_10021', action),
    amberButton('_btnUse', '1_carrier_10020', { ...action, with: has(Reminder) }, [redDot({ right: -3, top: -5 })]),
    button('_btnRank', '1_carrier_10027', action),
    text('_used', { key: '1_carrier_10016', size: 20, weight: 600, color: color.cyan, ...action, align: 'center' }),
  ]),
]);
