/*
 * Lays out the daily top-up popup: the cup on the left, and right of it the rewards, a line of
 * text and the foot. The names with an underscore are those the class looks up in `$ui`.
 */
import { amberButton, button, popup, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { dailyRechargePrefab } from './dailyRechargePrefab';

/** Beside the cup. */
const right = { left: 214, right: 0 };
/**
 * Both buttons take this same place, which works because updateUI shows one of them at most.
 */
const foot = { ...right, bottom: 0, height: 58 };

export default screen(dailyRechargePrefab, [
  popup('ui_dailyTopUp', { width: 700, height: 340 }, [
    picture('coffee', 'ui/shop/coffee', { left: 0, centerY: 0, width: 196, height: 196 }),
    text('line', { key: 'shop_dayTopUp', ...right, top: 2, size: 18, color: color.dim }),
    rewards('_rewards', { ...right, top: 38, size: 92, gap: 16 }),
    text('_text', { ...right, top: 150, size: 22, weight: 600 }),
    button('_btn_recharg', '8_firstRecharge_4', foot),
    amberButton('_btn_linqu', '8_firstRecharge_5', foot, [redDot({ active: true })]),
    text('_ylq', { key: '8_firstRecharge_1', ...right, bottom: 14, size: 24, bold: true, color: color.green }),
  ]),
]);
