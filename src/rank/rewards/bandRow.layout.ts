import { framed, type Piece, type ScreenClass, text, whole, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';

/** Places from and to at the left, their goods at the right. */
export const bandRow = (type: ScreenClass, width = 592): Piece =>
  widget(type, width, 76, [
    framed('ground', 'ui/row', whole),
    text('_labPlaces', { size: 26, bold: true, left: 24, width: 150 }),
    rewards('_rewards', { right: 14, width: 400, size: 60, most: 6, justify: 'end' }),
  ]);
