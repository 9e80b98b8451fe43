/*
 * Lays out the popup that asks before a reform is reset, showing what comes back and what it
 * costs. guildReformLabResetPrefab fills _returned and _price, so these must stay a reward row and
 * a costCount.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import costCount from '../../home/prices/costCount.layout';
import { guildReformLabResetPrefab } from './guildReformLabResetPrefab';

/**
 * The buttons are 200 wide and stand 40 from either side, level with each other at the bottom.
 */
export default screen(guildReformLabResetPrefab, [
  popup('6_reform_10060', { width: 560, height: 420 }, [
    text('question', {
      key: '1_tactics_10011',
      left: 0,
      right: 0,
      top: 6,
      height: 62,
      size: 20,
      flow: 'fit',
      align: 'center',
    }),
    text('caption', {
      key: '1_tactics_10012',
      left: 0,
      right: 0,
      top: 80,
      size: 17,
      align: 'center',
      color: color.dim,
    }),
    rewards('_returned', { left: 0, right: 0, top: 108, size: 84, justify: 'center' }),
    placed('_price', costCount, { top: 216 }),
    button('_btnCancel', '1_cardChipCompound_10018', { left: 40, bottom: 0, width: 200, height: 56 }),
    amberButton('_btnReset', '1_tactics_10013', { right: 40, bottom: 0, width: 200, height: 56 }),
  ]),
]);
