import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { type Box, box, dressed, has, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';

/** The words that lead from the main attributes to all of them. */
export const detailsLink = (place: Box): Piece =>
  box('_btnChkInfo', dressed({ width: 130, height: 40, ...place }, has(Button)), [
    row('words', { ...whole, gap: 6, justify: 'end' }, [
      text('word', { key: '6_torvik_10012', size: 17, weight: 600, color: color.cyan }),
      picture('arrow', 'ui/next', { width: 8, height: 13 }),
      box('end', { width: 2 }),
    ]),
  ]);
