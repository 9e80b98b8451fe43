/*
 * Lays out the popup that offers the paid side of a pass: the offer's text on top, two captioned
 * rows of rewards, and the buy button with its price at the foot. The node names that start with
 * an underscore are those that warOrderUnLockPrefab fills.
 */
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import smallReward from '../../home/items/smallReward.layout';
import { warOrderUnLockPrefab } from './warOrderUnLockPrefab';

const caption = { left: 0, width: 700, size: 19, weight: 600 } as const;
/**
 * Shared by both reward rows. With a height of 88, the row at 90 ends at 178, just above the
 * caption at 190.
 */
const rewards = { left: 0, right: 0, height: 88, horizontal: true, cell: smallReward };

export default screen(warOrderUnLockPrefab, [
  popup('4_WARORDER22', { width: 760, height: 480 }, [
    text('_labOffer', {
      left: 0,
      right: 0,
      top: 0,
      height: 50,
      size: 18,
      flow: 'fit',
      align: 'left',
      color: color.dim,
    }),
    text('now', { key: '4_WARORDER24', top: 60, ...caption, color: color.amber }),
    list('_atOnce', { top: 90, ...rewards, empty: 'shop_nothingYet' }),
    text('later', { key: '4_WARORDER25', top: 190, ...caption }),
    list('_all', { top: 220, ...rewards }),
    amberButton('_buy', '4_WARORDER26', { bottom: 0, width: 320, height: 66, size: 23, second: '_labPrice' }),
  ]),
]);
