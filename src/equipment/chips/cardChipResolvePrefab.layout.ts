/*
 * Lays out the dismantling popup from top to bottom: the chips given up, an arrow, a heading, what
 * they yield, and the two buttons. The rows hold nothing here; cardChipResolvePrefab fills them
 * through the names `_chips` and `_yields`, which must therefore stay the same in both.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { picture, row, screen } from '../../foundation/layout/pieces';
import { cardChipResolvePrefab } from './cardChipResolvePrefab';

export default screen(cardChipResolvePrefab, [
  popup('1_cardChipCompound_10029', { width: 560, height: 440 }, [
    row('_chips', { left: 0, right: 0, top: 0, height: 100, justify: 'center' }),
    picture('arrow', 'ui/icon/down', { top: 108, width: 26, height: 26, color: color.cyan }),
    heading('1_cardChipCompound_10031', { top: 140, left: 0, right: 0, align: 'center' }),
    row('_yields', { left: 0, right: 0, top: 170, height: 100, justify: 'center' }),
    button('_btnCancel', '1_cardChipCompound_10018', { left: 60, bottom: 0, width: 180 }),
    amberButton('_btnResolve', '1_cardChipCompound_10030', { right: 60, bottom: 0, width: 180 }),
  ]),
]);
