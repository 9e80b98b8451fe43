import { type Piece, picture, row } from '../../foundation/layout/pieces';
import { boardWidth } from '../keeperSide';

const line = { right: 12, width: boardWidth - 32, height: 230, gap: 6, justify: 'center' } as const;

/** Two boards with goods, `_upper` and `_lower`, at the right edge of an event's place. */
export const stall = (name: string): Piece[] => [
  picture('stall', `ui/event/${name}`, { right: 0, bottom: 0, width: boardWidth, height: 570 }),
  row('_upper', { ...line, bottom: 258 }),
  row('_lower', { ...line, bottom: 28 }),
];
