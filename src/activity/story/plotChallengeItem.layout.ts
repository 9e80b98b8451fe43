/*
 * Places the parts of one frame of the film in an area of 352 by 266. The play button and the
 * state text share the lower right corner, which works because the component shows one of them at
 * a time.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { plotChallengeItem } from './plotChallengeItem';

const outline = { color: '#140e0a', width: 3 };

/**
 * The widget as a whole carries a Button besides the amber one, so that a touch beside _btnPlay
 * can be answered too.
 */
export default widget(
  plotChallengeItem,
  352,
  266,
  [
    picture('_film', '', { width: 320, height: 196 }),
    picture('strip', 'ui/event/filmStrip', { width: 352, height: 266 }),
    text('_labOrder', { left: 26, top: 42, width: 30, size: 26, bold: true, color: '#ffe0b0', outline }),
    text('_labName', { left: 58, right: 24, top: 44, size: 21, bold: true, color: '#ffe9cc', outline }),
    rewards('_rewards', { left: 26, bottom: 44, size: 58, most: 2 }),
    amberButton('_btnPlay', '1_activityTab_plotchallenge_100001', { right: 26, bottom: 46, width: 136, height: 52 }),
    text('_labState', { right: 28, bottom: 58, width: 150, size: 19, bold: true, color: color.dim, outline }),
  ],
  { with: has(Button) },
);
