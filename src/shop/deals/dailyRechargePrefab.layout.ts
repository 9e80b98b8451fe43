import { amberButton, button, popup, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { dailyRechargePrefab } from './dailyRechargePrefab';

const foot = { bottom: 0, width: 300, height: 58 };

export default screen(dailyRechargePrefab, [
  popup('ui_dailyTopUp', { width: 640, height: 380 }, [
    text('line', { key: 'shop_dayTopUp', left: 0, right: 0, top: 2, size: 18, align: 'center', color: color.dim }),
    rewards('_rewards', { left: 0, right: 0, top: 46, size: 100, gap: 20, justify: 'center' }),
    text('_text', { left: 0, right: 0, top: 172, size: 22, weight: 600, align: 'center' }),
    button('_btn_recharg', '8_firstRecharge_4', foot),
    amberButton('_btn_linqu', '8_firstRecharge_5', foot, [redDot({ active: true })]),
    text('_ylq', { key: '8_firstRecharge_1', bottom: 14, width: 300, size: 24, bold: true, color: color.green }),
  ]),
]);
