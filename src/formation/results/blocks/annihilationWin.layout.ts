/*
 * Lays out the result of an annihilation: a head with grade, rounds and a reward, and below it two
 * rows of cards. The number of angles in leans sets the number of cards, named _card0 to _card7.
 */
import { color } from '../../../foundation/layout/look';
import { box, grid, picture, placed, row, text, widget } from '../../../foundation/layout/pieces';
import { rewards } from '../../../home/items/rewardRow';
import { blockWidth } from '../endScreen.layout';
import card, { cardHeight } from './annihilationCard.layout';
import { annihilationWin } from './annihilationWin';

const headHeight = 44;
/** Nobody hangs them up straight. */
const leans = [-3, 2, -1.5, 3, 2, -2.5, 1.5, -2];

/**
 * The height is 44 + 344 + 14 = 402, just where the grid ends: 50 + 352. The straight box around a
 * card keeps the grid even while the card leans.
 */
export default widget(annihilationWin, blockWidth, headHeight + 2 * cardHeight + 14, [
  row('head', { top: 0, left: 24, right: 24, height: headHeight, gap: 16 }, [
    picture('_grade', '', { width: 44, height: 44 }),
    text('_labRounds', { size: 20, weight: 600, color: color.dim }),
    rewards('_sure', { width: 44, size: 44, most: 1 }),
  ]),
  text('_labLeft', { right: 24, top: 8, width: 260, size: 22, weight: 600, color: color.amber }),
  grid('_cards', { left: 16, right: 16, top: headHeight + 6, height: 2 * cardHeight + 8, gap: 8, justify: 'center' }, [
    ...leans.map((angle, place) =>
      box('place', { width: 152, height: cardHeight }, [placed(`_card${place}`, card, { angle })]),
    ),
  ]),
]);
