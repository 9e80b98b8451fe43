import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pveMASweepPrefab } from './pveMASweepPrefab';

export default screen(pveMASweepPrefab, [
  popup('4_wish100', { width: 620, height: 440 }, [
    text('_labBoss', { left: 0, right: 0, top: 0, size: 26, bold: true, align: 'center' }),
    text('_labWhy', {
      left: 10,
      right: 10,
      top: 44,
      height: 76,
      size: 18,
      flow: 'fit',
      align: 'center',
      color: color.dim,
    }),
    rewards('_drops', { left: 0, right: 0, top: 134, size: 76, gap: 10, justify: 'center' }),
    text('_labLeft', { left: 0, right: 0, bottom: 74, size: 18, weight: 600, align: 'center', color: color.cyan }),
    button('_btnCancel', '3_common1', { left: 60, bottom: 0, width: 200, height: 54 }),
    amberButton('_btnSweep', '4_wish100', { right: 60, bottom: 0, width: 200, height: 54 }),
  ]),
]);
