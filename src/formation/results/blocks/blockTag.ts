import { color } from '../../../foundation/layout/look';
import { type Piece, picture, text } from '../../../foundation/layout/pieces';

/** The head of a block: words on an amber plate in its corner. */
export const blockTag = (key = '', width = 192): Piece =>
  picture('tag', 'ui/result/tag', { left: 0, top: 0, width, height: 30 }, [
    text('_labTag', { key, size: 19, bold: true, spacing: 1, left: 26, width: width - 52, color: color.onAmber }),
  ]);
