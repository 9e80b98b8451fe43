import { type Piece, picture, type ScreenClass } from '../../foundation/layout/pieces';
import { resultBand } from '../../foundation/layout/resultBand';

/** The band on which a merge ends, in its light. */
export const mergeBand = (type: ScreenClass, title: string, light: string, children: Piece[]): Piece =>
  resultBand(type, title, 340, [
    picture('glow', 'ui/glow', { width: 620, height: 420, color: light, opacity: 110 }),
    ...children,
  ]);
