/*
 * Arranges the star race: at the lower left a panel with stars, place and prize above two buttons,
 * at the right the countdown over a list of marks. The list makes its rows from claimRow, and the
 * captions in the panel share one style.
 */
import { amberButton, button, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, row, screen, text } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import claimRow from '../../home/items/claimRow.layout';
import { rewards } from '../../home/items/rewardRow';
import { activityHead } from '../activityHead';
import { spaceChallengePrefab } from './spaceChallengePrefab';

/**
 * The list keeps this width from the right edge, while its height follows from top and bottom.
 */
const listWidth = 690;
/**
 * Spread last into the captions, so its size, colour and width would win over the same keys
 * written before it.
 */
const caption = { size: 17, color: color.dim, width: 150 } as const;

/**
 * The race box is 330 high: 246 for the panel and 72 for the buttons leave 12 between them. Side
 * by side the buttons take 140 + 216 of 366, which leaves 10.
 */
export default screen(spaceChallengePrefab, [
  box('race', { left: 20, bottom: 16, width: 366, height: 330, safe: true }, [
    panel({ left: 0, right: 0, top: 0, height: 246 }),
    text('stars', { key: '8_spaceChallenge_2', left: 18, top: 16, ...caption }),
    text('_labStars', { left: 18, top: 38, width: 150, size: 38, bold: true, color: color.amber }),
    text('place', { key: '8_spaceChallenge_3', right: 18, top: 16, align: 'right', ...caption }),
    text('_labPlace', { right: 18, top: 38, width: 160, size: 38, bold: true }),
    text('prize', { key: '8_spaceChallenge_5', left: 18, top: 100, ...caption }),
    rewards('_prize', { left: 18, width: 240, top: 128, size: 62, most: 3 }),
    text('_labUnranked', { key: '8_spaceChallenge_7', left: 18, top: 144, width: 240, size: 20, weight: 600 }),
    text('note', {
      key: '8_spaceChallenge_1',
      left: 18,
      right: 18,
      top: 198,
      height: 42,
      size: 16,
      flow: 'fit',
      color: color.dim,
    }),
    button('_btnRank', '8_spaceChallenge_6', { left: 0, width: 140, bottom: 0, height: 72, icon: 'ui/icon/rank' }),
    amberButton('_btnStar', '4_SPACE1', { right: 0, width: 216, bottom: 0, height: 72, size: 24 }),
  ]),
  row('time', { right: 16, top: 28, width: 400, height: 24, justify: 'end' }, [
    text('ends', { key: '4_activity11', size: 18, color: '#e4d0ff' }),
    countdown('_timeEnd', { size: 18, weight: 600, color: color.cyan }),
  ]),
  list('_marks', { right: 16, top: 72, bottom: 12, width: listWidth, cell: claimRow, stretch: true, gap: 10 }),
  ...activityHead,
]);
