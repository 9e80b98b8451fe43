import { amberButton, button, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, placed, text } from '../../foundation/layout/pieces';
import { battleEndWin } from './battleEndWin';
import levelBlock from './blocks/levelBlock.layout';
import rewardBlock from './blocks/rewardBlock.layout';
import { blockWidth, endScreen } from './endScreen.layout';

const tall = { height: 56 };

export default endScreen(
  battleEndWin,
  'won',
  [
    column('_modeBlock', { width: blockWidth, fit: true }),
    placed('_level', levelBlock, { active: false }),
    placed('_rewards', rewardBlock, { active: false }),
  ],
  [
    text('_labCountdown', { size: 18, weight: 600, color: color.dim }),
    button('_btnBack', '3_battleEnd7', { ...tall, width: 176, active: false }),
    button('_btnStatistics', '3_battleEnd6', { ...tall, width: 196, icon: 'ui/icon/report' }),
    amberButton('_btnOk', '3_battleEnd8', { ...tall, width: 216, size: 26 }),
    amberButton('_nextBattle', '7_torvikRoad4', { ...tall, width: 216, size: 24, active: false }),
  ],
  [touchArea('_blocker')],
);
