/*
 * Lays out the repair popup: a sideways list of units above a text, the item held and the buttons.
 * Each unit in the list is a DimensionWarRepairItem.
 */
import { amberButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, text } from '../../foundation/layout/pieces';
import { DimensionWarRepair } from './DimensionWarRepair';
import unit from './DimensionWarRepairItem.layout';
import { backButton, glassPopup } from './glassPopup';

/**
 * Both amber buttons take this same place, so showing the two together would put one over the
 * other.
 */
const foot = { right: 24, bottom: 16, width: 250, height: 66, size: 26 } as const;

export default glassPopup(DimensionWarRepair, 'onGlass', [
  text('_labTitle', { left: 26, top: 16, width: 500, size: 24, bold: true }),
  list('_units', { left: 20, right: 20, top: 56, height: 372, cell: unit, gap: 12, horizontal: true }),
  text('_labText', { left: 26, width: 620, bottom: 60, height: 48, size: 18, flow: 'fit' }),
  row('_held', { left: 26, bottom: 18, width: 420, height: 36, gap: 8 }, [
    picture('_item', '', { width: 36, height: 36 }),
    text('_labHeld', { size: 18, weight: 600, color: color.dim }),
  ]),
  backButton(284),
  amberButton('_btnRepair', '2_10216', foot),
  amberButton('_btnUse', '2_10221', foot),
]);
