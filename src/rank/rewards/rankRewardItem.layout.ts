/*
 * Lays out one row of the marks list: at the left the title, and below it who reached the mark or
 * that it still waits, then the reward, and at the right end the state of the claim. Alternatives
 * lie on top of each other, so only one of each group can be visible at a time.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import { rankRewardItem } from './rankRewardItem';

const end = { right: 12, width: 138, height: 50 };
/**
 * Starts at 86, 12 beyond the head, which ends at 14 + 60 = 74. The name ends at 266, just before
 * the time at 276.
 */
const second = { left: 86, top: 45, size: 17, color: color.dim };

export default widget(rankRewardItem, 792, 80, [
  framed('_ground', 'ui/row', whole),
  text('_labTitle', { size: 20, bold: true, left: 86, right: 250, top: 13 }),
  box('_reacher', { left: 0, right: 250, top: 0, bottom: 0 }, [
    placed('_head', head, { left: 14, width: 60, height: 60 }),
    text('_labName', { ...second, width: 180, color: '#c3d3df' }),
    text('_labTime', { ...second, left: 276, right: 0 }),
  ]),
  box('_waiting', { left: 0, right: 250, top: 0, bottom: 0 }, [
    picture('icon', 'ui/icon/user', { left: 27, width: 34, height: 34, color: color.line }),
    text('words', { ...second, key: '3_rankReward2', width: 300 }),
  ]),
  rewards('_rewards', { right: 168, width: 62, size: 62, most: 1, justify: 'end' }),
  text('_notReached', { key: '3_rankReward3', size: 18, ...end, align: 'center', color: color.dim }),
  box('_received', end, [
    text('label', { key: '3_rankReward5', size: 18, left: 0, width: 96, align: 'right' }),
    picture('tick', 'ui/check', { right: 4, width: 22, height: 22 }),
  ]),
  button('_btnReceive', '3_rankReward4', end),
]);
