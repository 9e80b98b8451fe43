/*
 * Lays out the popup in which chips are picked for a merge. The list ends 74 above the bottom,
 * which leaves room for the count, the chance and the two buttons.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import cardChipCompoundPickOnItemPrefab from './cardChipCompoundPickOnItemPrefab.layout';
import { cardChipCompoundPickOnPrefab } from './cardChipCompoundPickOnPrefab';

/**
 * The confirm button is 196 wide at the right edge and cancel starts at 208, so 12 stay free
 * between them.
 */
export default screen(cardChipCompoundPickOnPrefab, [
  popup('1_cardChipCompound_10017', { width: 740, height: 540 }, [
    list('_list', {
      ...{ left: 0, right: 0, top: 0, bottom: 74, cell: cardChipCompoundPickOnItemPrefab },
      empty: '1_cardChipCompound_10021',
    }),
    text('_labChosen', { size: 19, left: 0, bottom: 28, width: 130, color: color.dim }),
    text('_labChance', { size: 21, bold: true, left: 0, bottom: 2, width: 190, color: color.amber }),
    button('_btnCancel', '1_cardChipCompound_10018', { right: 208, bottom: 0, width: 170, height: 54 }),
    amberButton('_btnConfirm', '1_cardChipCompound_10019', { right: 0, bottom: 0, width: 196, height: 54, size: 22 }),
  ]),
]);
