/*
 * Lays out the level fund's panel: the total and the purchase on the left, the shelf with its row
 * of pouches on the right, and the player's level above it. Names with a leading underscore are
 * those the panel class fills or switches. The buy button and the bought label take the same spot
 * near the bottom, since the class shows just one of them.
 */
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, row, screen, text } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { pilotgiftPrefab } from './pilotgiftPrefab';

/**
 * The shelf lies 16 from the right edge, so the bunk's side ends at 740 + 16 = 756 from it and the
 * two meet without overlapping.
 */
const shelfWidth = 740;

/** The shelves stand at the right edge, the bunk has the rest. */
export default screen(pilotgiftPrefab, [
  box('bunkSide', { left: 0, right: shelfWidth + 16, top: 0, bottom: 0 }, [
    picture('bunk', 'ui/event/bunk', { centerY: -34, width: 360, height: 420 }),
    framed('sum', 'ui/panel', { left: 28, right: 12, bottom: 96, height: 74 }, [
      text('label', {
        key: '8_pilotgift_1',
        left: 18,
        right: 120,
        size: 17,
        color: color.dim,
        flow: 'wrap',
        height: 44,
      }),
      picture('diamond', '$bundleRes/public/itemThing/crystal_2', { right: 76, width: 40, height: 40 }),
      text('_labTotal', { right: 14, width: 70, size: 24, bold: true, color: color.amber }),
    ]),
    amberButton('_btnBuy', '8_pilotgift_2', { left: 28, right: 12, bottom: 30, height: 58, size: 22 }),
    text('_bought', {
      key: '2_10021',
      left: 28,
      right: 12,
      bottom: 44,
      size: 22,
      bold: true,
      align: 'center',
      color: color.cyan,
    }),
  ]),
  picture('shelf', 'ui/event/kitShelf', { right: 16, top: 92, width: shelfWidth, height: 540 }),
  row('_rows', { right: 36, top: 116, width: shelfWidth - 40, height: 420, gap: 5, justify: 'center' }),
  framed('level', 'ui/panel', { right: 16, top: 20, width: 220, height: 50 }, [
    text('label', { key: 'fund_yourLevel', left: 16, width: 130, size: 17, color: color.dim }),
    text('_labLevel', { right: 16, width: 60, size: 26, bold: true }),
  ]),
  ...activityHead,
]);
