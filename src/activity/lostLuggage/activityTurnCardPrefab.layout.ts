/*
 * Arranges the luggage screen: the clerk with prize button, hunt count and next button on one
 * side, the wall of lockers with its figures on the other. Names with an underscore mark the parts
 * that the panel's code reaches through `$ui` to fill, light or hide.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton, button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, grid, has, picture, row, screen, text } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { boardWidth, keeperSide } from '../keeperSide';
import { activityTurnCardPrefab } from './activityTurnCardPrefab';

/** The clerk's desk is higher: the prize lies on it. */
const deskHeight = 214;
const figures = { size: 20, weight: 600, outline: { color: color.ink, width: 2 } } as const;

/**
 * The order of the pieces is the order of drawing: the light has the same frame as the wall but
 * comes after the lockers, so it falls on them too. On the prize button `_prize` and `_noPrize`
 * share the centre 62 (8 + 54 and 34 + 28), as one takes the other's place.
 */
export default screen(activityTurnCardPrefab, [
  keeperSide(
    'luggageClerk',
    'counterWood',
    [
      framed('_btnPrize', 'ui/panelAmber', { width: 276, bottom: 150, height: 124, with: has(Button) }, [
        picture('_prize', '', { left: 8, width: 108, height: 108 }),
        picture('_noPrize', 'ui/icon/plus', { left: 34, width: 56, height: 56, color: color.amber }),
        text('title', { key: '4_activity9', left: 122, right: 10, top: 12, size: 16, weight: 600, color: color.amber }),
        text('_labPrize', { left: 122, right: 10, top: 35, size: 21, bold: true }),
        text('_labStock', { left: 122, right: 10, top: 65, size: 16, color: color.dim }),
        text('_labAgain', { left: 122, right: 10, top: 90, size: 17, weight: 600, color: color.cyan }),
      ]),
      text('_labHunts', { left: 22, right: 18, bottom: 120, size: 17, align: 'center', color: '#d8c4b0' }),
      amberButton('_btnNext', '4_activity26', { width: 276, bottom: 44, height: 60, size: 22 }),
    ],
    deskHeight,
  ),
  picture('wall', 'ui/event/lockerWall', { right: 8, bottom: 8, width: boardWidth, height: 578 }),
  row('figures', { right: 336, bottom: 598, width: 444, height: 30, gap: 26, justify: 'end' }, [
    text('_labLevel', figures),
    text('_labLeft', figures),
  ]),
  grid('_lockers', { right: 22, bottom: 22, width: 766, height: 552, gap: 6 }),
  picture('light', 'ui/event/lockerLight', { right: 8, bottom: 8, width: boardWidth, height: 578 }),
  button('_btnInside', '2_10402', { right: 150, bottom: 592, width: 176, height: 44, size: 18 }),
  ...activityHead,
]);
