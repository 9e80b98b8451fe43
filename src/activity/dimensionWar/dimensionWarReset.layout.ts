/*
 * Lays out the foot of the dimension war screen: a text, a row of preview rewards and the button
 * that leads on. dimensionWarReset fills the row and answers the button by their underscored
 * names.
 */
import { amberButton, panel } from '../../foundation/layout/controls';
import { box, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { activityHead } from '../activityHead';
import { dimensionWarReset } from './dimensionWarReset';

/**
 * Panel (204) and button (84) leave 12 between them in the foot of 300.
 */
export default screen(dimensionWarReset, [
  box('foot', { right: 24, bottom: 24, width: 640, height: 300, safe: true }, [
    panel({ left: 0, right: 0, top: 0, height: 204 }),
    text('what', { key: '2_10401', left: 22, right: 22, top: 14, height: 48, size: 19, flow: 'fit' }),
    text('preview', { key: '2_10402', left: 22, top: 68, width: 300, size: 17, weight: 600, color: '#d8f0b0' }),
    rewards('_preview', { left: 22, right: 22, top: 96, size: 88, gap: 12 }),
    amberButton('_btnGo', 'plane_go', { right: 0, width: 300, bottom: 0, height: 84, size: 28 }),
  ]),
  ...activityHead,
]);
