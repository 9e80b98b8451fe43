import { amberButton } from '../../foundation/layout/controls';
import { type Piece, placed } from '../../foundation/layout/pieces';
import amountPicker from './amountPicker';

/** The height that it takes below a list. */
export const useBarHeight = 92;

/** How many, and the button that uses them. */
export const useBar: Piece[] = [
  placed('_amount', amountPicker, { left: 0, bottom: 0, width: 370 }),
  amberButton('_btnUse', '3_20004', { right: 0, bottom: 0, width: 150, height: 50 }),
];
