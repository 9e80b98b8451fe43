/*
 * Lays out the popup that asks whether to activate a ship: picture, name and cost on the left, the
 * coming skills on the right, and two buttons at the bottom. The skill column is 280 high, and two
 * rows of 130 with a gap of 10 take 270 of it.
 */
import { amberButton, button, popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { column, picture, row, screen, text } from '../../../foundation/layout/pieces';
import { carrierPageScienceUnLockPrefab } from './carrierPageScienceUnLockPrefab';

/**
 * carrierPageScienceUnLockPrefab reaches _ship, _name, _cost, _skills and _btnOk by these names,
 * so a rename must be made in both.
 */
export default screen(
  carrierPageScienceUnLockPrefab,
  [
    popup('1_carrier_10029', { width: 900, height: 470 }, [
      picture('_ship', '', { left: 0, top: 10, width: 360, height: 202 }),
      text('_name', { size: 26, bold: true, left: 0, top: 220, width: 360, align: 'center' }),
      row('_cost', { left: 0, top: 262, width: 360, height: 100, justify: 'center' }),
      heading('1_carrier_10030', { left: 392, top: 0 }),
      column('_skills', { left: 392, right: 0, top: 28, height: 280, gap: 10 }),
      button('_btnCancel', '1_cardChipCompound_10018', { right: 200, bottom: 0, width: 186 }),
      amberButton('_btnOk', '1_carrier_10021', { right: 0, bottom: 0, width: 186 }),
    ]),
  ],
  { blocks: true },
);
