/*
 * Lays out the popup of `equip_details`: the equipment card with a row of four buttons below it.
 * The card's bottom of 62 leaves room for the row's 50 and a gap of 12, and `_btn_up` also carries
 * a `Reminder` and a red dot.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, button, popup, redDot } from '../../foundation/layout/controls';
import { has, placed, row, screen } from '../../foundation/layout/pieces';
import { equip_details } from './equip_details';
import { equipCardOf } from './equipCard.layout';

const size = { width: 104, height: 50, size: 18 };

export default screen(equip_details, [
  popup('2_10224', { width: 492, height: 620 }, [
    placed('_card', equipCardOf(442), { left: -23, right: -23, top: -17, bottom: 62 }),
    row('_btnnode', { left: 0, right: 0, bottom: 0, height: 50, gap: 8, justify: 'end' }, [
      button('_btn_unwear', '6_torvik_10026', size),
      button('_btn_wear', '1_cardChipCompound_10060', size),
      button('_btn_recast', '2_10110', size),
      amberButton('_btn_up', '2_10060', { ...size, with: has(Reminder) }, [redDot()]),
    ]),
  ]),
]);
